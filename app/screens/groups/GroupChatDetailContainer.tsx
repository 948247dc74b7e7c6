/*
 * Shows a room's public details and members with a bar for asking to join. Three queries feed it:
 * the public info, the members, and the user's own rooms, which tell whether the user already
 * belongs. A member is sent on to the room, and a missing room makes the page leave. Otherwise
 * either the error state or the list with its bar shows, and pulling down, retrying and returning
 * to the page share one refresh.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { FailedState } from '@/components/states/FailedState';
import { OnlinePage } from '@/components/states/OnlinePage';
import { useGetRoomMembers } from '@/hooks/api/chat/roomMembers';
import { useGetRoomPublicInfo, useRoomsFetch } from '@/hooks/api/chat/rooms';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useRefocusEffect } from '@/hooks/useRefocusEffect';
import { useTranslation } from '@/i18n';
import { openGroup } from '@/routing/openGroup';
import type { ScreenProps } from '@/routing/routes';
import { colors, footerBar, styling } from '@/theme';

import { GroupHeader, MembersHeading } from './GroupHeader';
import { JoinGroupForms } from './joining/JoinFormModal';
import { RequestJoinGCButton } from './joining/RequestJoinGCButton';
import { MemberList } from './MemberList';
import { MemberRow } from './MemberRow';

/** A group's page for non-members. Members go on to their room. */
export function GroupChatDetailContainer({ route }: ScreenProps<'Group Chat Detail'>) {
  const { t } = useTranslation();
  const { id } = route.params;
  const { data: detail, refetch, isMissing, hasFailed } = useGetRoomPublicInfo(id);
  const members = useGetRoomMembers(id);
  const { data: rooms } = useRoomsFetch();
  // Worked out on each render, so an accepted request takes effect as soon as the room turns up in
  // the user's list.
  const isMember = rooms.some((room) => room.id === id);
  const isFocused = useIsFocused();
  // The focus check keeps this page from navigating while another screen lies on top of it. Focus
  // is also a dependency, so a membership gained meanwhile is acted on when the user comes back.
  useEffect(() => {
    if (isMember && isFocused) openGroup(id);
  }, [isMember, isFocused, id]);
  useLeaveWhenMissing(isMissing, t('groups:CONTENT_UNAVAILABLE'));

  // Both queries start together, but the caller gets back just the result of the detail's refetch.
  const refresh = () => {
    members.refetch();
    return refetch();
  };
  useRefocusEffect(refresh);
  // A failed member list replaces the page just while there is no detail either; with a detail it
  // is left to the list to show. Until the detail arrives the header draws placeholders, and the
  // join button gets no name and counts as not requested.
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <HeaderComponent isBack title={detail?.title} />
      <OnlinePage>
        {hasFailed || (!detail && members.state === 'failed') ? (
          <FailedState onRetry={refresh} />
        ) : (
          <>
            <MemberList
              ListHeaderComponent={
                <GroupHeader detail={detail}>
                  <MembersHeading count={detail?.memberCount} />
                </GroupHeader>
              }
              list={members}
              onRefresh={refresh}
              renderItem={({ item }) => <MemberRow member={item} />}
            />
            <View style={styles.bar}>
              <RequestJoinGCButton
                groupId={id}
                groupName={detail?.title}
                isRequested={detail?.hasRequested ?? false}
              />
            </View>
          </>
        )}
      </OnlinePage>
      <JoinGroupForms />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  bar: {
    ...footerBar,
    paddingHorizontal: styling.margin,
    paddingVertical: 12,
  },
});
