/*
 * Ties the media fields of the recipe form to the pickers and to the pager that shows them. Picked
 * media goes into the form, and turnTo gets the page that belongs to it. Work that is still
 * running is offered to the wizard page through typedTexts, so committing the typed texts also
 * hands out a promise for the media.
 */
import { use, useEffect, useRef } from 'react';
import { useFormContext } from 'react-hook-form';

import { WizardPage } from '@/components/typing/wizardPage';
import { useDraftPhotos } from '@/hooks/useDraftPhotos';
import { useVideoSelect } from '@/hooks/useVideoSelect';
import type { RecipeFormValues } from '@/models/forms';

import { useRecipeField } from './useRecipeField';

const MAX_PHOTOS = 9;

/**
 * The video and photos of the recipe form, one page each, the video first. `turnTo` scrolls to the
 * page that was changed.
 */
export function useRecipeMedia(turnTo: (page: number) => void) {
  const { getValues, setValue } = useFormContext<RecipeFormValues>();
  // Photos may be missing if there is a video. The error is a text key, not a finished text.
  const photos = useRecipeField('images', {
    validate: (images, form) =>
      images.length > 0 || form.video !== null || 'recipeUpload:RECIPE_PHOTOS_SUB',
  });
  // A new video can solve the errors of both other fields, so changing it clears them too.
  const video = useRecipeField('video', { deps: ['images', 'video_thumbnail'] });
  const cover = useRecipeField('video_thumbnail', {
    validate: (picture, form) =>
      form.video === null || Boolean(picture) || 'recipeUpload:RECIPE_MEDIA_INFO',
  });
  const space = Math.max(0, MAX_PHOTOS - photos.value.length); // for more photos
  // With a video the first photo is on page 1, without one on page 0.
  const firstPhoto = Number(video.value !== null); // its page

  const pendingMedia = useRef<Promise<unknown>>(undefined);
  const { typedTexts } = use(WizardPage);
  useEffect(() => {
    // Never counts as an open field, yet its commit returns the pending work.
    const entry = { isOpen: () => false, commit: () => pendingMedia.current };
    typedTexts.add(entry);
    return () => void typedTexts.delete(entry);
  }, [typedTexts]);
  // Joins new work to the earlier promise, so a second pick doesn't hide a first one that is still
  // running.
  const waitFor = (work: Promise<unknown>) => {
    pendingMedia.current = Promise.all([pendingMedia.current, work]);
  };
  const { addPhotos, chosen, isSelecting } = useDraftPhotos({
    form: `recipe ${getValues('id')}`,
    space,
    pendingPhotos: getValues('pendingPhotos'),
    onPending: (waiting) => setValue('pendingPhotos', waiting),
    // The page after the last photo: with a video and 3 photos that is page 4.
    onChosen: () => turnTo(getValues('images').length + firstPhoto),
    // Reads the form anew, as photos may have changed since this render, and cuts off what exceeds
    // the limit.
    onAdd: (added) => photos.change([...getValues('images'), ...added].slice(0, MAX_PHOTOS)),
    onWait: waitFor,
  });
  const selectVideo = useVideoSelect();

  return {
    photos,
    chosen,
    isSelecting, // then no more can be chosen
    space,
    video,
    cover,
    addPhotos,
    addVideo: (onAdded: () => void) =>
      waitFor(
        selectVideo((picked) => {
          // The old cover belongs to the video that is being replaced.
          cover.change(null);
          video.change(picked);
          turnTo(0);
          onAdded();
        })
      ),
    removeVideo() {
      cover.change(null);
      video.change(null);
    },
    /** Replaces a photo by its cropped copy, or removes it. */
    replacePhoto(page: number, next: string[]) {
      const index = page - firstPhoto;
      photos.change(getValues('images').flatMap((photo, at) => (at === index ? next : photo)));
      // photos.value still counts the removed photo. With a video and 3 photos the last page left
      // is 3 - 2 + 1 = 2, so removing page 3 turns to 2, while removing page 1 stays there.
      if (next.length === 0) turnTo(Math.min(page, photos.value.length - 2 + firstPhoto));
    },
  };
}
