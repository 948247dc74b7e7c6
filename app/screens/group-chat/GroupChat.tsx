import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { IconButton } from '@/components/controls/IconButton';
import { InputField } from '@/components/controls/InputField';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { sendMessages } from '@/hooks/api/messageSending';
import { useTranslation } from '@/i18n';
import type { RoomMessage } from '@/models/messages';
import type { ChatRoomDetail } from '@/models/records';
import { useAppSelector } from '@/store';
import { colors } from '@/theme';
import { formatAMPM } from '@/utils/chatDates';

import { MessageRow } from './messages/MessageRow';

interface GroupChatProps {
  roomId: string;
  room: ChatRoomDetail | undefined;
  messages: RoomMessage[]; // newest first
  fetchMore: () => unknown;
}

export function GroupChat({ roomId, room, messages, fetchMore }: GroupChatProps) {
  const { t } = useTranslation();
  const ownId = useAppSelector(({ authentication }) => String(authentication.profileData.id));
  const [caption, setCaption] = useState('');
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <HeaderComponent isBack title={room?.title} />
      <FlatList
        data={messages}
        inverted
        keyExtractor={({ tempId, _id }, index) => tempId ?? _id ?? String(index)}
        onEndReached={fetchMore}
        renderItem={({ item }) => (
          <MessageRow
            chat={item}
            isContinue={false}
            memberRole={room?.member.role}
            myMessage={item.tempId !== undefined || item.sender?.id === ownId}
            roomId={roomId}
            time={formatAMPM(item.tempDate ?? item.createdAt ?? '')}
          />
        )}
        style={styles.list}
      />
      <View style={styles.bar}>
        <InputField containerStyle={styles.field} onChangeText={setCaption} value={caption} />
        <IconButton
          disabled={!caption.trim()}
          icon={{ set: 'material', name: 'send' }}
          label={t('general:GENERAL_SEND')}
          onPress={() => {
            sendMessages(roomId, [{ type: 'text', meta: { caption }, tags: [] }]);
            setCaption('');
          }}
        />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { backgroundColor: colors.white_6 },
  bar: { flexDirection: 'row', alignItems: 'center', padding: 8 },
  field: { flex: 1 },
});
