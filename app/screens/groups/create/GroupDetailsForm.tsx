/*
 * Renders the first step of creating a group: its picture, its name and its description. The
 * values come from the form in the parent, and each field reports only its own part through
 * `change`. Whether an upload is running or a description is half typed also goes up, as the
 * parent holds back its button and asks before leaving because of it.
 */
import { StyleSheet, type ScrollView } from 'react-native';

import { InputField } from '@/components/controls/InputField';
import { Text } from '@/components/controls/Text';
import { ProfileImage } from '@/components/cropper/ProfileImage';
import { KEYBOARD_BAR } from '@/components/submission/DoneBar';
import { useTranslation } from '@/i18n';
import { FormPage } from '@/platform/FormPage';
import { colors, fonts, styling, textStyles } from '@/theme';

import { GroupDescriptionEditor } from './GroupDescriptionEditor';
import type { ChangeGroup, CreateGroupFields } from './useGroupForm';

/**
 * Limits the input and is shown in the counter, so a name of 12 characters reads "12/55".
 */
const LONGEST_NAME = 55;

interface GroupDetailsFormProps {
  fields: CreateGroupFields;
  change: ChangeGroup;
  /**
   * Passed to the picture as `changeLoading`. The parent disables its button while this is true.
   */
  onUploading: (isUploading: boolean) => void;
  isDescribing: boolean;
  onDescribing: (isDescribing: boolean) => void;
  /**
   * Used as the ref of the scrolling page, so React calls it with the view on mounting and with
   * null on unmounting. It should be a stable function, such as a state setter, as a new one on
   * each render would be called again each time.
   */
  setPage: (page: ScrollView | null) => void;
}

/** The group's picture, name and description. */
export function GroupDetailsForm(props: GroupDetailsFormProps) {
  const { fields, change, onUploading, isDescribing, onDescribing, setPage } = props;
  const { t } = useTranslation();
  const { name, picture, description } = fields;
  return (
    <FormPage
      bottomOffset={80}
      contentContainerStyle={styles.content}
      ref={setPage}
      style={styles.page}>
      <ProfileImage
        changeLoading={onUploading}
        label={t('groups:GROUP_PICTURE')}
        onChange={(address) => change({ picture: address })}
        placeholder="groups"
        url={picture}
      />
      <Text aria-hidden={name === ''} style={[styles.label, name === '' && styles.hidden]}>
        {t('createGroup:GROUP_NAME_PLACEHOLDER')}
      </Text>
      <InputField
        inputAccessoryViewID={KEYBOARD_BAR}
        maxLength={LONGEST_NAME}
        onChangeText={(text) => change({ name: text })}
        placeholder={t('createGroup:GROUP_NAME_PLACEHOLDER')}
        returnKeyType="next"
        rightIcon={<Text style={styles.count}>{`${name.length}/${LONGEST_NAME}`}</Text>}
        testID="group_name_input"
        value={name}
      />
      <GroupDescriptionEditor
        description={description}
        isDescribing={isDescribing}
        onChange={(lines) => change({ description: lines })}
        onDescribing={onDescribing}
      />
    </FormPage>
  );
}

/**
 * `hidden` makes the label above the name transparent while the placeholder shows the same text.
 * The label keeps its space, so the field doesn't move with the first letter.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: styling.margin, paddingVertical: 20 },
  label: { ...textStyles.small, marginTop: 16, marginBottom: 6, fontFamily: fonts.lato.bold },
  hidden: { opacity: 0 },
  count: { ...textStyles.small, paddingRight: 14, color: colors.gray_2 },
});
