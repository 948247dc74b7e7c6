/*
 * Shows one line of a description, either as numbered text with a menu or as a field for editing
 * it. Only the switch between the two is kept here, while the text itself belongs to the parent. A
 * finished edit goes up through `onChange`, and so does a removal, as an empty string.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { DescItemText } from '@/components/chat/DescItemText';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { EditField } from '@/components/typing/EditField';
import { RowFrame } from '@/components/typing/RowFrame';
import { RowMenu } from '@/components/typing/RowMenu';
import { useTranslation } from '@/i18n';
import { emptyIfBlank } from '@/utils/emptyIfBlank';

interface DescriptionItemProps {
  item: string;
  index: number;
  onChange: (text: string) => void; // "" removes it
}

/** A line of the description, to edit or remove. An empty one opens for editing. */
export function DescriptionItem({ item, index, onChange }: DescriptionItemProps) {
  const { t } = useTranslation();
  // Reads `item` only on mounting, so a line that becomes empty later doesn't open by itself.
  const [isEditing, setEditing] = useState(item === '');
  if (isEditing) {
    return (
      <RowFrame>
        <EditField
          error={undefined}
          isHolding={false}
          label={`${t('createGroup:DESCRIPTION')} ${index + 1}`}
          onDone={(text) => {
            setEditing(false);
            // Text of nothing but spaces becomes "", so clearing a line, or leaving a new one
            // blank, removes it.
            onChange(emptyIfBlank(text));
          }}
          placeholder={t('submission:ADD_MORE')}
          text={item}
        />
      </RowFrame>
    );
  }
  // Both the text and the menu open the field. The number shown comes from `index`, so it follows
  // the line when others are removed.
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
      <RowMenu
        edit={t('createGroup:EDIT')}
        onEdit={() => setEditing(true)}
        onRemove={() => onChange('')}
        remove={t('general:GENERAL_DELETE')}
      />
    </RowFrame>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, justifyContent: 'center', paddingVertical: 10 },
});
