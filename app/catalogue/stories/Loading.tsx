/*
 * Shows the loading states side by side: the page loader, the ready-made groups of placeholders
 * and the single parts they can be built from. There are no queries or timers, so the placeholders
 * stay for as long as the page is open.
 */
import { View } from 'react-native';

import { PageLoader } from '@/components/states/PageLoader';
import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { PlaceholderMedia } from '@/components/states/PlaceholderMedia';
import {
  PostPlaceholders,
  RowPlaceholders,
  TilePlaceholders,
} from '@/components/states/Placeholders';
import { SmallRecipePlaceholder } from '@/components/states/SmallRecipePlaceholder';

import { Example } from '../Example';

/**
 * The page loader gets a box 120 high, as it has no screen of its own to fill here. The counts are
 * kept low, three rows and one post, to leave the page short. A radius of 25 rounds the corners of
 * the media part, as for a portrait.
 */
export function Loading() {
  return (
    <>
      <Example title="Page">
        <View style={{ height: 120 }}>
          <PageLoader />
        </View>
      </Example>
      <Example title="Recipe tiles in a row and in a grid">
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <SmallRecipePlaceholder />
          <SmallRecipePlaceholder orientation="vertical" />
        </View>
      </Example>
      <Example title="People, comments, messages">
        <RowPlaceholders count={3} />
      </Example>
      <Example title="Recipes that scroll sideways">
        <TilePlaceholders isRow />
      </Example>
      <Example title="Posts">
        <PostPlaceholders count={1} />
      </Example>
      <Example title="Parts of placeholders">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
          <PlaceholderMedia style={{ borderRadius: 25 }} />
          <PlaceholderLine />
        </View>
      </Example>
    </>
  );
}
