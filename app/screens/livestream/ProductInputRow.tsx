/*
 * Renders one product as two text fields, with a picture, delete button or other control at the
 * side. It keeps no copy of the product: typing reports the changed field through onChange, and
 * the new text appears once the parent passes it back in item. The error messages are worked out
 * from the current values on each render. Deleting goes through a confirmation whose visibility is
 * the row's own state.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { InputField } from '@/components/controls/InputField';
import { Picture } from '@/components/controls/Picture';
import { ConfirmationPopup } from '@/components/overlay/ConfirmationPopup';
import { promotionImage } from '@/components/products/openProduct';
import { KEYBOARD_BAR } from '@/components/submission/DoneBar';
import { urlRegex } from '@/config/constants';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { ProductLink } from '@/models/records';
import { colors, radii, styling } from '@/theme';

import { DarkField } from './DarkField';

interface ProductInputRowProps {
  item: ProductLink;
  /**
   * Used in the test ids alone; onChange and onDelete don't receive it, so the parent has to bind
   * them to the right product.
   */
  index: number;
  /**
   * Receives just the field that was edited, such as { name: 'Mug' }, for the parent to merge into
   * the product. Links arrive trimmed, names as typed.
   */
  onChange?: (fields: Partial<ProductLink>) => void; // without it the row is read-only
  /**
   * Takes precedence: when it is given, control isn't shown.
   */
  onDelete?: () => void;
  disabled?: boolean; // for as long as the changes are being saved
  control?: ReactElement; // shown instead of the delete button, such as a drag handle
  isDark?: boolean; // for the dark sheet over the video; also shows the product's picture
}

/** A product to promote: what it is called, and where it is sold. */
export function ProductInputRow({
  item: { name, link, image },
  index,
  onChange,
  onDelete,
  disabled = false,
  control,
  isDark = false,
}: ProductInputRowProps) {
  const { t } = useTranslation();
  const question = useVisibilityToggle();
  // The message itself, not a flag. An empty name or link gets it; a link that is filled in but
  // doesn't match urlRegex gets the link error instead.
  const isRequired = t('livestream:LIVESTREAM_ERROR_REQUIRED');
  // Both components are given the same props, so a prop added to one field below has to work in
  // DarkField and InputField alike.
  const Field = isDark ? DarkField : InputField;
  // Shared by both inputs. With onChange and disabled false they can be edited; while disabled is
  // true, or without onChange, they can't.
  const field = {
    editable: onChange !== undefined && !disabled,
    inputAccessoryViewID: KEYBOARD_BAR,
  };
  return (
    <View style={[styles.row, isDark && styles.dark]}>
      <View style={styles.fields}>
        <Field
          {...field}
          errorMessage={name ? undefined : isRequired}
          errorTestID={`ls_product_${index}_name_error`}
          onChangeText={(text) => onChange?.({ name: text })}
          placeholder={t('livestream:LIVE_NAME_SHOP_PRODUCT')}
          returnKeyType="next"
          testID={`ls_product_${index}_name_input`}
          value={name}
        />
        <Field
          {...field}
          autoCapitalize="none"
          autoCorrect={false}
          errorMessage={
            link
              ? urlRegex.test(link)
                ? undefined
                : t('livestream:LIVESTREAM_ERROR_LINK')
              : isRequired
          }
          errorTestID={`ls_product_${index}_link_error`}
          inputMode="url"
          onChangeText={(text) => onChange?.({ link: text.trim() })}
          placeholder={t('livestream:LIVE_LINK_SHOP_PRODUCT')}
          returnKeyType="next"
          testID={`ls_product_${index}_link_input`}
          value={link}
        />
      </View>
      <View style={styles.side}>
        {isDark && (
          <Picture
            source={image || promotionImage}
            style={styles.picture}
            testID={`ls_product_${index}_image`}
          />
        )}
        {onDelete ? (
          <>
            <IconButton
              color={isDark ? colors.white : colors.gray_11}
              disabled={disabled}
              edge="right"
              icon={{ set: 'material', name: 'delete-outline' }}
              label={t('general:GENERAL_DELETE')}
              onPress={() => question.onToggleVisibility(true)}
              testID={`ls_product_${index}_delete_btn`}
            />
            <ConfirmationPopup
              confirmTitle={t('general:GENERAL_DELETE')}
              isVisible={question.isVisible}
              onClose={question.onToggleVisibility}
              onConfirm={() => {
                // The question closes before the parent is told, as the parent may take this row
                // away in response.
                question.onToggleVisibility(false);
                onDelete();
              }}
              title={t('livestream:REMOVE_PRODUCT')}
            />
          </>
        ) : (
          control && (
            <View style={styles.control} testID={`ls_product_${index}_drag_btn`}>
              {control}
            </View>
          )
        )}
      </View>
    </View>
  );
}

/**
 * The dark style comes after row in the style array and so replaces its border and background
 * colours. The fields take the width that the side column leaves over.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: styling.gap,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
    backgroundColor: colors.white,
  },
  dark: { borderBottomColor: colors.gray_20, backgroundColor: colors.transparent },
  picture: { width: 44, height: 44, marginLeft: 8, borderRadius: radii.card },
  fields: { flex: 1, gap: 8 },
  side: { alignItems: 'flex-end' },
  control: { width: styling.touch },
});
