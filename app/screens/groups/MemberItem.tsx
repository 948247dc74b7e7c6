/*
 * Connects a member's row to the profile, the role changes and the removal. A long press opens the
 * options, and choosing removal there opens a question that must be confirmed before anything is
 * sent. Both sheets and the actions share one loading flag. Opening the profile is the same step
 * whether it starts from the row or from the options.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { ConfirmationPopup } from '@/components/overlay/ConfirmationPopup';
import { useSheets } from '@/components/overlay/useSheets';
import { useMemberActions } from '@/hooks/api/chat/memberActions';
import { useTranslation } from '@/i18n';
import type { ChatRoomDetail, RoomMember } from '@/models/records';
import { openProfile } from '@/routing/openProfile';
import { fonts } from '@/theme';

import { MemberOptions } from './MemberOptions';
import { MemberRow, roleOf } from './MemberRow';
import { Name } from './Name';

interface MemberItemProps {
  member: RoomMember;
  room: ChatRoomDetail;
  isMe?: boolean;
  isInvited?: boolean;
}

/**
 * A member. A tap opens the profile, a long press the options. The owner and the user have none.
 */
export function MemberItem({ member, room, isMe = false, isInvited = false }: MemberItemProps) {
  const { t } = useTranslation();
  // The sheets are mounted only once isUsed is set, which spares a long list two overlays for each
  // row.
  const { isUsed, open, on } = useSheets<'options' | 'removal'>();
  const { run, isLoading } = useMemberActions(room.id, member.id);
  const options = on('options');
  const removal = on('removal');

  // Closes the options first, so that they don't stay open behind the profile.
  const visit = () => {
    options.onClose();
    openProfile(Number(member.id));
  };
  // Closes the options after the request, whatever its result.
  const setRole = async (action: 'assignAdmin' | 'removeAdmin') => {
    await run(action);
    options.onClose();
  };
  // Unlike a change of role, this closes only on a truthy result. After a failure the question
  // stays open and can be confirmed again.
  const remove = async () => {
    if (await run('removeMember')) removal.onClose();
  };
  // The owner is told by the label that the row itself shows, so the row and its options agree on
  // who that is.
  const hasOptions = !isMe && roleOf(member).label !== 'GENERAL_OWNER';
  return (
    <>
      <MemberRow
        member={member}
        // Always set: without a handler a long press would count as a tap.
        onLongPress={() => {
          if (hasOptions) open('options');
        }}
        onPress={visit}
      />
      {isUsed && (
        <>
          <MemberOptions
            {...options}
            isInvited={isInvited}
            isLoading={isLoading}
            member={member}
            myRole={room.member.role}
            onRemove={() => open('removal')}
            onSetRole={(action) => void setRole(action)}
            onVisit={visit}
          />
          <ConfirmationPopup
            {...removal}
            closeIcon={false}
            confirmTitle={t('general:GENERAL_YES_1')}
            isLoading={isLoading}
            onConfirm={() => void remove()}
            title={
              <Text style={styles.question}>
                {t('groups:REMOVE_CONFIRM_TITLE_1')}
                <Name>{member.displayName}</Name>
                {t('groups:REMOVE_CONFIRM_TITLE_2')}
                <Name>{`"${room.title}"`}</Name>
                {t('groups:REMOVE_CONFIRM_TITLE_3')}
              </Text>
            }
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ question: { fontFamily: fonts.lato.regular } }); // beside the names
