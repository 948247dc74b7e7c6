/*
 * Opens four kinds of confirmation, each from its own button and with its own visibility, so that
 * one can't open or close another. The sheet and the modal are one component with a different
 * display, and confirming in them only shows a toast. The pop-up plays through a slow action with
 * a timer. The block pop-up is given a user and no onConfirm, so its action lies within that
 * component.
 */
import { useState } from 'react';

import { Button } from '@/components/controls/Button';
import { BlockConfirmPopup } from '@/components/overlay/BlockConfirmPopup';
import { ConfirmationPopup } from '@/components/overlay/ConfirmationPopup';
import { ConfirmationSheet } from '@/components/overlay/ConfirmationSheet';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { showToast } from '@/services/toast';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

export function Confirmations() {
  const { t } = useTranslation();
  const { text, person } = useSamples();
  const sheet = useVisibilityToggle();
  const modal = useVisibilityToggle();
  const popup = useVisibilityToggle();
  const block = useVisibilityToggle();
  const [isLoading, setLoading] = useState(false);
  // Doesn't close anything itself: the sheet and the modal have only their onClose for that.
  const confirm = () => showToast({ type: 'success', message: 'Confirmed' });
  return (
    <>
      <Example title="Closes with either answer">
        <Button onPress={() => sheet.onToggleVisibility()} title="Sheet" />
        <ConfirmationSheet
          confirmTitle={t('general:GENERAL_DELETE')}
          isVisible={sheet.isVisible}
          onClose={sheet.onToggleVisibility}
          onConfirm={confirm}
          title={t('recipe:RECIPE_DELETE')}
        />
        <Button onPress={() => modal.onToggleVisibility()} title="Modal" variant="outline" />
        <ConfirmationSheet
          desc={text}
          display="modal"
          isVisible={modal.isVisible}
          onClose={modal.onToggleVisibility}
          onConfirm={confirm}
          title={t('recipe:RECIPE_DELETE')}
        />
      </Example>
      <Example title="Stays open while it works">
        <Button onPress={() => popup.onToggleVisibility()} title="Pop-up" />
        <ConfirmationPopup
          isLoading={isLoading}
          isVisible={popup.isVisible}
          message={text}
          onClose={popup.onToggleVisibility}
          onConfirm={() => {
            // Set before the timer starts, so the pop-up shows at once that it is working. It
            // stays open because nothing here closes it until the 1500 ms are over.
            setLoading(true);
            setTimeout(() => {
              // Loading is reset along with closing, or the pop-up would still look busy when
              // opened the next time. Passing false asks for the closed state outright; a plain
              // toggle could open the pop-up again if it had been closed during the wait.
              setLoading(false);
              popup.onToggleVisibility(false);
            }, 1500);
          }}
          title={t('recipe:RECIPE_DELETE')}
        />
      </Example>
      <Example title="Blocks another user on the server">
        <Button onPress={() => block.onToggleVisibility()} title={person} variant="outline" />
        <BlockConfirmPopup
          blocked={false}
          id={2}
          isVisible={block.isVisible}
          name={person}
          onClose={block.onToggleVisibility}
        />
      </Example>
    </>
  );
}
