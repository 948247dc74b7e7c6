import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { useChallengeUsers } from '@/hooks/api/challenges';
import type { Person } from '@/models/records';
import { colors, fonts, textStyles } from '@/theme';

const SHOWN = 4;

/** The first who take part in a challenge, and how many more there are. */
export function Participants({ challengeId }: { challengeId: number }) {
  const people = useChallengeUsers(challengeId);
  if (people.length === 0) return null;
  return (
    <View style={styles.row}>
      {people.slice(0, SHOWN).map((person) => (
        <Face key={person.id} person={person} />
      ))}
      {people.length > SHOWN && <Text style={styles.more}>{`+${people.length - SHOWN}`}</Text>}
    </View>
  );
}

function Face({ person: { avatar, name } }: { person: Person }) {
  if (avatar) return <Picture fades={false} label={name} source={avatar} style={styles.face} />;
  return (
    <View style={[styles.face, styles.faceless]}>
      {name ? (
        <Text style={styles.initial}>{name.charAt(0).toUpperCase()}</Text>
      ) : (
        <Icon color={colors.white} name="person" set="material" size={20} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 8 },
  face: {
    width: 35,
    height: 35,
    marginLeft: -8,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: 18,
  },
  faceless: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.red_4 },
  initial: { ...textStyles.text, fontFamily: fonts.lato.bold, color: colors.white },
  more: { ...textStyles.text, marginLeft: 6, color: colors.gray_11 },
});
