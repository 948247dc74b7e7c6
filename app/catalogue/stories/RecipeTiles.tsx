/*
 * Shows recipe tiles with their various extras, a sideways row, rank badges, the participants of a
 * challenge, image cards and a grid. The tiles are drawn from one sample recipe, whereas the
 * participants and the grid are given ids or queries. Liking is kept in local state only, so it
 * affects a single tile.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Badge } from '@/components/tiles/Badge';
import { ImageCard } from '@/components/tiles/ImageCard';
import { RecipeCard } from '@/components/tiles/RecipeCard';
import { TileRow } from '@/components/tiles/TileRow';
import { VerticalScrollList } from '@/components/tiles/VerticalScrollList';
import { useRecipeDataQuery, useSearchRecipes } from '@/hooks/api/recipes';
import { Participants, Users } from '@/screens/challenge/Participants';
import { styling } from '@/theme';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

const DESSERTS = 9;

export function RecipeTiles() {
  const { picture, title, person } = useSamples();
  // Stands for a like by the user: the count goes from 1203 to 1204 and back as the heart is
  // pressed.
  const [isLiked, setLiked] = useState(false);
  // Spread into each tile before its own props, and that order matters in the sideways row: the id
  // given after the spread replaces the 1, so its five tiles have the ids 1 to 5.
  const tile = { id: 1, name: title, image: picture('nasi-goreng') };
  // The badges use their rank as key, so a rank may be listed only once. The sideways row has a
  // margin of -16 on both sides, to let the tiles scroll up to the edges when the content is inset
  // by 16.
  return (
    <>
      <Example title="Tiles">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
          <RecipeCard {...tile} showPlayIcon showTotalTime totalTime={25} />
          <RecipeCard
            {...tile}
            liked={isLiked}
            likes={isLiked ? 1204 : 1203}
            onLike={() => setLiked(!isLiked)}
            showLike
            showPlayIcon
            showTotalTime
          />
          <RecipeCard {...tile} bannerColor="#0A8F4C" isLiking likes={5} showLike showShopBanner />
          <RecipeCard {...tile} rank={1} showViews views={12345} />
          <RecipeCard {...tile} rank={27} showDetails={false} />
        </View>
      </Example>
      <Example title="A row that scrolls sideways">
        <View style={{ marginHorizontal: -16 }}>
          <TileRow
            data={[1, 2, 3, 4, 5].map((id) => ({ id }))}
            renderTile={({ id }) => (
              <RecipeCard {...tile} id={id} width={styling.horizontalRecipeCard.width} />
            )}
          />
        </View>
      </Example>
      <Example title="Ranks in a challenge">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          {[1, 2, 3, 100, 7, 27, 128].map((rank) => (
            <Badge key={rank} rank={rank} />
          ))}
        </View>
        <Badge big rank={7} />
      </Example>
      <Example title="Its participants">
        <Participants challengeId={1} />
        <Users challengeId={1} />
      </Example>
      <Example title="Brands and cooks">
        <View style={{ flexDirection: 'row', gap: 15 }}>
          <ImageCard id={1} image={picture('gado-gado')} name={person} onPress={() => {}} />
          <ImageCard id={2} image={picture('laksa')} onPress={() => {}} />
        </View>
      </Example>
      <Example title="Grid; the first recipe's pictures can't be read">
        <Grid />
      </Example>
    </>
  );
}

/**
 * A component of its own, so its queries run only where the grid is shown and their updates don't
 * render the other examples again.
 */
function Grid() {
  // Undefined until the recipe has arrived; up to then the grid shows the search results alone.
  const { data: broken } = useRecipeDataQuery({ id: 22 });
  const desserts = useSearchRecipes('meals', DESSERTS);
  // Puts the single recipe in front of the results: with A and B found, the list becomes that
  // recipe, A, B. The spread keeps the query's other fields, and a new array is made so that the
  // query's own data isn't changed. The height is fixed because a list that scrolls inside a
  // scrolling page needs a bounded box.
  return (
    <View style={{ height: 560, marginHorizontal: -16 }}>
      <VerticalScrollList
        empty={{ text: '' }}
        list={broken ? { ...desserts, data: [broken, ...desserts.data] } : desserts}
        pageName="Catalogue"
      />
    </View>
  );
}
