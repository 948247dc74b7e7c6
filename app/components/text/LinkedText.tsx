import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { coralWords } from '@/theme';
import { inappOpenUrl } from '@/utils/inappOpenUrl';

const address = /(https?:\/\/[^\s<>"]*[^\s<>"().,;:!?'])/i;

/** A text in which web addresses can be tapped; belongs inside a `Text`. */
export const LinkedText = ({ children }: { children: string }) =>
  children.split(address).map((piece, index) =>
    // `split` puts what the group matched at every second index.
    index % 2 === 0 ? (
      piece
    ) : (
      <Text key={index} onPress={() => inappOpenUrl(piece)} role="link" style={styles.link}>
        {piece}
      </Text>
    )
  );

const styles = StyleSheet.create({
  link: { color: coralWords },
});
