/*
 * Holds the photo limit and tells videos, which are objects, from photos, which are strings.
 */
import type { SelectedVideo } from '@/models/forms';

import type { Medium } from '../composeForm';

export const MOST_PHOTOS = 25; // and one video

export const isVideo = (medium: Medium | undefined): medium is SelectedVideo =>
  typeof medium === 'object';
