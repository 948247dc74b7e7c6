/*
 * Lets the user edit a group's picture, name and description, while the values themselves live
 * with the parent. Each control sends up a patch with just its own field through change, and the
 * new value comes back in fields. Picking a picture runs through the upload hook, which also
 * supplies the cropper drawn at the end of the page. The parent is told as well when an upload or
 * a description is in progress, and it receives the scroll view.
 */
import { ActivityIndicator, StyleSheet, View, type ScrollView } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { InputField } from '@/components/controls/InputField';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { usePictureUpload } from '@/components/cropper/usePictureUpload';
import { KEYBOARD_BAR } from '@/components/typing/useTypedText';
import { useTranslation } from '@/i18n';
import { FormPage } from '@/platform/FormPage';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';

import { GroupDescriptionEditor } from './GroupDescriptionEditor';
import type { ChangeGroup, CreateGroupFields } from './useGroupForm';

/**
 * Limits the input and feeds the counter beside it, so a name of 12 reads "12/55". The length
 * counts UTF-16 units, which makes many emoji count as two or more.
 */
const LONGEST_NAME = 55;

interface GroupDetailsFormProps {
  fields: CreateGroupFields;
  change: ChangeGroup;
  onUploading: (isUploading: boolean) => void;
  onDescribing: (isDescribing: boolean) => void;
  setPage: (page: ScrollView | null) => void;
}

/** The group's picture, its name and what it is about. */
export function GroupDetailsForm(props: GroupDetailsFormProps) {
  const { fields, change, onUploading, onDescribing, setPage } = props;
  const { t } = useTranslation();
  const { name, picture, description } = fields;
  // The form's picture changes when the hook reports an address through onChange. Until then the
  // old one stays in fields, and pressing the picture is disabled while loading.
  const { pick, coming, isLoading, cropper } = usePictureUpload({
    onChange: (address) => change({ picture: address }),
    onUploading,
  });
  // The picture on its way wins over the stored one. An empty string counts as no picture, which
  // brings up the placeholder and the "add" badge in place of the camera.
  const shown = coming || picture;
  return (
    <FormPage
      bottomOffset={80}
      contentContainerStyle={styles.content}
      ref={setPage}
      style={styles.page}>
      <Touchable
        aria-busy={isLoading}
        aria-label={t('groups:GROUP_PICTURE')}
        disabled={isLoading}
        onPress={pick}
        style={styles.touch}>
        <Picture
          placeholder={{ set: 'material', name: 'groups' }}
          source={shown}
          style={styles.picture}
        />
        {isLoading ? (
          <View style={[styles.picture, styles.coming]}>
            <ActivityIndicator color={colors.white} />
          </View>
        ) : (
          <View style={styles.badge}>
            <Icon
              color={colors.white}
              name={shown ? 'photo-camera' : 'add'}
              set="material"
              size={18}
            />
          </View>
        )}
      </Touchable>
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
        onChange={(lines) => change({ description: lines })}
        onDescribing={onDescribing}
      />
      {cropper}
    </FormPage>
  );
}

/**
 * The picture and the dark layer over it during an upload share this size, so the layer covers it
 * exactly.
 */
const SIZE = 112;

/**
 * The name's label is hidden by opacity and keeps its space, so the fields below don't jump at the
 * first letter. While hidden, the placeholder in the empty field carries the same words.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: styling.margin, paddingVertical: 20 },
  touch: { alignSelf: 'center', borderRadius: radii.round },
  picture: { width: SIZE, height: SIZE, borderRadius: radii.round },
  coming: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black + hexAlpha[40],
  },
  badge: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: radii.round,
    backgroundColor: colors.red_4,
  },
  label: { ...textStyles.small, marginTop: 16, marginBottom: 6, fontFamily: fonts.lato.bold },
  hidden: { opacity: 0 },
  count: { ...textStyles.small, paddingRight: 14, color: colors.gray_2 },
});
