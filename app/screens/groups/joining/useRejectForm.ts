/*
 * Holds the state of one visible form and, apart from it, the rejections still in flight. `show`
 * fills the form for a person, `onSubmit` sends the reason, and the reply closes the form through
 * the event bus if it still belongs to that person.
 */
import { useRef, useState } from 'react';

import { rejectRequest } from '@/hooks/api/chat/joining';
import { useTranslation } from '@/i18n';
import { eventBus, REJECT_JOIN_GROUP_EVENTS } from '@/services/eventBus';
import { showFailure } from '@/services/failures';
import { showToast } from '@/services/toast';

interface Values {
  userId: string | null;
  name: string;
  reason: string;
}

const empty: Values = { userId: null, name: '', reason: '' };

/**
 * The form with the reason for rejecting a request. Several may be in flight, each for its own
 * person.
 */
export function useRejectForm(groupId: string, onSuccess: (isFirst: boolean) => void) {
  const { t } = useTranslation();
  const [isVisible, setVisible] = useState(false);
  const [values, setValues] = useState(empty);
  // Maps a person's id to the reason sent. An entry exists while that request is in flight.
  const [submissions, setSubmissions] = useState<ReadonlyMap<string, string>>(new Map());
  const shownFor = useRef<string>(null); // a ref, because a reply needs the current value

  const { userId, name, reason } = values;
  const onSubmit = async () => {
    // Stops a second submission for the same person, but not one for somebody else.
    if (userId === null || submissions.has(userId)) return;
    setSubmissions((now) => new Map(now).set(userId, reason));
    try {
      const isFirst = await rejectRequest(groupId, userId, reason);
      // The user may have moved on to another person while waiting; that form must stay open.
      if (shownFor.current === userId) {
        eventBus.emit(REJECT_JOIN_GROUP_EVENTS.HIDE_REJECT_JOIN_GROUP_REQUEST_FORM);
      }
      if (isFirst) showToast({ type: 'success', message: t('joinGroup:REJECT_SUCCESS') });
      onSuccess(isFirst);
    } catch {
      showFailure();
    }
    // Runs after success and failure alike, so a failed rejection can be sent again.
    setSubmissions((now) => new Map([...now].filter(([id]) => id !== userId)));
  };

  return {
    isVisible,
    name,
    reason,
    setReason: (text: string) => setValues((now) => ({ ...now, reason: text })),
    /** Keeps the text if it opens again for the same person. */
    show(id: string, displayName: string) {
      // After `resetForm` the reason of a request in flight is restored from `submissions`.
      if (shownFor.current !== id) {
        setValues({ userId: id, name: displayName, reason: submissions.get(id) ?? '' });
      }
      shownFor.current = id;
      setVisible(true);
    },
    hide: () => setVisible(false),
    resetForm() {
      shownFor.current = null;
      setValues(empty);
    },
    onSubmit,
    isSubmitDisabled: reason === '',
    isSubmitting: userId !== null && submissions.has(userId),
    submissions,
  };
}
