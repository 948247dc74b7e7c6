/*
 * Renders the signed-in user's own page: a header that stays put, and below it one scrolling list
 * with the profile's sections as its head and the posts as its rows. On mount it records the visit
 * and asks for a fresh profile. What is drawn comes from the store alone, so a failed refresh
 * leaves the stored profile on the page.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { OnlinePage } from '@/components/states/OnlinePage';
import { refreshOwnProfile } from '@/hooks/api/ownProfile';
import { mixpanel } from '@/services/analytics';
import { useAppSelector } from '@/store';
import { colors } from '@/theme';

import { ProfileContainerHeader } from './ProfileContainerHeader';
import { ProfileListHeader } from './ProfileListHeader';
import { ProfilePosts } from './ProfilePosts';

/** The user's own page: what they have cooked, kept and said. */
export function ProfileContainer() {
  useEffect(() => {
    mixpanel.track('user_profile_tab');
    refreshOwnProfile().catch(() => {}); // it shows what is known
  }, []);
  const profile = useAppSelector(({ authentication }) => authentication.profileData);
  // The defaults stand in for undefined fields only. A profile without an id gives person.id 0, so
  // the posts query still gets a number.
  const { id = 0, name = '', avatar = null } = profile;
  const person = { id, name, avatar };
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <ProfileContainerHeader person={person} />
      <OnlinePage>
        <ProfilePosts
          ListHeaderComponent={<ProfileListHeader />}
          person={person}
          testID="profile_page"
        />
      </OnlinePage>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
