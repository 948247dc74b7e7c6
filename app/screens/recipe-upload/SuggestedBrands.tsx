/*
 * Lets the user tag several brands, kept as whole records in the `sellers` field. `Suggestions`
 * does the displaying and searching; this component supplies the two lists, turns a seller into a
 * card and decides how a choice changes the field. Passing `chosen` is what makes `Suggestions`
 * stay open for further choices.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { brandPortalSellerUrl } from '@/config/addresses';
import { useBrandTagging } from '@/hooks/api/tagging';
import { useTranslation } from '@/i18n';

import { ChosenChips } from './ChosenChips';
import { StepHeading } from './StepHeading';
import { Suggestions } from './Suggestions';
import { useRecipeField } from './useRecipeField';

/** The brands whose products are in the recipe. */
export function SuggestedBrands() {
  const { t } = useTranslation();
  const { value: sellers, change } = useRecipeField('sellers');
  const [query, setQuery] = useState('');
  // A fixed empty query, so these suggestions stay put while the user types; `found` follows the
  // text.
  const suggested = useBrandTagging('');
  const found = useBrandTagging(query);
  return (
    <View>
      <StepHeading
        hint={t('recipeUpload:RECIPE_BRAND_ABOUT')}
        isOptional
        title={t('recipeUpload:RECIPE_UPLOAD_BRAND')}
      />
      <Suggestions
        chosen={
          <ChosenChips
            rows={sellers.map(({ id, name }) => ({
              id,
              label: name,
              // Filters into a new array instead of changing the form's own one, and goes by id.
              remove: () => change(sellers.filter((seller) => seller.id !== id)),
            }))}
          />
        }
        found={found}
        onSearch={setQuery}
        onSelect={(seller) => {
          // The lists can still offer a brand that is already chosen; a second tap on it changes
          // nothing, which keeps the ids, used for the chips, unique.
          if (!sellers.some(({ id }) => id === seller.id)) change([...sellers, seller]);
        }}
        placeholder={t('recipeUpload:RECIPE_SEARCH_BRAND')}
        query={query}
        suggested={suggested}
        title={t('recipeUpload:RECIPE_TAG_BRAND')}
        toCard={({ name, description, brand_portal_logo_image }) => ({
          title: name,
          text: description ?? '',
          picture: brandPortalSellerUrl + brand_portal_logo_image,
          fit: 'contain',
        })}
      />
    </View>
  );
}
