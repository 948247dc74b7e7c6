/*
 * Gathers the catalogue's stories into named sets and then flattens those sets into one lookup
 * from story name to component. The set names group the stories but are dropped in the flat
 * lookup, so a story's name has to be unique across all sets, not just within its own.
 */
import type { ComponentType } from 'react';

import { BannerCarousel } from './stories/BannerCarousel';
import { Buttons } from './stories/Buttons';
import { Comments } from './stories/Comments';
import { Confirmations } from './stories/Confirmations';
import { Fields } from './stories/Fields';
import { Headers } from './stories/Headers';
import { ImageViewer } from './stories/ImageViewer';
import { Loading } from './stories/Loading';
import { MenusAndTooltips } from './stories/MenusAndTooltips';
import { Photos } from './stories/Photos';
import { Pictures } from './stories/Pictures';
import { RecipeTiles } from './stories/RecipeTiles';
import { Sharing } from './stories/Sharing';
import { Sheets } from './stories/Sheets';
import { Texts } from './stories/Texts';
import { Toasts } from './stories/Toasts';
import { Unhappy } from './stories/Unhappy';
import { Videos } from './stories/Videos';
import { banners, challenges } from './widgets/challenges';
import { comments, feed, livestreams, reviews } from './widgets/posts';
import { recipes } from './widgets/recipes';
import { imageCard, shop } from './widgets/shop';

/**
 * ComponentType without an argument means that a story needs no props; it gets its data and state
 * from hooks of its own.
 */
type Stories = Record<string, ComponentType>;

/** Stories that show the basic widgets in all variants. */
export const basics: Stories = {
  Texts,
  Buttons,
  Fields,
  Pictures,
  Headers,
  Toasts,
  Sheets,
  Confirmations,
  'Menus and tooltips': MenusAndTooltips,
  'Image viewer': ImageViewer,
  'Empty and offline': Unhappy,
  Loading,
  'Photos and videos from the phone': Photos,
  Sharing,
  'Post media and videos': Videos,
  'Recipe tiles': RecipeTiles,
  Banners: BannerCarousel,
  Comments,
};

/** The stories of the other sets each show one widget, with inputs to change. */
export const sets: Record<string, Stories> = {
  Basics: basics,
  'Challenge Filters': challenges,
  Banners: banners,
  Recipe: recipes,
  Review: reviews,
  Livestream: livestreams,
  Shop: shop,
  Comments: comments,
  Feed: feed,
  ImageCard: imageCard,
};

/**
 * Merges in the order in which the sets are listed, and a later story replaces an earlier one of
 * the same name: a "Loading" in Shop would hide the one in Basics. The empty object comes first so
 * that the merge doesn't write into a set.
 */
export const stories: Stories = Object.assign({}, ...Object.values(sets));
