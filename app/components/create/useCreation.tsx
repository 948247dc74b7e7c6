import { ActionSheet } from '@/components/overlay/ActionSheet';
import { useIsSubmitting } from '@/hooks/api/publishing/publishing';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { mixpanel } from '@/services/analytics';
import { giveUpDraft, hasDraft, readDraft, removeDraft } from '@/services/drafts';
import { showToast } from '@/services/toast';

import { creations, type CreationKind } from './creations';

interface Options {
  /** Replaces how a new form is opened. */
  openNew?: () => void;
  /** Closes what is in front before the form opens, and then calls `open`. */
  leave?: (open: () => void) => void;
}

/**
 * Opens the form for something new. Not while the previous one of that kind is being published, and
 * not before the user has decided about a draft. `draftSheet`, which asks that, has to be rendered.
 */
export function useCreation<Kind extends CreationKind>(
  kind: Kind,
  { openNew, leave = (open) => open() }: Options = {}
) {
  const { t } = useTranslation();
  const { open, event, refusal, removal } = creations[kind];
  const isPending = useIsSubmitting(kind);
  const sheet = useVisibilityToggle();
  const { run } = useOneAtATime();

  const start = (openForm: () => void) =>
    leave(() => {
      if (event) mixpanel.track(event);
      openForm();
    });
  const startNew = () => start(openNew ?? (() => open()));

  const retrieve = async () => {
    const draft = await readDraft(kind);
    start(() => open(draft ?? undefined));
  };
  const unlessPending = (begin: () => Promise<void>) => () =>
    void run(async () => {
      if (refusal && isPending) showToast({ type: 'danger', message: refusal });
      else await begin();
    });
  const discard = async () => {
    const remove = removal ? removeDraft : giveUpDraft;
    await remove(kind).then(
      () => removal && showToast({ type: 'success', message: t(removal) }),
      () => {} // it is offered again, and the new form opens all the same
    );
    startNew();
  };

  const draftSheet = (
    <ActionSheet
      isVisible={sheet.isVisible}
      onClose={sheet.onToggleVisibility}
      options={[
        { label: t('submission:SUBMISSION_OPEN_LAST_DRAFT'), onPress: () => void retrieve() },
        {
          label: t('submission:SUBMISSION_OPEN_GALLERY'),
          onPress: () => void discard(),
          isWarning: true,
        },
      ]}
    />
  );
  return {
    onPress: unlessPending(async () => {
      if (await hasDraft(kind)) sheet.onToggleVisibility(true);
      else startNew();
    }),
    /** Goes on with the draft without asking; where there is none, the form is empty. */
    onResume: unlessPending(retrieve),
    draftSheet,
  };
}
