/*
 * Puts the challenge's header and its submissions into one two-column list, with a join bar
 * floating above the lower edge. All submissions and winners are separate lists, and the header's
 * chips choose which one PagedList gets. Scrolling drives the position of the bar through an
 * animated value and not through state. The date chip also decides whether joining is offered and
 * which text an empty list shows.
 */
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { PagedList } from '@/components/states/PagedList';
import { TilePlaceholders } from '@/components/states/Placeholders';
import { dateTypeChip } from '@/config/constants';
import {
  keyOfSubmission,
  useChallengeSubmissions,
  useChallengeWinnersSubmissions,
} from '@/hooks/api/challenges';
import { useNow } from '@/hooks/useNow';
import { useTranslation } from '@/i18n';
import type { Challenge } from '@/models/records';
import { logAnalytics } from '@/services/analytics';
import { footerBar, styling } from '@/theme';
import { getChallengeDateChip } from '@/utils/challengeTimeLeft';

import { ChallengeHeader } from './ChallengeHeader';
import { SubmissionCard } from './SubmissionCard';
import { useJoinChallenge } from './useJoinChallenge';

/** All users take part in this one. */
const WELCOME = '#WelcomeDish';

interface ChallengePageProps {
  challenge: Challenge;
  /**
   * Applies only until the user taps a chip, and only if there are winners.
   */
  opensOnWinners: boolean;
}

/** A challenge with its submissions, and the button to join it. */
export function ChallengePage({ challenge, opensOnWinners }: ChallengePageProps) {
  const { t } = useTranslation();
  const { id, hashtag, start_date, end_date } = challenge;
  const chip = useNow(() => getChallengeDateChip(start_date, end_date));
  const hasNotBegun = chip.type === dateTypeChip.starting;

  // Both lists are requested from the start, because the chips appear only once it is known that
  // there are winners.
  const all = useChallengeSubmissions(id);
  const winners = useChallengeWinnersSubmissions(id);
  const hasWinners = winners.data.length > 0;
  // Undefined means that the user has not chosen. With opensOnWinners true the winners show first,
  // and a tap on the other chip stores false, which ?? keeps where || would fall back to true.
  // Without winners, or while they load, the full list is shown.
  const [choice, choose] = useState<boolean>();
  const showsWinners = hasWinners && (choice ?? opensOnWinners);

  const { onScroll, bar } = useHideOnScroll();
  // The bar's lower padding is the larger of inset and 12: an inset of 34 gives 34, and 0 gives
  // 12.
  const insets = useSafeAreaInsets();
  const { onJoin, joinSheets } = useJoinChallenge(challenge);
  return (
    <>
      <PagedList
        ListHeaderComponent={
          <ChallengeHeader
            challenge={challenge}
            chip={chip}
            hasWinners={hasWinners}
            isLaidOut={winners.state !== 'loading'}
            onShowWinners={choose}
            showsWinners={showsWinners}
          />
        }
        columnWrapperStyle={styles.columns}
        contentContainerStyle={styles.list}
        empty={{
          text: t(
            hasNotBegun
              ? 'challenges:CHALLENGES_SUBMISSION_DISABLED'
              : 'challenges:CHALLENGES_NO_SUBMISSIONS'
          ),
          showImage: false,
        }}
        keyExtractor={keyOfSubmission}
        list={showsWinners ? winners : all}
        loading={<TilePlaceholders />}
        numColumns={2}
        onScroll={onScroll}
        onScrollBeginDrag={() => logAnalytics('vm_challenge_scroll', { id })}
        renderItem={({ item }) => <SubmissionCard submission={item} />}
        scrollEventThrottle={16}
      />
      {hashtag !== WELCOME && !hasNotBegun && (
        <Animated.View style={[styles.bar, bar, { paddingBottom: Math.max(insets.bottom, 12) }]}>
          <Button onPress={onJoin} title={t('challenge:CHALLENGE_JOIN_NOW')} />
        </Animated.View>
      )}
      {joinSheets}
    </>
  );
}

const DISTANCE = 40; // points to scroll until the bar is hidden

/** Hides the bar when the user scrolls down, and shows it when they scroll up. */
function useHideOnScroll() {
  // The initializer runs once, so the animated values outlive renders and the bar keeps its
  // position. diffClamp adds up changes in scroll position within 0 to 40: scrolling down by 100
  // stops at 40 and moves the bar 130 points down, and 20 back up leaves 20, which is 65 points. A
  // bar taller than 130 points would not be hidden completely.
  const [{ offset, bar }] = useState(() => {
    const value = new Animated.Value(0);
    const translateY = Animated.diffClamp(value, 0, DISTANCE).interpolate({
      inputRange: [0, DISTANCE],
      outputRange: [0, 130],
    });
    return { offset: value, bar: { transform: [{ translateY }] } };
  });
  // Writes the vertical scroll position straight into offset, so following the finger does not
  // render the page again.
  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
    useNativeDriver: false,
  });
  return { onScroll, bar };
}

/**
 * The bar lies over the list, so the list's lower padding lets the last submissions scroll clear
 * of it.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 150 },
  columns: {
    justifyContent: 'space-between',
    marginBottom: styling.gap,
    paddingHorizontal: styling.gridMargin,
  },
  bar: {
    ...footerBar,
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingHorizontal: styling.margin,
    paddingTop: 12,
  },
});
