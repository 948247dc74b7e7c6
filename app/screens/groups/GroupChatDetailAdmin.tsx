import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { MoreMenu } from '@/components/overlay/MoreMenu';
import { useGeOnboardMember } from '@/hooks/api/chat/roomMembers';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { colors, styling, textStyles } from '@/theme';

import { AddGroupMembers } from './AddGroupMembers';
import { GroupDetailsPage, type GroupDetailsProps } from './GroupDetailsPage';
import { GroupEntry } from './GroupEntry';

/** What those see who lead the room: who has joined and who is still invited, and how to add more. */
export function GroupChatDetailAdmin(props: GroupDetailsProps) {
  const { t } = useTranslation();
  const { id, memberCount = 0, invitedCount = 0 } = props.detail;
  const [showInvited, setShowInvited] = useState(false);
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
          <View role="tablist" style={styles.tabs}>
            <Tab
              isChosen={!showInvited}
              onPress={() => setShowInvited(false)}
              title={`${t('createGroup:GROUP_JOINED')} (${memberCount - invitedCount})`}
            />
            <Tab
              isChosen={showInvited}
              onPress={() => setShowInvited(true)}
              title={`${t('createGroup:GROUP_INVITED')} (${invitedCount})`}
            />
          </View>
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

interface TabProps {
  title: string;
  isChosen: boolean;
  onPress: () => void;
}

const Tab = ({ title, isChosen, onPress }: TabProps) => (
  <Touchable
    aria-selected={isChosen}
    onPress={onPress}
    role="tab"
    style={[styles.tab, isChosen && styles.chosen]}>
    <Text style={[styles.title, isChosen && styles.chosenTitle]}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', marginTop: 8, marginBottom: 8, paddingHorizontal: styling.margin },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: colors.gray_12,
  },
  chosen: { borderBottomColor: colors.red_1 },
  title: { ...textStyles.reading, color: colors.gray_11 },
  chosenTitle: { color: colors.black },
});
