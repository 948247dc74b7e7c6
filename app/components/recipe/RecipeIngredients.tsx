import { Fragment } from 'react';

import { useTranslation } from '@/i18n';
import type { RecipeIngredient } from '@/models/records';
import { decimalToFraction, scaleQuantity } from '@/utils/quantities';

import { IngredientItem } from './IngredientItem';
import { Section } from './Section';
import { Servings } from './Servings';

interface RecipeIngredientsProps {
  ingredients: readonly RecipeIngredient[];
  servings: number; // as the reader chose
  originalServings: number; // as written; 0 when the recipe doesn't tell
  adjustServing: (isLess: boolean) => void;
}

/** What a recipe takes, section by section, for the chosen number of servings. */
export function RecipeIngredients({
  ingredients,
  servings,
  originalServings,
  adjustServing,
}: RecipeIngredientsProps) {
  const { t } = useTranslation();
  const amountOf = ({ quantity, serving }: RecipeIngredient['pivot']) => {
    const amount = scaleQuantity({ quantity, servings, originalServings }, decimalToFraction);
    return [amount, serving].filter(Boolean).join(' ');
  };
  return (
    <Section
      aside={servings > 0 && <Servings adjustServing={adjustServing} hasUnit servings={servings} />}
      isEmpty={ingredients.length === 0}
      title={t('recipe:RECIPE_INGREDIENTS')}>
      {bySection(ingredients).map(([section, members]) => (
        <Fragment key={section}>
          {section !== '' && <IngredientItem title={section} type="section" />}
          {members.map(({ id, name, pivot }, index) => (
            <IngredientItem
              key={`${id} ${index}`} // a section may contain an ingredient twice
              rightTitle={amountOf(pivot)}
              subtitle={pivot.comment}
              title={name}
              type="ingredient"
            />
          ))}
        </Fragment>
      ))}
    </Section>
  );
}

/** Sections in the order in which they first appear, each with all of its ingredients. */
function bySection(ingredients: readonly RecipeIngredient[]) {
  const sections = new Map<string, RecipeIngredient[]>();
  for (const ingredient of ingredients) {
    const section = ingredient.pivot.section ?? '';
    sections.set(section, [...(sections.get(section) ?? []), ingredient]);
  }
  return [...sections];
}
