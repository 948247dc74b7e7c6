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

/** Every widget has its place here: one small component in stories/ that shows it in all its forms. */
export const stories: Record<string, ComponentType> = {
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
