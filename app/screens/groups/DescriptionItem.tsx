/*
 * Shows one line of a description either as numbered text with a menu or as a text field. The text
 * itself belongs to the parent: this component only remembers whether it is being edited and
 * reports the result. An empty string is the signal for removal, both from the menu and from a
 * field that was left blank.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { DescItemText } from '@/components/chat/DescItemText';
import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { Menu } from '@/components/overlay/Menu';
import { EditField } from '@/components/typing/EditField';
import { RowFrame } from '@/components/typing/RowFrame';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

interface DescriptionItemProps {
  item: string;
  /**
   * Counts from 0; the field's label adds 1, so index 0 is labelled with 1.
   */
  index: number;
  onChange: (text: string) => void; // "" takes it out
}

/** A line to be read, changed or taken out. One that has no text yet is open to be written. */
export function DescriptionItem({ item, index, onChange }: DescriptionItemProps) {
  const { t } = useTranslation();
  // Read at mounting only: a line that is emptied later doesn't open by itself. As the state
  // belongs to the mounted component, the parent's keys decide which line stays open when others
  // are removed.
  const [isEditing, setEditing] = useState(item === '');
  if (isEditing) {
    return (
      <RowFrame>
        <EditField
          error={undefined}
          isHolding={false}
          label={`${t('createGroup:DESCRIPTION')} ${index + 1}`}
          onDone={(text) => {
            // Editing ends before the parent is told. Blank text such as "  " is reported as "",
            // while " a " keeps its spaces.
            setEditing(false);
            onChange(text.trim() === '' ? '' : text);
          }}
          placeholder={t('submission:ADD_MORE')}
          text={item}
        />
      </RowFrame>
    );
  }
  return (
    <RowFrame>
      <Touchable
        aria-label={`${t('createGroup:EDIT')}: ${item}`}
        onPress={() => setEditing(true)}
        style={styles.text}>
        <DescItemText index={index} withNumber>
          <Text>{item}</Text>
        </DescItemText>
      </Touchable>
      <Menu
        options={[
          {
            label: t('createGroup:EDIT'),
            icon: { set: 'material', name: 'edit' },
            onPress: () => setEditing(true),
          },
          {
            label: t('general:GENERAL_DELETE'),
            icon: { set: 'material', name: 'delete-outline' },
            isWarning: true,
            // Asks for removal without a further question; the line disappears once the parent
            // drops it.
            onPress: () => onChange(''),
          },
        ]}>
        {(open) => (
          <IconButton
            color={colors.gray_11}
            edge="right"
            icon={{ set: 'material', name: 'more-vert' }}
            label={t('general:GENERAL_MORE')}
            onPress={open}
          />
        )}
      </Menu>
    </RowFrame>
  );
}

/**
 * The text takes all the width that the menu button leaves, which makes the whole line a target
 * for the tap.
 */
const styles = StyleSheet.create({
  text: { flex: 1, justifyContent: 'center', paddingVertical: 10 },
});
