/*
 * Shows a settings row that opens a confirmation sheet, and dispatches the logout only from the
 * sheet's confirm button. The same useOneAtATime state that runs the logout also puts the row in
 * its loading state.
 */
import { ConfirmationSheet } from '@/components/overlay/ConfirmationSheet';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { showFailure } from '@/services/failures';
import { useAppDispatch } from '@/store';
import { handleLogout } from '@/store/signOut';

import { SettingsRow } from './SettingsRow';

/** Signs the user out, who is asked before. */
export function LogOut() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  const { isRunning, run } = useOneAtATime();
  // The thunk's awaited result tells whether it worked: a falsy one brings up the failure message.
  // The promise is dropped with void because the sheet's handler returns nothing.
  const logOut = () =>
    void run(async () => {
      if (!(await dispatch(handleLogout()))) showFailure();
    });
  return (
    <>
      <SettingsRow
        isLoading={isRunning}
        onPress={() => onToggleVisibility(true)}
        testID="logout_btn"
        title={t('settings:SETTINGS_LOGOUT')}
      />
      <ConfirmationSheet
        confirmTitle={t('settings:SETTINGS_LOGOUT')}
        display="modal"
        isVisible={isVisible}
        onClose={() => onToggleVisibility(false)}
        onConfirm={logOut}
        title={t('settings:SETTINGS_LOGOUT_CONFIRM')}
      />
    </>
  );
}
