import { Fragment, useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { ActionSheet } from '@/components/overlay/ActionSheet';
import { useIsSubmitting } from '@/hooks/api/publishing/publishing';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import {
  hasDraft,
  readDraft,
  removeDraft,
  type DraftForms,
  type DraftKind,
} from '@/services/drafts';

interface ResumeChangesProps<Kind extends DraftKind> {
  kind: Kind;
  id: number | undefined; // of the published recipe or post that is edited
  children: (changes: DraftForms[Kind] | undefined) => ReactNode;
}

/**
 * Renders a form. If it has unpublished changes from last time, it offers them first. Those that are
 * being published open at once: they could no longer be discarded.
 */
export function ResumeChanges<Kind extends Exclude<DraftKind, 'recipe'>>({
  kind,
  id,
  children,
}: ResumeChangesProps<Kind>) {
  const { t } = useTranslation();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  const [changes, setChanges] = useState<DraftForms[Kind]>();
  const isPending = useIsSubmitting(kind === 'recipeChanges' ? 'recipe' : kind, id);
  const resume = () => void readDraft(kind, id).then((draft) => setChanges(draft ?? undefined));
  const offer = useEffectEvent(() => (isPending ? resume() : onToggleVisibility(true)));
  useEffect(() => {
    if (id === undefined) return;
    void hasDraft(kind, id).then((isThere) => isThere && offer());
  }, [kind, id]);
  return (
    <>
      <Fragment key={changes ? 'changes' : 'published'}>{children(changes)}</Fragment>
      <ActionSheet
        isVisible={isVisible}
        onClose={onToggleVisibility}
        options={[
          {
            label: t('submission:SUBMISSION_OPEN_LAST_DRAFT'),
            onPress: resume,
          },
          {
            label: t('submission:SUBMISSION_OPEN_GALLERY'),
            onPress: () => void removeDraft(kind, id).catch(() => {}),
            isWarning: true,
          },
        ]}
      />
    </>
  );
}
