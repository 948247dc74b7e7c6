/*
 * Holds the form's values and draft, has a livestream created from them and decides where the host
 * goes next. Submitting stores the draft first and then calls onSave, which is set up with
 * isWanted and onPlanned. Going back opens the leave sheet, and the answer promise ties the two
 * together: isWanted waits for it before it looks at the draft. Once planned is set, the success
 * screen takes the form's place.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { LeaveSheet } from '@/components/submission/LeaveSheet';
import {
  discardLivestream,
  giveUpLivestream,
  useLivestreamCreation,
} from '@/hooks/api/livestreamPlanning';
import { useDraftForm } from '@/hooks/useDraftForm';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useReplaceScreen } from '@/hooks/useReplaceScreen';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation, type TextKey } from '@/i18n';
import type { LivestreamFormValues } from '@/models/forms';
import type { Livestream } from '@/models/records';
import { go } from '@/routing/navigate';
import { mixpanel } from '@/services/analytics';
import { showToast } from '@/services/toast';
import { emptyLivestreamForm } from '@/utils/livestreamForm';

import { askForCamera } from './askForCamera';
import { CreateLivestream } from './CreateLivestream';
import { LivestreamScheduleSuccess } from './LivestreamScheduleSuccess';

interface NewLivestreamProps {
  /** A draft, or what the host had filled in before the preview. */
  opened: LivestreamFormValues | undefined;
}

/** The form for a livestream, live now or planned. */
export function NewLivestream({ opened }: NewLivestreamProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const replace = useReplaceScreen();
  const leaveSheet = useVisibilityToggle();
  const [planned, setPlanned] = useState<Livestream>();
  const { values, change, draft } = useDraftForm(
    'livestream',
    opened ?? emptyLivestreamForm,
    opened
  );

  // The livestream is given up before the first await, and the toast waits until the draft is
  // stored.
  const saveAsDraft = async () => {
    giveUpLivestream(values);
    await draft.save(values);
    showToast({ type: 'success', message: t('toast:TOAST_SAVED_AS_DRAFT') });
  };
  // A failed discard ends in a toast too, so it doesn't reject this promise, and callers may drop
  // it with void.
  const deleteDrafts = (success: TextKey = 'toast:TOAST_SUCCESS_DRAFT_REMOVE') =>
    draft.discard().then(
      () => showToast({ type: 'success', message: t(success) }),
      () => showToast({ type: 'danger', message: t('toast:TOAST_FAILED_DRAFT_REMOVE') })
    );

  // While the host is asked what becomes of the form, its livestream waits for the answer.
  const answer = useRef<Promise<void>>(undefined);
  // Does nothing until askToLeave puts the resolver in, so it can be called without an open
  // question.
  const tellAnswered = useRef(() => {});
  useEffect(() => () => tellAnswered.current(), []); // a link may close the page meanwhile
  const askToLeave = () => {
    if (answer.current) return; // a second press: the livestream would wait for the first answer
    answer.current = new Promise((resolve) => {
      tellAnswered.current = () => {
        // Cleared so that a later press opens the sheet again with a new promise.
        answer.current = undefined;
        resolve();
      };
    });
    leaveSheet.onToggleVisibility(true);
  };

  const { onSave } = useLivestreamCreation({
    async isWanted() {
      // Passes at once when nothing was asked. The draft is read after it, because the answer may
      // have saved or discarded the draft.
      await answer.current;
      return draft.isStillSubmitted();
    },
    onPlanned(stream) {
      mixpanel.track('live_submission');
      const hasLeft = !navigation.isFocused(); // without a date the livestream then stays a draft
      // A host who has left doesn't see the success screen, so the toast reports the scheduling
      // instead. For one who is still here, undefined selects the default text about the removed
      // draft.
      if (stream.start_date) {
        setPlanned(stream);
        return deleteDrafts(hasLeft ? 'livestream:SUCCESS_SCHEDULED' : undefined);
      }
      if (!hasLeft) {
        replace('Livestream Host', { ...stream, isNew: true });
        return deleteDrafts();
      }
      if (!draft.isKept()) return undefined;
      discardLivestream(stream.id); // the next try makes a new one
      return draft.release();
    },
  });
  const { run, isRunning } = useOneAtATime();
  const submit = async () => {
    // The result isn't used: after a refusal the submission goes on. A planned livestream doesn't
    // ask at all.
    if (!values.start_date) await askForCamera();
    await draft.submit(values).catch(() => {}); // a full device doesn't prevent the livestream
    const isMade = await onSave(values);
    // Nothing was made, so the draft stops counting as submitted; a failure to store that is
    // ignored.
    if (!isMade) await draft.release().catch(() => {});
  };

  if (planned) return <LivestreamScheduleSuccess stream={planned} />;
  return (
    <>
      <CreateLivestream
        isLoading={isRunning}
        onBack={askToLeave}
        onChange={change}
        onSubmit={() => void run(submit)}
        values={values}
      />
      <LeaveSheet
        isVisible={leaveSheet.isVisible}
        leave={() => go('Feed Stories')}
        onAnswered={() => tellAnswered.current()}
        onClose={leaveSheet.onToggleVisibility}
        onDiscard={() => {
          giveUpLivestream(values);
          void deleteDrafts();
        }}
        onSave={saveAsDraft}
      />
    </>
  );
}
