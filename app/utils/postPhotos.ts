import type { Post } from '@/models/records';

import { parseTexts } from './parseTexts';

/** The addresses of a post's photos. */
export const photosOf = ({ photos }: Pick<Post, 'photos'>): string[] =>
  parseTexts(photos)?.filter(Boolean) ?? [];
