/*
 * Lets the user search for people, choose several and add them to a room in one request. The typed
 * text drives the search, and its results go to the picker together with the choice, which is held
 * here. Only a successful request clears both and closes the overlay.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { OverlayScreen } from '@/components/overlay/OverlayScreen';
import { useAddMembers } from '@/hooks/api/chat/memberActions';
import { useMemberSearch } from '@/hooks/api/chat/roomMembers';
import { useTranslation } from '@/i18n';
import type { RoomMember } from '@/models/records';
import { footerBar, styling } from '@/theme';

import { PeoplePicker } from './PeoplePicker';

interface AddGroupMembersProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  roomId: string;
}

/** Invites people to a room. Keeps text and choice while it is closed. */
export function AddGroupMembers({ isVisible, onClose, roomId }: AddGroupMembersProps) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  // Whole members rather than ids, held apart from the search results, so a new search text
  // doesn't change the choice.
  const [chosen, setChosen] = useState<RoomMember[]>([]);
  const found = useMemberSearch(text, roomId);
  const { addMembers, isLoading } = useAddMembers(roomId);
  // While the request runs, isLoading locks the picker, so the choice that is cleared afterwards
  // is the one that was sent.
  const add = async () => {
    // A falsy result leaves the overlay open with text and choice as they were, ready for another
    // try.
    if (!(await addMembers(chosen))) return;
    setText('');
    setChosen([]);
    onClose(false);
  };
  return (
    <OverlayScreen isVisible={isVisible} onClose={onClose}>
      <HeaderComponent isBack onBack={() => onClose(false)} title={t('createGroup:ADD_MEMBERS')} />
      <PeoplePicker
        chosen={chosen}
        found={found}
        isLocked={isLoading}
        onChangeText={setText}
        onChoose={setChosen}
        text={text}
      />
      <View style={styles.footer}>
        <Button
          disabled={chosen.length === 0}
          isLoading={isLoading}
          onPress={() => void add()}
          testID="add_members_btn"
          title={t('createGroup:ADD_MEMBERS')}
        />
      </View>
    </OverlayScreen>
  );
}

/**
 * The shared footer style comes first, so the paddings given here win over its own.
 */
const styles = StyleSheet.create({
  footer: { ...footerBar, paddingHorizontal: styling.margin, paddingVertical: 12 },
});
