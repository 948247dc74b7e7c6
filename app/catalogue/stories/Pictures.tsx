/*
 * Shows pictures in a large and a small format and the avatar in three sizes beside a name. All of
 * them come from the shared samples, and there is no state.
 */
import { View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

/**
 * The three small pictures share the row equally and stay square: in a row 320 wide, two gaps of
 * 10 leave 100 for each. The name takes the space that the avatar leaves and is cut to one line,
 * so a long one can't push the row wider.
 */
export function Pictures() {
  const { picture, avatar, person } = useSamples();
  return (
    <>
      <Example title="Fades in over its ground">
        <Picture source={picture('rendang')} style={{ height: 200, borderRadius: 12 }} />
        <View style={{ flexDirection: 'row', gap: 10 }}>
          {['nasi-goreng', 'laksa', 'gado-gado'].map((name) => (
            <Picture
              key={name}
              source={picture(name)}
              style={{ flex: 1, aspectRatio: 1, borderRadius: 10 }}
            />
          ))}
        </View>
      </Example>
      <Example title="People">
        {[28, 40, 72].map((size) => (
          <View key={size} style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
            <Avatar size={size} source={avatar} />
            <Text numberOfLines={1} style={{ flex: 1 }}>
              {person}
            </Text>
          </View>
        ))}
      </Example>
    </>
  );
}
