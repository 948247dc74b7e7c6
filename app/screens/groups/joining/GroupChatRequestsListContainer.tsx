/*
 * Lists the open requests of one group and lets an admin accept or reject each. Accepting happens
 * in the row and rejecting in a form that the screen has once for all rows; both paths end in
 * `onAnswered`, which also decides whether the screen closes. The rows and the list's other states
 * are drawn side by side from the same `state`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { ListState } from '@/components/states/ListState';
import { RemovableRows } from '@/components/states/RemovableRows';
import { areAllAnswered } from '@/hooks/api/chat/joining';
import { useGetRoomMembersRequest } from '@/hooks/api/chat/roomMembers';
import { useGoBack } from '@/hooks/useGoBack';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useRefocusEffect } from '@/hooks/useRefocusEffect';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routing/routes';
import { showToast } from '@/services/toast';
import { colors } from '@/theme';

import { ErrorFetchView } from './ErrorFetchView';
import { RejectFormModal } from './RejectFormModal';
import { RequestJoinItem, RequestPlaceholders } from './RequestJoinItem';
import { useRejectForm } from './useRejectForm';

/** The requests to join a group, for its admins. Closes when all are answered. */
export function GroupChatRequestsListContainer({ route }: ScreenProps<'Group Chat Request List'>) {
  const { t } = useTranslation();
  const { groupId } = route.params;
  const { requests, state, isMissing, refetch } = useGetRoomMembersRequest(groupId);
  // `void` drops the promise, so the effect's callback returns nothing.
  useRefocusEffect(() => void refetch());
  useLeaveWhenMissing(isMissing, t('groups:CONTENT_UNAVAILABLE'));
  const goBack = useGoBack();
  // `isFirst` is false if the request had already been answered, which the user is told in a
  // toast. The check for remaining requests runs in both cases, since an earlier answer may also
  // have been the last one outstanding.
  const onAnswered = (isFirst: boolean) => {
    if (!isFirst) showToast({ type: 'info', message: t('joinGroup:ANSWERED_BEFORE') });
    if (areAllAnswered(groupId)) goBack();
  };
  // Kept here and not in the modal, because the rows need it too: a row whose id is in
  // `submissions` is drawn as being rejected.
  const form = useRejectForm(groupId, onAnswered);
  // `RemovableRows` stays mounted in every state and gets an empty array unless the list is
  // filled.
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack title={t('joinGroup:REQUEST')} />
      <ScrollView>
        <RemovableRows
          renderRow={(request) => (
            <RequestJoinItem
              groupId={groupId}
              isRejecting={form.submissions.has(request.id)}
              onSuccess={onAnswered}
              request={request}
            />
          )}
          rows={state === 'filled' ? requests : []}
        />
        <ListState
          empty={{ text: t('joinGroup:NO_REQUESTS') }}
          failed={<ErrorFetchView onPressPrimary={() => void refetch()} />}
          list={{ state, refetch }}
          loading={<RequestPlaceholders />}
        />
      </ScrollView>
      <RejectFormModal form={form} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
