/*
 * Lets the host check and change a stream before starting it, over the camera picture. The stream
 * and the camera actions come from the parent, while the sheets for title and schedule, the
 * question about an early start and the guided tour are run here. Changes go through the sheets'
 * save functions, and the overlay shows the values of the `livestream` prop. The tour works by
 * refs: views in the layout register under a step number, and the collected views are handed to
 * the tour.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { ConfirmationPopup } from '@/components/overlay/ConfirmationPopup';
import { liveStreamType } from '@/config/constants';
import { useFadeAnimation } from '@/hooks/useFadeAnimation';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { Livestream, ProductLink } from '@/models/records';
import { useAppSelector } from '@/store';
import { styling } from '@/theme';
import { writeStart } from '@/utils/livestreamStart';
import { isPublic, LivestreamAudienceType } from '@/utils/livestreamStatus';

import { TimeSelector } from '../TimeSelector';
import { useLivestreamDate } from '../useLivestreamDate';
import { Chats } from './Chats';
import { EditTitle } from './EditTitle';
import {
  type useLivestreamAudience,
  useLivestreamEditTitle,
  useLivestreamSchedule,
} from './fieldSheets';
import { HostTour, useTourStops } from './HostTour';
import { LiveChatInput } from './LiveChatInput';
import { LiveHeader } from './LiveHeader';
import { ProductList } from './ProductList';
import { RoundSwitch, SwitchColumn } from './RoundSwitch';
import { StreamOverlay } from './StreamOverlay';
import { ToggleAudience } from './ToggleAudience';
import type { NetworkQuality } from './useHostEngine';
import { useTour } from './useTour';

interface PreviewOverlayProps {
  livestream: Livestream;
  networkQuality: NetworkQuality;
  products: ProductLink[];
  /**
   * When false, the button for switching cameras is disabled.
   */
  isCameraEnabled: boolean;
  /**
   * Made by the parent, because its state must outlive this overlay, which is unmounted while the
   * stream starts or the device is offline. The sheets for title and schedule are made here and
   * lose their state with it.
   */
  audienceSheet: ReturnType<typeof useLivestreamAudience>;
  /**
   * The host screen answers this with its confirmation popup, so the overlay stays until the host
   * agrees to leave.
   */
  onClose: () => void;
  startLivestream: () => void;
  onPressProducts: () => void;
  onShare: () => void;
  onSwitchCamera: () => void;
}

/** The host's controls over the camera picture before going live. */
export function PreviewOverlay({
  livestream,
  networkQuality,
  products,
  isCameraEnabled,
  audienceSheet,
  onClose,
  startLivestream,
  onPressProducts,
  onShare,
  onSwitchCamera,
}: PreviewOverlayProps) {
  const { t } = useTranslation();
  const { id, title, start_date, highest_views, reactions, user_id } = livestream;
  // Picks the icon of the audience switch, and is also the key that looks up the current type for
  // the audience sheet.
  const audience = isPublic(livestream) ? 'public' : 'private';
  // The defaults stand in for fields that are undefined; a null would pass through.
  const { name = '', avatar = null } = useAppSelector(
    ({ authentication }) => authentication.profileData
  );
  // One opacity drives the hint and the labels of the three switches, so they fade together.
  const { fadeOpacity } = useFadeAnimation(true);
  const { parsedDate, remainingTime } = useLivestreamDate(start_date);
  const titleSheet = useLivestreamEditTitle(id);
  const schedule = useLivestreamSchedule(id);
  // Used for a stream with a start date: pressing the start button then asks first, and confirming
  // starts it. Without a date the button starts the stream at once.
  const earlyStart = useVisibilityToggle();
  // The count matters because the view for step 3, the product list, isn't rendered when there are
  // no products.
  const tour = useTour(products.length);
  // `stopAt(n)` gives the ref for step n. The plain wrappers carry `collapsable={false}`, since
  // Android may otherwise flatten a view that only does layout, and the ref would have no native
  // view to measure. A step number here must agree with the one used for the tour, as with step 3
  // below.
  const { views, stopAt } = useTourStops();

  // A sample message in the host's own name, so that the chat area has something to show, and step
  // 2 something to point at, before anyone has written. It is just rendered here, not sent.
  const demo = {
    id: 0,
    user_id,
    live_streaming_id: id,
    message: t('livestream:DEMO_CHAT'),
    user: { id: user_id, name, avatar },
    highlight: false,
  };
  // During the tour the product list can't be scrolled, which keeps its cards in place, and at
  // step 3, where the list itself is the stop, the cards are disabled too. The popups and sheets
  // come after the stream overlay, outside its layout, and each has its own visibility state.
  return (
    <>
      <StreamOverlay
        footer={
          <>
            <View collapsable={false} ref={stopAt(2)}>
              <Chats data={[demo]} />
            </View>
            {products.length > 0 && (
              <View collapsable={false} ref={stopAt(3)}>
                <ProductList
                  data={products}
                  disabled={tour.isTourVisible && tour.tourStep === 3}
                  isTourVisible={tour.isTourVisible}
                  livestreamId={id}
                />
              </View>
            )}
            <LiveChatInput
              id={id}
              isDisabled
              isLoading={false}
              itemCount={products.length}
              onPressProducts={onPressProducts}
              onShare={onShare}
              userId={user_id}
            />
            <View collapsable={false} ref={stopAt(5)} style={styles.start}>
              <Button
                icon={{ set: 'material', name: 'sensors' }}
                onPress={() =>
                  start_date ? earlyStart.onToggleVisibility(true) : startLivestream()
                }
                testID="ls_start_btn"
                title={t('livestream:LIVE_NOW_BUTTON')}
              />
            </View>
          </>
        }
        header={
          <LiveHeader
            badgeRef={stopAt(1)}
            networkQuality={networkQuality}
            onClose={onClose}
            reactionCount={reactions}
            remainingTime={remainingTime}
            showScheduleModal={schedule.onToggle}
            startTime={parsedDate}
            title={title}
            type={liveStreamType.preview}
            userAvatar={avatar}
            userName={name}
            viewsCount={highest_views}
          />
        }>
        <View collapsable={false} ref={stopAt(4)} style={styles.middle}>
          <SwitchColumn hint={t('livestream:PRACTICE_STARTED')} hintOpacity={fadeOpacity}>
            <RoundSwitch
              icon="edit"
              label={t('livestream:EDIT_TITLE_ICON')}
              labelOpacity={fadeOpacity}
              onPress={titleSheet.onToggle}
              testID="ls_edit_title_btn"
            />
            <RoundSwitch
              buttonRef={stopAt(6)}
              icon={audience === 'public' ? 'public' : 'lock'}
              label={t('livestream:AUDIENCE')}
              labelOpacity={fadeOpacity}
              onPress={audienceSheet.onToggle}
              testID="ls_audience_btn"
            />
            <RoundSwitch
              disabled={!isCameraEnabled}
              icon="cameraswitch"
              label={t('livestream:CAMERA_TITLE')}
              labelOpacity={fadeOpacity}
              onPress={onSwitchCamera}
              testID="ls_switch_camera_btn"
            />
          </SwitchColumn>
        </View>
      </StreamOverlay>
      {tour.isTourVisible && <HostTour tour={tour} views={views} />}
      <ConfirmationPopup
        confirmTitle={t('general:GENERAL_OK')}
        isVisible={earlyStart.isVisible}
        message={t('livestream:EARLY_START_TEXT')}
        onClose={earlyStart.onToggleVisibility}
        onConfirm={startLivestream}
        title={t('livestream:EARLY_START_TITLE')}
      />
      <EditTitle
        isLoading={titleSheet.isLoading}
        isVisible={titleSheet.isVisible}
        onClose={titleSheet.onToggle}
        onSave={(text) => void titleSheet.onSave(text)}
        title={title}
      />
      <ToggleAudience
        isLoading={audienceSheet.isLoading}
        isScheduled={Boolean(start_date)}
        isVisible={audienceSheet.isVisible}
        onClose={audienceSheet.onToggle}
        onSave={async (type) => {
          // Awaited, unlike the saving of title and schedule, because the result decides whether
          // the sheet has to open again.
          const isSaved = await audienceSheet.onSave(type);
          if (!isSaved) audienceSheet.onToggle(true); // or the host might go live in public
        }}
        type={LivestreamAudienceType[audience]}
      />
      <TimeSelector
        isDark
        isVisible={schedule.isVisible}
        onChange={(start) => void schedule.onSave(writeStart(start))}
        onClose={() => schedule.onToggle(false)}
        value={undefined}
      />
    </>
  );
}

const styles = StyleSheet.create({
  start: { marginHorizontal: styling.margin, marginBottom: 8 },
  middle: { flex: 1 },
});
