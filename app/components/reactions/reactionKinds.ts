/*
 * Defines the reactions on offer as two lists that share their first four entries and differ in
 * the fifth. Type 5 therefore has one meaning on a recipe and another on a post, and is drawn
 * correctly only with the matching list.
 */
import type { TextKey } from '@/i18n';
import type { Reaction } from '@/models/records';
import { colors } from '@/theme';

/**
 * 0 is excluded, so no kind can be declared for it and the picker cannot pass it on.
 */
export type ReactionType = Exclude<Reaction, 0>;

export interface ReactionKind {
  type: ReactionType;
  label: TextKey;
  color: string;
  drawing: 'bulb' | 'heart' | 'flower' | 'star' | 'pot' | 'laugh';
}

/**
 * A change here reaches both lists. Each type must stay unique within a list, as it serves as a
 * React key and lookups stop at the first match.
 */
const forAll: readonly ReactionKind[] = [
  { type: 1, label: 'general:GENERAL_CREATIVE', color: colors.yellow_2, drawing: 'bulb' },
  { type: 2, label: 'general:GENERAL_HELPFUL', color: colors.red_1, drawing: 'heart' },
  { type: 3, label: 'general:GENERAL_PRETTY', color: colors.red_4, drawing: 'flower' },
  { type: 4, label: 'general:GENERAL_WELL_DONE', color: colors.yellow_3, drawing: 'star' },
];

/** The reactions to a recipe, in the order in which they are offered. */
export const recipeReactions: readonly ReactionKind[] = [
  ...forAll,
  { type: 5, label: 'general:GENERAL_WILL_MAKE', color: colors.green_4, drawing: 'pot' },
];

/** The same for posts and livestreams. */
export const postReactions: readonly ReactionKind[] = [
  ...forAll,
  { type: 5, label: 'general:GENERAL_HAHA', color: colors.yellow_3, drawing: 'laugh' },
];
