/*
 * Wires the shared details page for someone who may manage the room. One flag, showInvited,
 * decides which members are fetched, which tab is marked active and how the page treats its rows,
 * so the three can't disagree. A second piece of state opens the sheet for adding people, which is
 * reached from a row above the list and from the menu in the header alike.
 */
import { useState } from 'react';

import { PageButtons } from '@/components/controls/PageButtons';
import { MoreMenu } from '@/components/overlay/MoreMenu';
import { useGeOnboardMember } from '@/hooks/api/chat/roomMembers';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';

import { AddGroupMembers } from './AddGroupMembers';
import { GroupDetailsPage, type GroupDetailsProps } from './GroupDetailsPage';
import { GroupEntry } from './GroupEntry';

/** The room's page for admins: members, invited people, and how to add more. */
export function GroupChatDetailAdmin(props: GroupDetailsProps) {
  const { t } = useTranslation();
  // The member count takes in the invited, so the first tab shows the difference: with 12 and 3
  // the tabs read "(9)" and "(3)". The zeros keep the subtraction from giving NaN when a count is
  // absent.
  const { id, memberCount = 0, invitedCount = 0 } = props.detail;
  const [showInvited, setShowInvited] = useState(false);
  // True asks for those who joined, false for the invited. The value follows the tab, so a tap on
  // a tab is enough to change the list.
  const members = useGeOnboardMember(id, 'group', !showInvited);
  const adding = useVisibilityToggle();
  const add = () => adding.onToggleVisibility(true);
  return (
    <>
      <GroupDetailsPage
        {...props}
        entries={
          <GroupEntry icon="person-add" onPress={add} title={t('createGroup:ADD_MEMBERS')} />
        }
        isInvited={showInvited}
        members={members}
        membersHeading={
          <PageButtons
            pages={[
              {
                title: `${t('createGroup:GROUP_JOINED')} (${memberCount - invitedCount})`,
                isActive: !showInvited,
                onPress: () => setShowInvited(false),
              },
              {
                title: `${t('createGroup:GROUP_INVITED')} (${invitedCount})`,
                isActive: showInvited,
                onPress: () => setShowInvited(true),
              },
            ]}
          />
        }
        menu={<MoreMenu options={[{ label: t('createGroup:ADD_MEMBERS'), onPress: add }]} />}
      />
      <AddGroupMembers
        isVisible={adding.isVisible}
        onClose={adding.onToggleVisibility}
        roomId={id}
      />
    </>
  );
}
