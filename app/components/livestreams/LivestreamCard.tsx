import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import type { Livestream } from '@/models/records';
import { openLivestream } from '@/routing/openLivestream';
import { colors, textStyles } from '@/theme';

import { stateOf } from './LivestreamBadge';
import { LivestreamTile } from './LivestreamTile';

interface LivestreamCardProps {
  stream: Livestream;
  onPress?: ((stream: Livestream) => void) | null | undefined; // null where it only shows the stream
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
    <Touchable
      disabled={!onPress}
      onPress={() => onPress?.(stream)}
      role={onPress ? 'button' : 'none'}
      testID={testID}>
      <LivestreamTile
        badge={stateOf(stream)}
        cover={thumbnail}
        title={title}
        views={views}
        {...(width !== undefined && { width })}>
        <View style={styles.host}>
          <Avatar size={16} source={user?.avatar} />
          <Text numberOfLines={1} style={styles.name} testID="ls_card_host_name">
            {user?.name}
          </Text>
        </View>
      </LivestreamTile>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  host: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 4 },
  name: { ...textStyles.small, flex: 1, color: colors.white },
});
