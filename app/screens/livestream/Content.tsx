/*
 * Draws the upper part of the livestream form: the title with its counter, a preview of the cover,
 * and the heading above the products. It keeps no state: the values come from the parent, and each
 * edit goes back through onChange as just the field that changed. The product rows themselves are
 * drawn by the parent, which is why the sorting button here merely reports a press.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { InputField } from '@/components/controls/InputField';
import { Text } from '@/components/controls/Text';
import { KEYBOARD_BAR } from '@/components/submission/DoneBar';
import { useTranslation } from '@/i18n';
import type { LivestreamFormValues } from '@/models/forms';
import { colors, styling, textStyles } from '@/theme';
import { LONGEST_TITLE } from '@/utils/livestreamForm';

import { LivestreamThumbnailUpload } from './LivestreamThumbnailUpload';
import { PracticeNote } from './PracticeNote';

interface ContentProps {
  /**
   * An empty start_date means a stream that starts now, which shows in the badge of the preview.
   */
  values: LivestreamFormValues;
  /**
   * Called with one field at a time, { title } or { thumbnail }, so the receiver must merge it
   * into the other values.
   */
  onChange: (fields: Partial<LivestreamFormValues>) => void;
  /**
   * Lets the parent hold back submitting until the cover has its address.
   */
  onUploading: (isUploading: boolean) => void;
  errorTitle: string | undefined;
  /**
   * Locks the title, the cover and the sorting button together.
   */
  disabled: boolean;
  /**
   * Comes first in choosing the badge: a replay stays "replay" even with a start_date. Otherwise a
   * start gives "upcoming" and an empty one "live".
   */
  isReplay: boolean;
  /**
   * Switches the label and test id of the button between reorder and done. The button needs at
   * least two products, since one cannot be reordered.
   */
  isSorting: boolean;
  onToggleSorting: () => void;
}

/** The title, the cover as the lists will show it, and the head of the products. */
export function Content({
  values: { title, thumbnail, products, start_date, isPrivate },
  onChange,
  onUploading,
  errorTitle,
  disabled,
  isReplay,
  isSorting,
  onToggleSorting,
}: ContentProps) {
  const { t } = useTranslation();
  return (
    <>
      <Text role="heading" style={textStyles.title}>
        {t('livestream:LIVESTREAM_TITLE')}
      </Text>
      <View>
        <InputField
          editable={!disabled}
          errorMessage={errorTitle}
          errorTestID="ls_form_title_input_error"
          inputAccessoryViewID={KEYBOARD_BAR}
          maxLength={LONGEST_TITLE}
          onChangeText={(text) => onChange({ title: text })}
          placeholder={t('livestream:LIVE_TITLE')}
          testID="ls_form_title_input"
          value={title}
        />
        <Text style={styles.counter} testID="ls_form_title_input_counter">
          {`${title.length}/${LONGEST_TITLE}`}
        </Text>
      </View>
      <View style={styles.preview}>
        <LivestreamThumbnailUpload
          badge={isReplay ? 'replay' : start_date ? 'upcoming' : 'live'}
          disabled={disabled}
          image={thumbnail}
          onChange={(address) => onChange({ thumbnail: address })}
          onUploading={onUploading}
          title={title}
        />
        <View style={styles.about}>
          <Text style={styles.caption}>{t('livestream:LIVESTREAM_CARD_PREVIEW')}</Text>
          {isPrivate && <PracticeNote />}
        </View>
      </View>
      <View style={styles.line}>
        <Text role="heading" style={styles.heading}>
          {t('livestream:LIVESTREAM_PRODUCTS')}
        </Text>
        {products.length > 1 && (
          <Button
            disabled={disabled}
            onPress={onToggleSorting}
            testID={isSorting ? 'ls_product_reorder_done_btn' : 'ls_product_reorder_btn'}
            title={t(isSorting ? 'general:GENERAL_DONE' : 'recipeUpload:RECIPE_INGREDIENT_REORDER')}
            variant="link"
          />
        )}
      </View>
    </>
  );
}

/**
 * The counter shows title.length, which counts UTF-16 units like JavaScript strings do, so many an
 * emoji adds 2.
 */
const styles = StyleSheet.create({
  counter: { ...textStyles.small, marginTop: 4, color: colors.gray_2, textAlign: 'right' },
  preview: { flexDirection: 'row', alignItems: 'center', gap: styling.gap },
  about: { flex: 1, gap: styling.gap },
  caption: { ...textStyles.text, color: colors.gray_2 },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: styling.touch },
  heading: { ...textStyles.title, flex: 1 },
});
