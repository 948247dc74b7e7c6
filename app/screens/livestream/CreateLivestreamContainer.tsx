/*
 * Picks what the livestream route shows: a popup with news until it has been closed once on this
 * device, then the form for a new stream or for the one with the given id.
 */
import { useState } from 'react';

import { localStorageKeys } from '@/config/storageKeys';
import type { ScreenProps } from '@/routing/routes';
import { getLocalStorage, setLocalStorage } from '@/utils/storage';

import { EditedLivestream } from './EditedLivestream';
import { LivestreamPopup } from './LivestreamPopup';
import { NewLivestream } from './NewLivestream';

const { hasSeenLivestreamUpdate } = localStorageKeys;

/** Prepares a livestream, or changes one of the user's own. */
export function CreateLivestreamContainer({ route }: ScreenProps<'Create Livestream'>) {
  const { data, livestreamId } = route.params ?? {};
  // Read from storage on the first render only; closing the popup updates both.
  const [hasNews, setHasNews] = useState(
    () => !getLocalStorage(hasSeenLivestreamUpdate, 'boolean')
  );
  if (hasNews) {
    return (
      <LivestreamPopup
        onClose={() => {
          setLocalStorage(hasSeenLivestreamUpdate, true);
          setHasNews(false);
        }}
      />
    );
  }
  if (livestreamId === undefined) return <NewLivestream opened={data} />;
  // The key starts the form afresh when the id changes.
  return <EditedLivestream id={livestreamId} key={livestreamId} />;
}
