/*
 * Draws a row of reaction buttons with a greeting button below. It keeps no state: the chosen
 * reaction and the pending flag come in as props. A tap goes out through onLike with both the
 * reaction held so far and the one pressed, so the caller can tell a new choice from a repeated
 * one.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Touchable } from '@/components/controls/Touchable';
import { ReactionIcon } from '@/components/reactions/ReactionIcon';
import { postReactions } from '@/components/reactions/reactionKinds';
import type { Like } from '@/hooks/api/cache/marks';
import { useTranslation } from '@/i18n';
import type { Reaction } from '@/models/records';
import { colors } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

interface WelcomeActionsProps {
  id: number;
  liked: Reaction; // the viewer's own
  /**
   * Disables the whole row of reactions while true; the greeting button stays usable.
   */
  isLiking: boolean;
  onLike: (tap: Like) => void;
  onWelcome: () => void;
}

/**
 * Moves the last entry to the front and keeps the rest in order: [a, b, c] becomes [c, a, b]. The
 * laugh is found by position alone, so a kind appended to postReactions would take its place here.
 * Both slices copy, which leaves the shared array as it is.
 */
const kinds = [...postReactions.slice(-1), ...postReactions.slice(0, -1)]; // a laugh comes first

/** The foot of somebody's first post: a reaction is one tap away, and so is a greeting. */
export function WelcomeActions({ id, liked, isLiking, onLike, onWelcome }: WelcomeActionsProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.foot}>
      <View style={styles.reactions}>
        {kinds.map((kind) => (
          <Touchable
            aria-label={t(kind.label)}
            aria-selected={kind.type === liked}
            disabled={isLiking}
            key={kind.type}
            onPress={() => onLike({ id, liked, type: kind.type })}
            style={[styles.reaction, kind.type === liked && styles.chosen]}>
            <ReactionIcon kind={kind} />
          </Touchable>
        ))}
      </View>
      <Button onPress={onWelcome} title={t('cookingStory:TEMPLATE_WELCOME')} />
    </View>
  );
}

/**
 * Each reaction is a sixth of the window wide, 65 on a window of 390, and space-between shares out
 * what remains.
 */
const styles = StyleSheet.create({
  foot: { gap: 15 },
  reactions: { flexDirection: 'row', justifyContent: 'space-between' },
  reaction: {
    alignItems: 'center',
    justifyContent: 'center',
    width: windowWidth / 6,
    height: 44,
    borderWidth: 1,
    borderColor: colors.gray_12,
    borderRadius: 22,
  },
  chosen: { borderColor: colors.red_1 },
});
