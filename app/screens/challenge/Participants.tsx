/*
 * Draws the participants of a challenge as overlapping round faces, followed by the number of
 * those left out. Two exported variants set how many faces appear and how large they are; both use
 * the same row, which loads the people by challenge id.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { useChallengeUsers } from '@/hooks/api/challenges';
import type { Person } from '@/models/records';
import { colors, fonts, radii, textStyles } from '@/theme';

interface OfChallenge {
  challengeId: number;
}

/**
 * The participants of a challenge. The height is fixed, so that nothing below moves when they have
 * loaded.
 */
export const Participants = ({ challengeId }: OfChallenge) => (
  <View style={styles.space}>
    <Faces challengeId={challengeId} shown={4} size={35} />
  </View>
);

/** The same beside a line of text. */
export const Users = ({ challengeId }: OfChallenge) => (
  <Faces challengeId={challengeId} shown={3} size={20} />
);

/** The first faces, and how many more there are. */
function Faces({ challengeId, shown, size }: OfChallenge & { shown: number; size: number }) {
  // With 10 people and 4 shown, four faces and +6 appear; with exactly 4 the number is left out.
  const { data: people } = useChallengeUsers(challengeId);
  if (people.length === 0) return null;
  return (
    <View style={styles.row}>
      {people.slice(0, shown).map((person) => (
        <Face key={person.id} person={person} size={size} />
      ))}
      {people.length > shown && <Text style={styles.more}>{`+${people.length - shown}`}</Text>}
    </View>
  );
}

function Face({ person: { avatar, name }, size }: { person: Person; size: number }) {
  const face = [styles.face, { width: size, height: size }];
  if (avatar) return <Picture fades={false} label={name} source={avatar} style={face} />;
  // Destructuring takes a whole code point, so an emoji at the start of a name is not cut in half.
  // An empty name gives undefined, which leads to the icon.
  const [initial] = name;
  return (
    <View style={[face, styles.faceless]}>
      {initial ? (
        <Text style={[styles.initial, { fontSize: size * 0.4 }]}>{initial.toUpperCase()}</Text>
      ) : (
        <Icon color={colors.white} name="person" set="material" size={size * 0.6} />
      )}
    </View>
  );
}

/**
 * Each face is pulled 8 points to the left, over the one before it. The row's paddingLeft of 8
 * makes up for the shift of the first, and the white border keeps overlapping faces apart.
 */
const styles = StyleSheet.create({
  space: { height: 35 },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 8 },
  face: {
    marginLeft: -8,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: radii.round,
  },
  faceless: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.red_21 },
  initial: { fontFamily: fonts.lato.bold, color: colors.white },
  more: { ...textStyles.text, marginLeft: 6, color: colors.gray_11 },
});
