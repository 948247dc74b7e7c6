import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { PickedMedia } from '@/platform/pickMedia';
import { hasChosenBefore } from '@/services/pickFromGallery';

import { usePhotoSelect } from './usePhotoSelect';

interface DraftPhotos {
  form: string; // the form's name, with the id of an edited record
  space: number; // for more photos
  pendingPhotos: PickedMedia[] | undefined; // as the draft has them
  onPending: (photos: PickedMedia[] | undefined) => void; // to be stored in the draft
  onChosen?: () => void;
  onAdd: (photos: string[]) => void;
  /** Gets a promise for photos that are still being made smaller. */
  onWait: (work: Promise<boolean | undefined>) => void;
}

/**
 * Adds photos to a form with a draft. While they are made smaller, `chosen` has the originals to
 * show. If the app is ended meanwhile, the next start takes them from the draft; and if Android ends
 * it while the user is choosing, from the gallery.
 */
export function useDraftPhotos({
  form,
  space,
  pendingPhotos = [],
  onPending,
  onChosen,
  onAdd,
  onWait,
}: DraftPhotos) {
  const { selectPhotos, isSelecting } = usePhotoSelect(space, form);
  const [chosen, setChosen] = useState<PickedMedia[]>([]);
  const unfinished = useRef(chosen); // the same, without waiting for the next render
  const addPhotos = (originals?: PickedMedia[]) => {
    const setPending = (photos: PickedMedia[]) => {
      setChosen(photos);
      unfinished.current = photos;
      // Stored only for the first attempt: a photo that crashes the app would crash it each time the
      // draft is opened.
      onPending(originals || photos.length === 0 ? undefined : photos);
    };
    onWait(
      selectPhotos(
        (photos) => {
          setPending([]);
          onAdd(photos);
        },
        {
          onChosen(photos) {
            setPending(photos);
            onChosen?.();
          },
          onNothing: () => setPending([]),
          originals,
        }
      )
    );
  };
  const goOn = useEffectEvent(() => {
    if (pendingPhotos.length > 0) addPhotos(pendingPhotos);
    else if (hasChosenBefore(form)) addPhotos();
  });
  useEffect(() => goOn(), [form]);
  const leave = useEffectEvent(() => {
    // The app hasn't crashed: the next form that opens with the draft may try them again.
    if (unfinished.current.length > 0) onPending(unfinished.current);
  });
  useEffect(() => () => leave(), []);
  return { addPhotos: () => addPhotos(), chosen, isSelecting };
}
