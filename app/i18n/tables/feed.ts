/** Post cards of the feed. Most texts are sentence pieces between a name and a title. */
const en = {
  FEED_NEW_RECIPES: 'New Recipes',
  FEED_SHARED_NEW_RECIPE: 'shared a new recipe',
  FEED_IN: 'in',
  FEED_MADE_PLAIN: 'made',
  FEED_WAS_LIVE: 'was live',
  FEED_ASKED_QUESTION: 'asked a question',
  FEED_SHARED: 'shared',
  FEED_REVIEW_MADE_RECIPE_1: "made {publisher}'s",
  FEED_REVIEW_MADE_RECIPE_2: 'recipe',
  FEED_HOW_TO_USE: 'How To Use',
  FEED_CURATED_RECIPES: 'Curated Recipes',
  FEED_NEW_CREATIONS: 'New Creations',
};

/**
 * Word order differs between the languages, so pieces can't be translated one by one. With the
 * publisher Ana, the first review piece is "made Ana's" in English and "membuat Resep Ana" here,
 * which already contains the word for recipe. {publisher} has single braces, so i18next leaves it
 * for `fill`.
 */
const id: Record<keyof typeof en, string> = {
  FEED_NEW_RECIPES: 'Resep Baru',
  FEED_SHARED_NEW_RECIPE: 'berbagi resep baru',
  FEED_IN: 'di',
  FEED_MADE_PLAIN: 'membuat',
  FEED_WAS_LIVE: 'membuat siaran',
  FEED_ASKED_QUESTION: 'bertanya tentang',
  FEED_SHARED: 'membagikan',
  FEED_REVIEW_MADE_RECIPE_1: 'membuat Resep {publisher}',
  FEED_REVIEW_MADE_RECIPE_2: '',
  FEED_HOW_TO_USE: 'How To Use',
  FEED_CURATED_RECIPES: 'Curated Recipes',
  FEED_NEW_CREATIONS: 'Kreasi Baru',
};

export const feed = { en, id };
