/*
 * Picks the card that fits the kind of content in a message and gives it a checked id. Content
 * without a usable id gets the same notice as deleted content, and the card's link goes straight
 * to the parent's onLink.
 */
import type { ComponentType } from 'react';

import type { SentContent } from '@/models/messages';
import { toId } from '@/routing/outsideTarget';

import { ChatChallengeCard } from './ChatChallengeCard';
import { ChatCookingStoryCard } from './ChatCookingStoryCard';
import { ChatEventCard } from './ChatEventCard';
import { ChatLivestreamCard } from './ChatLivestreamCard';
import { ChatRecipeCard } from './ChatRecipeCard';
import { GoneContent, type CardProps } from './ContentCard';

/**
 * Entries are optional, so a kind may exist in messages without having a card here. A new card
 * must accept CardProps.
 */
const cards: { [Kind in SentContent['type']]?: ComponentType<CardProps> } = {
  recipe: ChatRecipeCard,
  cookingStory: ChatCookingStoryCard,
  challenge: ChatChallengeCard,
  event: ChatEventCard,
  liveStream: ChatLivestreamCard,
};

interface SharedContentProps extends Pick<CardProps, 'onLink'> {
  content: SentContent;
}

/** The card for a message's shared content; nothing for unknown kinds. */
export function SharedContent({ content, onLink }: SharedContentProps) {
  const Card = cards[content.type];
  if (!Card) return null;
  // The id comes from another user and may be anything.
  const id = 'id' in content.meta ? toId(content.meta.id) : undefined;
  // Compared with undefined because a plain truth test would also reject the number 0.
  return id === undefined ? <GoneContent /> : <Card id={id} onLink={onLink} />;
}
