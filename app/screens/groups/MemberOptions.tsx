/*
 * Shows the overlay with what the user can do to a member of a group. The options on offer follow
 * from two roles: `myRole` is compared directly, while the member's own role goes through
 * `roleOf`, so both screens read it the same way. Nothing is changed here. Each press goes to a
 * callback of the parent, which also controls `isVisible` and so has to close the overlay itself
 * after an action.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { FocusOverlay, type CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useTranslation, type TextKey } from '@/i18n';
import type { Role, RoomMember } from '@/models/records';
import { textStyles } from '@/theme';

import { roleOf } from './MemberRow';
import { Name } from './Name';

interface MemberOptionsProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  member: RoomMember;
  myRole: Role;
  /**
   * Hides the option to change the role, even for an owner. Removing stays possible.
   */
  isInvited: boolean;
  /**
   * Disables changing the role and removing, but not visiting the profile.
   */
  isLoading: boolean;
  onVisit: () => void;
  onSetRole: (action: 'assignAdmin' | 'removeAdmin') => void;
  onRemove: () => void;
}

/** The actions for a member. Only owners change roles and remove admins. */
export function MemberOptions({
  isVisible,
  onClose,
  member,
  myRole,
  isInvited,
  isLoading,
  onVisit,
  onSetRole,
  onRemove,
}: MemberOptionsProps) {
  const { t } = useTranslation();
  // Splits the translation at its placeholder to put the bold name in between, since `t` gives
  // plain text. With "Remove {name}" `before` is "Remove " and `after` is "". A translation
  // without the placeholder would show the name at its end.
  const withName = (key: TextKey) => {
    const [before, after] = t(key).split('{name}');
    return (
      <>
        {before}
        <Name>{member.displayName}</Name>
        {after}
      </>
    );
  };
  const isOwner = myRole === 'owner';
  // Compares the label and not the raw role, because `roleOf` ignores upper and lower case.
  const isAdmin = roleOf(member).label === 'GENERAL_ADMIN';
  return (
    <FocusOverlay
      onBackdropPress={onClose}
      onClose={onClose}
      onRequestClose={onClose}
      overlayStyle={styles.panel}
      showOverlay={isVisible}>
      <Option onPress={onVisit}>{withName('groups:MEMBER_VIEW_PROFILE')}</Option>
      {isOwner && !isInvited && (
        <Option
          disabled={isLoading}
          onPress={() => onSetRole(isAdmin ? 'removeAdmin' : 'assignAdmin')}>
          {t(isAdmin ? 'groups:MEMBER_REMOVE_ADMIN' : 'groups:MEMBER_MAKE_ADMIN')}
        </Option>
      )}
      {(isOwner || (myRole === 'admin' && !isAdmin)) && (
        <Option disabled={isLoading} onPress={onRemove}>
          {withName('groups:MEMBER_REMOVE')}
        </Option>
      )}
    </FocusOverlay>
  );
}

interface OptionProps {
  children: ReactNode;
  onPress: () => void;
  disabled?: boolean;
}

const Option = ({ children, ...press }: OptionProps) => (
  <Touchable {...press} role="menuitem" style={[styles.option, press.disabled && styles.faded]}>
    <Text style={styles.label}>{children}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  panel: { width: '80%', paddingVertical: 8 },
  option: { justifyContent: 'center', minHeight: 52, paddingHorizontal: 20, paddingVertical: 10 },
  label: textStyles.reading,
  faded: { opacity: 0.4 },
});
