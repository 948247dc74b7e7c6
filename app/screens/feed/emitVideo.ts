import type { FeedRow } from '@/models/records';
import { eventBus, FEED_EVENTS } from '@/services/eventBus';

/** Starts or stops the video of a row, if it has one. */
export function emitVideo({ live_streaming, review, recipe }: FeedRow, isPlaying: boolean) {
  if (live_streaming) {
    if (live_streaming.recorded_file)
      eventBus.emit(`${FEED_EVENTS.PLAY_LIVESTREAM_VIDEO}${live_streaming.id}`, isPlaying);
  } else if (review) {
    if (review.video) eventBus.emit(`${FEED_EVENTS.PLAY_REVIEW_VIDEO}${review.id}`, isPlaying);
  } else if (recipe?.video) {
    eventBus.emit(`${FEED_EVENTS.PLAY_RECIPE_VIDEO}${recipe.id}`, isPlaying);
  }
}
