/*
 * Joins the text tables into one object, from which both the type of valid keys and the data for
 * i18next are derived. The property names in `tables` become the namespaces. Each table is split
 * by language first, and `textsIn` turns that round, so `joinGroup.en.GOT_IT` ends up at
 * `resources.en.joinGroup.GOT_IT`. A new table gets keys and texts only once it is listed in
 * `tables`.
 */
import { authentication } from './tables/authentication';
import { brandPortal } from './tables/brandPortal';
import { challenge } from './tables/challenge';
import { challenges } from './tables/challenges';
import { cook } from './tables/cook';
import { cookingStory } from './tables/cookingStory';
import { createGroup } from './tables/createGroup';
import { events } from './tables/events';
import { feed } from './tables/feed';
import { general } from './tables/general';
import { groups } from './tables/groups';
import { home } from './tables/home';
import { infobox } from './tables/infobox';
import { joinGroup } from './tables/joinGroup';
import { livestream } from './tables/livestream';
import { notification } from './tables/notification';
import { profile } from './tables/profile';
import { recipe } from './tables/recipe';
import { recipeUpload } from './tables/recipeUpload';
import { search } from './tables/search';
import { settings } from './tables/settings';
import { share } from './tables/share';
import { submission } from './tables/submission';
import { tab } from './tables/tab';
import { toast } from './tables/toast';

const tables = {
  authentication,
  brandPortal,
  challenge,
  challenges,
  cook,
  cookingStory,
  createGroup,
  events,
  feed,
  general,
  groups,
  home,
  infobox,
  joinGroup,
  livestream,
  notification,
  profile,
  recipe,
  recipeUpload,
  search,
  settings,
  share,
  submission,
  tab,
  toast,
};
type Tables = typeof tables;

export type Language = 'en' | 'id';

/** "namespace:KEY" of every text that exists. */
export type TextKey = {
  /**
   * Builds "joinGroup:GOT_IT" and the like for each namespace, and the index after the braces
   * makes one union of them. Keys are read from `en` alone.
   */
  [N in keyof Tables]: `${N}:${keyof Tables[N]['en'] & string}`;
}[keyof Tables];

const textsIn = (language: Language) =>
  Object.fromEntries(Object.entries(tables).map(([name, table]) => [name, table[language]]));

export const resources = { en: textsIn('en'), id: textsIn('id') };
