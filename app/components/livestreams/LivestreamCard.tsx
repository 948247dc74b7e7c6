/*
 * Wraps the tile of a livestream in a touchable and maps the record's fields to the tile's props.
 * A press hands the whole record to onPress, or opens the stream by default.
 */
import { Touchable } from '@/components/controls/Touchable';
import type { Livestream } from '@/models/records';
import { openLivestream } from '@/routing/openLivestream';

import { stateOf } from './LivestreamBadge';
import { LivestreamTile } from './LivestreamTile';

interface LivestreamCardProps {
  stream: Livestream;
  /**
   * May be passed as undefined, as LivestreamGrid does when it has no handler; the default applies
   * then too.
   */
  onPress?: ((stream: Livestream) => void) | undefined;
  /**
   * Handed on only when set; otherwise the tile uses its own width.
   */
  width?: number;
  testID?: string;
}

/** A live stream, a coming one or a replay, as one of two tiles in a row. */
export function LivestreamCard({
  stream,
  onPress = (pressed) => openLivestream(pressed),
  width,
  testID,
}: LivestreamCardProps) {
  const { title, thumbnail, user, highest_views: views } = stream;
  return (
    <Touchable onPress={() => onPress(stream)} testID={testID}>
      <LivestreamTile
        badge={stateOf(stream)}
        cover={thumbnail}
        host={user}
        title={title}
        views={views}
        {...(width !== undefined && { width })}
      />
    </Touchable>
  );
}
