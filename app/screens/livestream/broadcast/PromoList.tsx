/*
 * Draws the form in which the host edits a stream's products: a row of inputs for each, a button
 * to add one, and a save button beneath. It keeps no state of its own. Each edit produces a new
 * list and goes to the parent through `onChange`, and the rows show it once it comes back as
 * `value`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useTranslation } from '@/i18n';
import type { ProductLink } from '@/models/records';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';

import { productEdits } from '../productEdits';
import { ProductInputRow } from '../ProductInputRow';
import { StreamSheet } from './StreamSheet';

interface PromoListProps {
  /**
   * The list as typed so far, which may differ from what is saved; its length is the number in the
   * title.
   */
  value: ProductLink[];
  onChange: (products: ProductLink[]) => void;
  isVisible: boolean;
  onClose: CloseOverlay;
  /**
   * Takes no list, because the parent already holds the one it passed as `value`.
   */
  onSave: () => void;
  /**
   * `Promotion` sets this while the list is still the saved one, compared by identity, or while a
   * product is incomplete.
   */
  disabled: boolean;
  isLoading: boolean;
}

/** The sheet in which the host writes down products. */
export function PromoList({
  value,
  onChange,
  isVisible,
  onClose,
  onSave,
  disabled,
  isLoading,
}: PromoListProps) {
  const { t } = useTranslation();
  // Built anew in each render around the current `value`, so an edit starts from the list on
  // screen.
  const edit = productEdits(value, onChange);
  // Rows are keyed by index. When the second of three is deleted, the row at index 1 stays mounted
  // and receives the former third product, so any state kept inside a row would stick to the
  // position and not to the product.
  return (
    <StreamSheet
      isVisible={isVisible}
      onClose={onClose}
      testID="ls_product_modal"
      title={`${t('livestream:LIVE_SHOP_PRODUCT')} (${value.length})`}>
      <ScrollView
        contentContainerStyle={styles.list}
        keyboardShouldPersistTaps="handled"
        style={styles.scroller}>
        {value.map((product, index) => (
          <ProductInputRow
            index={index}
            isDark
            item={product}
            key={index}
            onChange={(fields) => edit.change(index, fields)}
            onDelete={() => edit.remove(index)}
          />
        ))}
        {value.length === 0 && <Nothing />}
        <Touchable onPress={edit.add} style={styles.add} testID="ls_add_product_btn">
          <Text style={styles.addText}>{`${t('livestream:LIVE_ADD_PRODUCT')} (optional)`}</Text>
          <Icon color={colors.white} name="add" set="material" />
        </Touchable>
      </ScrollView>
      <Button
        disabled={disabled}
        isLoading={isLoading}
        onPress={onSave}
        style={styles.save}
        testID={`ls_product_modal_save_btn${disabled ? '_disabled' : ''}`}
        title={t('general:GENERAL_SAVE')}
      />
    </StreamSheet>
  );
}

/**
 * Fills the list while it is empty; the button for adding a product stays below it.
 */
function Nothing() {
  const { t } = useTranslation();
  return (
    <View style={styles.nothing}>
      <View style={styles.disc} testID="ls_no_product_image">
        <Icon color={colors.white} name="shopping-bag" set="material" size={40} />
      </View>
      <Text style={styles.title} testID="ls_no_product_title">
        {t('livestream:EMPTY_PROMO_TITLE')}
      </Text>
      <Text style={styles.text} testID="ls_no_product_desc">
        {t('livestream:EMPTY_PROMO_MESSAGE')}
      </Text>
    </View>
  );
}

/**
 * `scroller` may shrink, so a long list scrolls inside the sheet and leaves room for the save
 * button, which stands outside it. In the 80 by 80 `disc`, the centred icon of size 40 has 20 left
 * on each side.
 */
const styles = StyleSheet.create({
  scroller: { flexShrink: 1 },
  list: { paddingHorizontal: styling.margin, paddingBottom: styling.gap },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: styling.gap,
    paddingHorizontal: styling.gap,
    borderRadius: radii.card,
    backgroundColor: colors.white + hexAlpha[10],
  },
  addText: { ...textStyles.text, flex: 1, color: colors.white, fontFamily: fonts.lato.bold },
  save: { marginHorizontal: styling.margin, marginBottom: styling.margin },
  nothing: { alignItems: 'center', gap: 8, paddingVertical: styling.margin },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    height: 80,
    borderRadius: radii.round,
    backgroundColor: colors.white + hexAlpha[10],
  },
  title: { ...textStyles.title, color: colors.white, textAlign: 'center' },
  text: { ...textStyles.text, color: colors.gray_18, textAlign: 'center' },
});
