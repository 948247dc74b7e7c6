/*
 * Draws the panel that offers to put the ingredients on the shopping list, with the vendor's logo
 * underneath. It holds no state: the press goes to onListAdd and the progress comes back as
 * isAddingList, both supplied by the Ingredients part of the page.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { shopUrl } from '@/config/addresses';
import type { Vendor } from '@/models/records';
import { colors, radii, styling, textStyles } from '@/theme';

interface ShopIngredientsProps {
  /**
   * Supplies the button's colour, and the logo with its name. The page leaves out this panel for a
   * recipe without a vendor.
   */
  vendor: Vendor;
  onListAdd: () => void;
  isAddingList: boolean;
}

/** Puts the ingredients on the shopping list, where a grocer has them all. */
export function ShopIngredients({ vendor, onListAdd, isAddingList }: ShopIngredientsProps) {
  return (
    <View style={styles.box}>
      <Text style={styles.title}>Shoppable Recipe</Text>
      <Text style={styles.text}>
        Build your shopping list with Vemora, then choose how you want to get your ingredients from
        FairPrice or Redmart
      </Text>
      <Button
        icon={{ set: 'material', name: 'add-shopping-cart' }}
        isLoading={isAddingList}
        onPress={onListAdd}
        style={[styles.button, { backgroundColor: vendor.button_color }]}
        testID="recipe_shop_btn"
        title="Add to my shopping list"
      />
      <View style={styles.vendor}>
        <Text style={styles.text}>Buy via</Text>
        <Image
          accessibilityLabel={vendor.name}
          contentFit="contain"
          source={shopUrl + vendor.logo}
          style={styles.logo}
        />
      </View>
    </View>
  );
}

/**
 * The logo is fitted into a fixed box without cropping, so logos of any shape leave the layout
 * alone: one of 200 by 50 is drawn at 90 by 22.5.
 */
const styles = StyleSheet.create({
  box: {
    gap: 12,
    marginTop: 24,
    marginHorizontal: styling.margin,
    padding: 18,
    borderRadius: radii.panel,
    backgroundColor: colors.gray_15,
  },
  title: textStyles.title,
  text: { ...textStyles.text, color: colors.gray_2 },
  button: { borderRadius: radii.round },
  vendor: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  logo: { width: 90, height: 28 },
});
