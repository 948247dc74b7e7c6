/** All recipes of one kind that the user has, opened from the profile. */
import type { ComponentProps } from 'react';

import { VerticalScrollList } from '@/components/tiles/VerticalScrollList';
import {
  useProfileLikedRecipes,
  useProfileRecipes,
  useProfileSavedRecipes,
} from '@/hooks/api/profiles';
import { useTranslation } from '@/i18n';
import { useOwnId } from '@/store/ownId';

import { SeeAllPage } from './SeeAllPage';

/**
 * The two hooks in the list prop run on each render in the same order, as hooks must. Without an
 * own id the query gets 0.
 */
export function UserLikedRecipesContainer() {
  const { t } = useTranslation();
  return (
    <RecipePage
      list={useProfileLikedRecipes(useOwnId() ?? 0)}
      none={t('profile:PROFILE_NO_LIKED_RECIPES')}
      section="Likes"
      title={t('profile:PROFILE_LIKES')}
    />
  );
}

/**
 * The profile's row cuts this list at eight tiles; here it is passed whole.
 */
export function UserSavedRecipesContainer() {
  const { t } = useTranslation();
  return (
    <RecipePage
      list={useProfileSavedRecipes(useOwnId() ?? 0)}
      none="No Saved Recipes Yet"
      section="Saved Recipes"
      title={t('profile:PROFILE_SAVED_RECIPES')}
    />
  );
}

/**
 * The same query as on a public profile, with the user's own id.
 */
export function UserRecipesContainer() {
  const { t } = useTranslation();
  return (
    <RecipePage
      list={useProfileRecipes(useOwnId() ?? 0)}
      none={t('profile:PROFILE_NO_RECIPES')}
      section="Recipes"
      title="Your Recipes"
    />
  );
}

/**
 * The list's type is taken from VerticalScrollList and so follows what that accepts.
 */
interface RecipePageProps extends Pick<ComponentProps<typeof VerticalScrollList>, 'list'> {
  title: string;
  none: string;
  section: string; // for analytics
}

/**
 * The containers above differ only in query and texts. They can use this const although it comes
 * after them, because they first run once the whole module has been loaded.
 */
const RecipePage = ({ title, none, section, list }: RecipePageProps) => (
  <SeeAllPage title={title}>
    <VerticalScrollList
      empty={{ text: none }}
      list={list}
      pageName="Profile"
      pageSection={section}
      recipeCardProps={{ showLike: false, showTotalTime: false }}
    />
  </SeeAllPage>
);
