/*
 * Translates a livestream between three shapes: the stored record, the values of the form and the
 * request to the server. Products are a list in the form and JSON text in the other two.
 */
import { livestreamDefaultThumbnailUrl } from '@/config/addresses';
import type { LivestreamFormValues } from '@/models/forms';
import type { Livestream } from '@/models/records';
import type { LivestreamForm } from '@/models/resources';

import { productsOf } from './livestreamProducts';
import { startOf, writeStart } from './livestreamStart';
import { isPublic } from './livestreamStatus';

export const LONGEST_TITLE = 50; // characters

export const emptyLivestreamForm: LivestreamFormValues = {
  title: '',
  thumbnail: '',
  products: [],
  start_date: '',
};

/**
 * What is missing becomes an empty text, as in the empty form. `livestreamOfForm` turns it back:
 * no thumbnail gives the default picture, no date gives null.
 */
export const formOfLivestream = (
  stream: Pick<Livestream, 'title' | 'thumbnail' | 'products' | 'start_date' | 'type'>
): LivestreamFormValues => ({
  title: stream.title,
  thumbnail: stream.thumbnail ?? '',
  products: productsOf(stream),
  start_date: startOf(stream.start_date)?.toISOString() ?? '',
  isPrivate: !isPublic(stream),
});

/** The request for a form. Without a date the stream begins at once. */
export const livestreamOfForm = (values: LivestreamFormValues): LivestreamForm => ({
  title: values.title,
  thumbnail: values.thumbnail || livestreamDefaultThumbnailUrl,
  products: JSON.stringify(values.products),
  start_date: writeStart(startOf(values.start_date)),
});
