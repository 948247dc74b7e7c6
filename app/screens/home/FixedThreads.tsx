/*
 * Turns a constant table into three rows at a fixed place on the home page, each of which
 * navigates to its route. The livestream query affects just the `Feed Stories` row: while somebody
 * is live it gets a badge, and its text names that person.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { webAssetsUrl } from '@/config/addresses';
import { useLivestreamFetch } from '@/hooks/api/livestreams';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { colors, fonts, radii, textStyles } from '@/theme';
import { LivestreamStatus, statusOf } from '@/utils/livestreamStatus';

import { ThreadRow } from './ThreadRow';

/**
 * `as const` keeps the routes and translation keys as literal types, so `go` and `t` receive exact
 * names instead of plain strings. The routes also serve as React keys and must stay unique.
 */
const threads = [
  {
    route: 'Feed Stories',
    picture: 'Feed.png',
    title: 'home:FEED_THREAD_TITLE',
    text: 'home:FEED_THREAD_TEXT',
  },
  {
    route: 'Feed Recipes',
    picture: 'Recipes.png',
    title: 'home:RECIPES_THREAD_TITLE',
    text: 'home:RECIPES_THREAD_TEXT',
  },
  {
    route: 'Feed Challenge',
    picture: 'Challenges.png',
    title: 'home:CHALLENGES_THREAD_TITLE',
    text: 'home:CHALLENGES_THREAD_TEXT',
  },
] as const;

/** The links to the other pages of the home tab. The first one shows who is cooking live. */
export function FixedThreads() {
  const { t } = useTranslation();
  // An empty list leaves `first` undefined, and the usual text is shown.
  const [first] = useLivestreamFetch(LivestreamStatus.live).data;
  // The status is worked out again at render, so a stream in the fetched list that no longer
  // counts as live is ignored.
  const live = first && statusOf(first) === LivestreamStatus.live ? first : undefined;
  return threads.map(({ route, picture, title, text }) => {
    const isLive = live && route === 'Feed Stories';
    return (
      <ThreadRow
        badge={isLive && <LiveBadge />}
        key={route}
        onPress={() => go(route)}
        picture={`${webAssetsUrl}threads/${picture}`}
        title={t(title)}>
        <Text numberOfLines={1} style={styles.text}>
          {isLive ? `${live.user?.name ?? ''} is LIVE!` : t(text)}
        </Text>
      </ThreadRow>
    );
  });
}

/**
 * Sits before the title, in the `badge` slot of `ThreadRow`.
 */
function LiveBadge() {
  const { t } = useTranslation();
  return (
    <LinearGradient colors={[colors.red_4, colors.red_17]} style={styles.badge}>
      <Icon color={colors.white} name="podcasts" set="material" size={12} />
      <Text style={styles.badgeText}>{t('livestream:LIVE_NOW')}</Text>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  text: { ...textStyles.text, flex: 1, color: colors.gray_11 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: radii.round,
  },
  badgeText: {
    ...textStyles.small,
    fontFamily: fonts.lato.bold,
    textTransform: 'uppercase',
    color: colors.white,
  },
});
