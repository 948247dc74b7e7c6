import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { PageCounter } from '@/components/paging/PageCounter';
import { Pager } from '@/components/paging/Pager';
import { usePictureSize } from '@/hooks/usePictureSize';
import { namedTransformation } from '@/utils/namedTransformation';

import { MediaVideo } from './MediaVideo';
import { ProgressiveImage } from './ProgressiveImage';

interface MediaProps {
  id: number; // of the recipe, post or livestream
  isRecipe: boolean;
  isLivestream?: boolean;
  photos?: readonly string[];
  video?: string | null | undefined;
  videoThumbnail?: string | null | undefined;
}

const VIDEO = '';

/** The media of a post, side by side: its video first, then its photos. */
export function Media({
  id,
  isRecipe,
  isLivestream = false,
  photos = [],
  video,
  videoThumbnail,
}: MediaProps) {
  const [page, setPage] = useState(0);
  const height = useHeight(photos[0], Boolean(video));
  const pages = video ? [VIDEO, ...photos] : photos;
  if (pages.length === 0) return null;
  return (
    <Pager
      height={height}
      onTurn={setPage}
      pages={pages}
      renderPage={(photo, index) => (
        <>
          {photo === VIDEO && video ? (
            <MediaVideo
              cover={videoThumbnail}
              id={id}
              isInView={page === index}
              kind={isLivestream ? 'livestream' : isRecipe ? 'recipe' : 'review'}
              source={video}
            />
          ) : (
            <ProgressiveImage
              image={namedTransformation(photo, 'n_feed_display_image').uri}
              style={{ height }}
            />
          )}
          {!isLivestream && <PageCounter count={pages.length} page={index + 1} />}
        </>
      )}
    />
  );
}

/** A tiny copy has the same shape. */
const useSizeOf = (photo: string | undefined) =>
  usePictureSize(photo && namedTransformation(photo, 'n_feed_display_no_crop', 'w-100').uri);

/** Whether the height of these photos is known, so that nothing below them will move. */
export const useHasHeight = ([first]: readonly string[]) =>
  useSizeOf(first) !== undefined || !first;

/** All pages have the height of the first photo, within limits. */
function useHeight(firstPhoto: string | undefined, hasVideo: boolean) {
  const size = useSizeOf(firstPhoto);
  const { width } = useWindowDimensions();
  if (!size) return width;
  const lowest = hasVideo ? width : width / 2;
  return Math.min(Math.max((width * size.height) / size.width, lowest), width * 1.3);
}
