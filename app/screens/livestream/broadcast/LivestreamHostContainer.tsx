/*
 * Runs the host's side of a stream, from the camera preview to the end of the broadcast. One hook
 * supplies the engine and the current step, and the step picks the overlay drawn over the camera
 * picture. The chat, the audience sheet, the popup and the product and viewer sheets belong to
 * this component and not to an overlay, so their state outlives a change of step or a lost
 * connection. Closing goes through a confirmation, which either ends the broadcast or leaves the
 * preview.
 */
import { StatusBar, StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { useLivestreamShare } from '@/components/livestreams/useLivestreamShare';
import { ConfirmationPopup } from '@/components/overlay/ConfirmationPopup';
import { useLivestreamChat } from '@/hooks/api/livestreamChat';
import { discardLivestream, unsavedChanges } from '@/hooks/api/livestreamPlanning';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useNetInfo } from '@/hooks/useNetInfo';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { usePreventLeaving } from '@/hooks/usePreventLeaving';
import { useReplaceScreen } from '@/hooks/useReplaceScreen';
import { useSystemBack } from '@/hooks/useSystemBack';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { VideoSurface } from '@/platform/videoEngine';
import type { ScreenProps } from '@/routing/routes';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { openDraft } from '@/services/drafts';
import { colors, textStyles } from '@/theme';
import { formOfLivestream } from '@/utils/livestreamForm';
import { productsOf } from '@/utils/livestreamProducts';

import { useLivestreamAudience } from './fieldSheets';
import { HostLiveOverlay } from './HostLiveOverlay';
import { PreviewOverlay } from './PreviewOverlay';
import { Promotion } from './Promotion';
import { StreamNotice, StreamOffline } from './StreamNotice';
import { useHostLivestream } from './useHostLivestream';
import { Viewers } from './Viewers';

/** The host's screen, before and during the broadcast. */
export function LivestreamHostContainer({ route }: ScreenProps<'Livestream Host'>) {
  const { t } = useTranslation();
  const connection = useNetInfo();
  // Called outside the branches below, so going offline replaces the overlay but keeps this hook's
  // state; the connection is passed in for the hook to react to.
  const host = useHostLivestream(route.params, connection.isConnected);
  const { livestream, isMissing, engine, step, isHosting } = host;
  const { id, start_date } = livestream;
  const chat = useLivestreamChat(id); // keeps the typed text when the connection breaks
  const products = productsOf(livestream);

  // Here, so that it opens again if its change fails while the host starts, or is offline.
  const audienceSheet = useLivestreamAudience(id);
  // The close button, the system back action and an attempt to navigate away while hosting share
  // this one popup. What confirming does depends on `isHosting` at that moment.
  const ending = useVisibilityToggle();
  useSystemBack(ending.onToggleVisibility);
  // Without this, a link or notification that opens a tab would end the broadcast.
  usePreventLeaving(isHosting, () => ending.onToggleVisibility(true));
  useLeaveWhenMissing(isMissing, t('toast:LIVESTREAM_UNAVAILABLE'));
  const replace = useReplaceScreen();
  const planAgain = () => replace('Livestream Form Preview', { livestreamId: id });
  // Leaving waits for a draft to be written, so a second press could arrive in the meantime; that
  // is why the confirmation runs it through this hook.
  const leaving = useOneAtATime();
  const leavePreview = async () => {
    // A stream with a start date, or one that the route doesn't mark as new, returns to its
    // planning form. A new one without a date is turned back into a draft.
    if (start_date || !route.params.isNew) return planAgain();
    // The unsaved changes are spread last, so a field found in both takes its unsaved value.
    const form = formOfLivestream({ ...livestream, ...unsavedChanges(id) });
    try {
      // Awaited before the stream is discarded further down: if the draft can't be written, the
      // stream still exists and the host returns to its form.
      await openDraft('livestream').save(form);
    } catch {
      return planAgain(); // the device is too full for a draft
    }
    replace('Create Livestream', { data: form });
    discardLivestream(id); // the form creates a new one
  };

  const promotion = useVisibilityToggle();
  const viewers = useVisibilityToggle();
  const { onToggleShare, renderShareOverlay } = useLivestreamShare(livestream, 'invitation', {
    isDark: true,
    staysHere: true,
  });
  // Shared by the preview and the live overlay, so closing, products and sharing behave alike
  // before and during the broadcast.
  const controls = {
    livestream,
    products,
    networkQuality: host.quality,
    onClose: () => ending.onToggleVisibility(true),
    onPressProducts() {
      logAnalytics('vm_click_shopping_bag');
      promotion.onToggleVisibility(true);
    },
    onShare() {
      mixpanel.track('livestream_share_press', { id });
      logAnalytics('vm_livestream_share');
      onToggleShare();
    },
    isCameraEnabled: host.isCameraEnabled,
    onSwitchCamera: host.onSwitchCamera,
  };
  // The order of the branches matters. Being offline hides the controls of whatever step it is;
  // 'starting' and 'welcome' show a bare notice; a step that is none of these and not 'preview',
  // such as 'ending', falls through to the live overlay. The video surface and the popups stand
  // outside the branches and stay mounted.
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      {engine && <VideoSurface engine={engine} style={StyleSheet.absoluteFill} />}
      {!connection.isConnected ? (
        <StreamOffline {...connection} message="general:GENERAL_STREAM_OFFLINE" />
      ) : step === 'starting' || step === 'welcome' ? (
        <StreamNotice>
          <Text aria-live="polite" style={styles.notice} testID="ls_preparation_text">
            {t(step === 'starting' ? 'livestream:CHECKING_CONNECTION' : 'livestream:YOU_ARE_LIVE')}
          </Text>
        </StreamNotice>
      ) : step === 'preview' ? (
        <PreviewOverlay
          {...controls}
          audienceSheet={audienceSheet}
          startLivestream={host.startLivestream}
        />
      ) : (
        <HostLiveOverlay
          {...controls}
          chat={chat}
          isMicEnabled={host.isMicEnabled}
          onPressCamera={host.onPressCamera}
          onPressMic={host.onPressMic}
          onPressViewers={() => {
            logAnalytics('vm_livestream_viewers_click');
            viewers.onToggleVisibility(true);
          }}
          reactions={host.reactions}
        />
      )}
      <ConfirmationPopup
        confirmTitle={t('livestream:LIVE_END_NOW')}
        isLoading={step === 'starting' || step === 'ending'}
        isVisible={ending.isVisible}
        onClose={ending.onToggleVisibility}
        onConfirm={isHosting ? host.onEndLivestream : () => void leaving.run(leavePreview)}
        onRequestClose={ending.onToggleVisibility}
        title={t(isHosting ? 'livestream:LIVE_END' : 'livestream:PREVIEW_END')}
      />
      <Promotion {...promotion} stream={livestream} />
      <Viewers
        id={id}
        isVisible={viewers.isVisible}
        onClose={viewers.onToggleVisibility}
        onShare={() => {
          // Closed as sharing starts, so that the viewers sheet doesn't stay open along with the
          // share overlay.
          viewers.onToggleVisibility(false);
          onToggleShare();
        }}
      />
      {renderShareOverlay()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  notice: { ...textStyles.heading, color: colors.white, textAlign: 'center' },
});
