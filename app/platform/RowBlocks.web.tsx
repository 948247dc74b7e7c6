import { useState, type Key, type ReactElement } from 'react';
import { ScrollView, View, type ScrollViewProps } from 'react-native';

const ROWS = 20; // in a block
const blockStyle = { contentVisibility: 'auto', containIntrinsicSize: 'auto 2000px' } as object;

/**
 * What scrolls the low rows of a long list. They come in blocks, which a browser passes over as a
 * whole while they are out of sight: else it goes through hundreds of rows whenever one comes near,
 * or asks for each of them in every frame where it is.
 */
export function RowBlocks({ children, ...props }: ScrollViewProps) {
  const cells = children as ReactElement[]; // those that a FlatList makes
  const [places, setPlaces] = useState(new Map<Key | null, number>());
  if (cells.some(({ key }) => !places.has(key))) setPlaces(placesOf(cells, places));
  const blocks = Map.groupBy(cells, ({ key }) =>
    key?.startsWith('$') ? key : Math.floor((places.get(key) ?? 0) / ROWS)
  );
  return (
    <ScrollView {...props}>
      {Array.from(blocks, ([block, inIt]) =>
        typeof block === 'number' ? (
          <View key={block} style={blockStyle}>
            {inIt}
          </View>
        ) : (
          inIt // the list's header or footer
        )
      )}
    </ScrollView>
  );
}

/** A row keeps its place when others come before it: in another block it would be made anew. */
function placesOf(cells: ReactElement[], before: Map<Key | null, number>) {
  const known = cells.find(({ key }) => before.has(key));
  let place = known ? (before.get(known.key) ?? 0) - cells.indexOf(known) : 0;
  return new Map(
    cells.map(({ key }) => {
      place = Math.max(place, before.get(key) ?? place);
      return [key, place++];
    })
  );
}
