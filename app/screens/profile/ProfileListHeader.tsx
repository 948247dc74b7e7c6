/*
 * Stacks the sections above the user's posts in two stages. Details, drafts and, once unlocked,
 * achievements are drawn at once, while the sections that take the user's id wait for
 * usePageReady. The title that leads over to the posts sits in AfterLayout, which gets the same
 * flag.
 */
import { StyleSheet, View } from 'react-native';

import { AfterLayout } from '@/components/states/AfterLayout';
import { ListTitle } from '@/components/tiles/ListTitle';
import { usePageReady } from '@/hooks/usePageReady';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/store';

import { Achievements } from './Achievements';
import { Drafts } from './Drafts';
import {
  LastViewed,
  Likes,
  LivestreamReplay,
  Recipes,
  SavedRecipes,
  SavedStories,
} from './sections';
import { ShareVemora } from './ShareVemora';
import { UserDetails } from './UserDetails';

/** The top of the own profile. The list below it has the user's posts. */
export function ProfileListHeader() {
  const { t } = useTranslation();
  // Without an id in the store the sections get 0. An undefined award flag draws nothing, the same
  // as false.
  const { id: userId = 0, is_home_chef_achievement_unlocked: isAwarded } = useAppSelector(
    ({ authentication }) => authentication.profileData
  );
  // Mounting the sections is what runs their query hooks, so this flag holds back that work as
  // well as the drawing.
  const isReady = usePageReady();
  return (
    <>
      <UserDetails />
      <Drafts />
      {isAwarded && <Achievements />}
      {isReady && (
        <>
          <LastViewed userId={userId} />
          <LivestreamReplay userId={userId} />
          <SavedStories userId={userId} />
          <SavedRecipes userId={userId} />
          <Likes userId={userId} />
          <View style={styles.section}>
            <ListTitle title={t('profile:PROFILE_FAMILY_FRIENDS')} />
            <ShareVemora />
          </View>
          <Recipes userId={userId} />
        </>
      )}
      <AfterLayout isLaidOut={isReady} style={styles.section}>
        <ListTitle title={t('profile:PROFILE_COOKING_STORIES')} />
      </AfterLayout>
    </>
  );
}

const styles = StyleSheet.create({ section: { paddingTop: 24 } });
