/*
 * Congratulates the user at the end of the mini tour and reports that it was shown. Its button
 * dispatches `finishMiniTour` and is the only way out given here, as neither a backdrop nor a back
 * handler is passed on.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { useTranslation } from '@/i18n';
import { logAnalytics } from '@/services/analytics';
import { useAppDispatch } from '@/store';
import { finishMiniTour } from '@/store/indicators';

import { StartupPopup } from './StartupPopup';

/** The mini tour's end: the user's first cooking story is on its way. */
export function WelldoneModal({ isVisible }: { isVisible: boolean }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Depends on visibility because the component is mounted long before its turn. Logging on mount
  // would count users who never got this far.
  useEffect(() => {
    if (isVisible) logAnalytics('vm_mini_tour_welldone');
  }, [isVisible]);
  return (
    <StartupPopup
      isVisible={isVisible}
      message={t('infobox:INFOBX_WELCOME_TEXT')}
      picture={require('@/assets/images/startup/tour_done.webp')}
      testID="welldone_popup"
      title={t('infobox:INFOBOX_WELLDONE')}
      width="75%">
      <Button
        onPress={() => dispatch(finishMiniTour())}
        style={styles.button}
        title={t('general:GENERAL_CONTINUE')}
      />
    </StartupPopup>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 20 } });
