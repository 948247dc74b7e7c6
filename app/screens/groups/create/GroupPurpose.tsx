/*
 * Lets the user tick given purposes and write one of their own, and puts every change straight
 * into the form. Given purposes are kept as a list of translated texts, while the own one is an
 * object with its text and its tick, so the text survives when the box is unticked. The page holds
 * no state: it draws what the fields say and hands new values to `change`.
 */
import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/controls/CheckBox';
import { Text } from '@/components/controls/Text';
import { TextInput } from '@/components/controls/TextInput';
import { useTranslation } from '@/i18n';
import { FormPage } from '@/platform/FormPage';
import { dismissKeyboard } from '@/platform/keyboard';
import { colors, radii, styling, textStyles } from '@/theme';

import type { ChangeGroup, CreateGroupFields } from './useGroupForm';

/**
 * Keys, not texts: each is translated while drawing, and the translated text is what gets stored.
 * `as const` keeps the literal types, so that `t` can check them.
 */
const purposeKeys = [
  'createGroup:PURPOSE_1',
  'createGroup:PURPOSE_2',
  'createGroup:PURPOSE_3',
  'createGroup:PURPOSE_4',
  'createGroup:PURPOSE_5',
  'createGroup:PURPOSE_6',
] as const;

interface GroupPurposeProps {
  fields: CreateGroupFields;
  change: ChangeGroup;
}

/** The group's purposes: some of the given ones, in the order chosen, and one of the user's own. */
export function GroupPurpose({ fields, change }: GroupPurposeProps) {
  const { t } = useTranslation();
  const { purposes, otherPurpose } = fields;
  // A new purpose goes to the end and a removed one leaves the others in place. With A and B
  // chosen, ticking C gives A, B, C; unticking A then gives B, C.
  const toggle = (purpose: string) => {
    dismissKeyboard();
    const isChosen = purposes.includes(purpose);
    change({
      purposes: isChosen ? purposes.filter((one) => one !== purpose) : [...purposes, purpose],
    });
  };
  const { text, isSelected } = otherPurpose;
  // `otherPurpose` is replaced as a whole, so the current object is spread first. Without that, a
  // new tick would lose the text.
  const setOther = (other: Partial<typeof otherPurpose>) =>
    change({ otherPurpose: { ...otherPurpose, ...other } });
  // From '' to 'a' the length changes and the box gets ticked; from 'a' to '' it gets unticked.
  // From 'cat' to 'car' the length stays 3, the spread of `false` adds nothing, and the tick
  // remains as it was.
  const write = (next: string) =>
    // Typing ticks the box. Replacing a letter doesn't: the user may have unticked it on purpose.
    setOther({ text: next, ...(next.length !== text.length && { isSelected: next !== '' }) });
  return (
    <FormPage bottomOffset={80} contentContainerStyle={styles.content} style={styles.page}>
      <Text role="heading" style={styles.title}>
        {t('createGroup:PURPOSE_TITLE')}
      </Text>
      {purposeKeys.map((key) => {
        const purpose = t(key);
        // Compared by the translated text, because that is what `toggle` stores.
        const isChosen = purposes.includes(purpose);
        return (
          <CheckBox
            checked={isChosen}
            key={key}
            onPress={() => toggle(purpose)}
            style={[styles.row, isChosen && styles.chosen]}
            title={purpose}
            titleStyle={styles.text}
          />
        );
      })}
      <View style={[styles.row, styles.other, isSelected && styles.chosen]}>
        <CheckBox
          checked={isSelected}
          onPress={() => setOther({ isSelected: !isSelected })}
          testID="other_purpose_box"
        />
        <TextInput
          grows
          multiline
          onChangeText={write}
          placeholder={t('share:SHARE_OTHERS')}
          style={[styles.text, styles.input]}
          testID="other_purpose_input"
          value={text}
        />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: styling.gap, padding: styling.margin },
  title: { ...textStyles.title, marginBottom: 4 },
  row: {
    minHeight: 52,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: colors.gray_25,
    borderRadius: radii.card,
  },
  chosen: { borderColor: colors.red_1, backgroundColor: colors.white_4 },
  text: textStyles.reading,
  other: { flexDirection: 'row', alignItems: 'center', paddingVertical: 3 },
  input: { flex: 1, minWidth: 0, marginLeft: -13, paddingVertical: 10 }, // in line with the others
});
