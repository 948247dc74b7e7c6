/*
 * Lays out a room's details for members and admins alike; the caller supplies the member query,
 * its heading and any extra rows or menu. The user's own row is built from the stored profile and
 * the room, set in the list's header, and taken out of the fetched list so that it can't appear
 * twice. Scrolling past the big title fades a small one into the header bar. Returning to the page
 * refetches the members, while pulling down refetches the room as well.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Text } from '@/components/controls/Text';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { FullscreenImage } from '@/components/overlay/FullscreenImage';
import type { useGetRoomMembers } from '@/hooks/api/chat/roomMembers';
import { useRefocusEffect } from '@/hooks/useRefocusEffect';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { ChatRoomDetail, RoomMember } from '@/models/records';
import { useNativeDriver } from '@/platform/animation';
import { useAppSelector } from '@/store';
import { colors, fonts, textStyles } from '@/theme';

import { GroupHeader } from './GroupHeader';
import { InviteEntry } from './InviteEntry';
import { MemberItem } from './MemberItem';
import { MemberList } from './MemberList';

export interface GroupDetailsProps {
  detail: ChatRoomDetail;
  refetchRoomDetail: () => void;
}

interface GroupDetailsPageProps extends GroupDetailsProps {
  /**
   * Whatever query the caller uses must have the shape of this one, since its data, state and
   * refetch are read here.
   */
  members: ReturnType<typeof useGetRoomMembers>;
  membersHeading: ReactNode;
  isInvited?: boolean; // the members are those who haven't joined yet
  menu?: ReactNode;
  entries?: ReactNode;
}

/** Picture, description, invitations and members, beginning with the user. */
export function GroupDetailsPage({
  detail,
  refetchRoomDetail,
  members,
  membersHeading,
  isInvited = false,
  menu,
  entries,
}: GroupDetailsPageProps) {
  const { t } = useTranslation();
  const picture = useVisibilityToggle();
  // Holds whether the title is out of view, not the offset. Scroll events on the same side of the
  // threshold set the same value and so change nothing.
  const [isScrolled, setScrolled] = useState(false);
  const me = useMe(detail);
  // Works because useMe turns the profile's id into a string; a number would never equal the ids
  // in the list.
  const others = members.data.filter(({ id }) => id !== me.id);
  // A loaded list that held nobody but the user would be blank, so it is passed on as empty and
  // the "none" text shows. Loading and failed states pass through unchanged.
  const isAlone = others.length === 0 && members.state === 'filled';

  useRefocusEffect(members.refetch); // there is no event when somebody answers the room's questions
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent
        centerComponent={<FadingTitle isShown={isScrolled} title={detail.title} />}
        isBack
        isRight
        renderRightIcon={() => menu}
      />
      <MemberList
        ListHeaderComponent={
          <GroupHeader detail={detail} onPressPicture={() => picture.onToggleVisibility(true)}>
            {entries}
            <InviteEntry room={detail} />
            {membersHeading}
            {!isInvited && <MemberItem isMe member={me} room={detail} />}
          </GroupHeader>
        }
        list={{ ...members, data: others, state: isAlone ? 'empty' : members.state }}
        none={isInvited ? 'groups:NO_INVITED' : 'groups:NO_MEMBERS'}
        onRefresh={() => {
          refetchRoomDetail();
          members.refetch();
        }}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > TITLE_GONE)}
        renderItem={({ item }) => <MemberItem isInvited={isInvited} member={item} room={detail} />}
        scrollEventThrottle={32}
      />
      <FullscreenImage
        image={detail.picture}
        isVisible={picture.isVisible}
        onClose={picture.onToggleVisibility}
        title={t('groups:GROUP_PICTURE')}
      />
    </SafeAreaView>
  );
}

/** The user's own row. In the server's list it may be on a later page. */
function useMe({ member }: ChatRoomDetail): RoomMember {
  const { t } = useTranslation();
  const { id, user_name, avatar } = useAppSelector(
    ({ authentication }) => authentication.profileData
  );
  // The role comes from the room's detail because the profile knows nothing of this room. Name and
  // picture fall back to an empty string, as the row's type wants strings.
  return {
    id: String(id),
    displayName: t('general:GENERAL_YOU'),
    username: user_name ?? '',
    picture: avatar ?? '',
    role: member.role,
  };
}

/**
 * The comparison is strict: at an offset of 180 the header's title is still hidden, just beyond it
 * the title fades in.
 */
const TITLE_GONE = 180; // points from the top

function FadingTitle({ title, isShown }: { title: string; isShown: boolean }) {
  // The initializer runs once, so the same animated value lasts through re-renders and a fade goes
  // on from where it stands.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const toValue = isShown ? 1 : 0;
    Animated.timing(opacity, { toValue, duration: 100, useNativeDriver }).start();
  }, [opacity, isShown]);
  // At opacity 0 the title is still mounted, so it has to be hidden from screen readers
  // separately.
  return (
    <Animated.View aria-hidden={!isShown} style={{ opacity }}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  title: { ...textStyles.reading, fontFamily: fonts.lato.semiBold, textAlign: 'center' },
});
