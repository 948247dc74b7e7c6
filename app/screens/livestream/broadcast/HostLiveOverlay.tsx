/*
 * Lays out what the host sees over the running video: a header, a footer with the chat, and a
 * column of switches for microphone and camera. It holds no broadcast state of its own. Each press
 * goes out through a callback, and the icons change only when the caller passes new props. Whether
 * the livestream is public decides both the badge in the header and the hint beside the switches.
 */
import { liveStreamType } from '@/config/constants';
import type { LivestreamChat } from '@/hooks/api/livestreamChat';
import { useFadeAnimation } from '@/hooks/useFadeAnimation';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { useAppSelector } from '@/store';
import { isPublic } from '@/utils/livestreamStatus';

import { LiveHeader } from './LiveHeader';
import { RoundSwitch, SwitchColumn } from './RoundSwitch';
import { StreamFooter } from './StreamFooter';
import { StreamOverlay } from './StreamOverlay';
import type { NetworkQuality } from './useHostEngine';

interface HostLiveOverlayProps {
  livestream: Livestream;
  chat: LivestreamChat;
  /**
   * Goes to the header, which shows it as a number, and to the footer as well.
   */
  reactions: number;
  networkQuality: NetworkQuality;
  isMicEnabled: boolean;
  /**
   * Also enables the button that switches between cameras, which is disabled while the video is
   * off.
   */
  isCameraEnabled: boolean;
  onClose: () => void;
  onPressProducts: () => void;
  onPressMic: () => void;
  onPressCamera: () => void;
  onSwitchCamera: () => void;
  /**
   * Makes the number of viewers in the header a button. Without such a callback LiveHeader
   * disables it.
   */
  onPressViewers: () => void;
  onShare: () => void;
}

/** The host's controls over the video during the broadcast. */
export function HostLiveOverlay({
  livestream,
  chat,
  reactions,
  networkQuality,
  isMicEnabled,
  isCameraEnabled,
  onClose,
  onPressProducts,
  onPressMic,
  onPressCamera,
  onSwitchCamera,
  onPressViewers,
  onShare,
}: HostLiveOverlayProps) {
  const { t } = useTranslation();
  const { title, highest_views } = livestream;
  // Anything not public is presented as practice: LiveHeader then shows a lock instead of an eye,
  // and no red badge.
  const isForAll = isPublic(livestream);
  // Name and picture come from the signed-in profile, not from the livestream, so this overlay
  // fits only the host's own stream.
  const { name, avatar } = useAppSelector(({ authentication }) => authentication.profileData);
  // One value drives the hint and the three labels, so they change together while the round
  // buttons keep their own look.
  const { fadeOpacity } = useFadeAnimation(true);
  return (
    <StreamOverlay
      footer={
        <StreamFooter
          chat={chat}
          livestream={livestream}
          onPressProducts={onPressProducts}
          onShare={onShare}
          reactions={reactions}
        />
      }
      header={
        <LiveHeader
          networkQuality={networkQuality}
          onClose={onClose}
          onPressViewers={onPressViewers}
          reactionCount={reactions}
          title={title}
          type={isForAll ? liveStreamType.live : liveStreamType.practice}
          userAvatar={avatar}
          userName={name}
          viewsCount={highest_views}
        />
      }>
      <SwitchColumn
        hint={t(isForAll ? 'livestream:LIVE_STARTED' : 'livestream:PRACTICE_STARTED')}
        hintOpacity={fadeOpacity}>
        <RoundSwitch
          icon={isMicEnabled ? 'mic' : 'mic-off'}
          label={t('livestream:MIC_TITLE')}
          labelOpacity={fadeOpacity}
          onPress={onPressMic}
          testID={isMicEnabled ? 'ls_mic_btn' : 'ls_mic_btn_disabled'}
        />
        <RoundSwitch
          disabled={!isCameraEnabled}
          icon="cameraswitch"
          label={t('livestream:CAMERA_TITLE')}
          labelOpacity={fadeOpacity}
          onPress={onSwitchCamera}
          testID={isCameraEnabled ? 'ls_switch_camera_btn' : 'ls_switch_camera_btn_disabled'}
        />
        <RoundSwitch
          icon={isCameraEnabled ? 'videocam' : 'videocam-off'}
          label={t('livestream:VIDEO_TITLE')}
          labelOpacity={fadeOpacity}
          onPress={onPressCamera}
          testID={isCameraEnabled ? 'ls_camera_btn' : 'ls_camera_btn_disabled'}
        />
      </SwitchColumn>
    </StreamOverlay>
  );
}
