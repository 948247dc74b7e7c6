/*
 * Arranges the preview controls around the camera's picture: a header with the stream's title and
 * figures, and a footer with the chat input above the start button. It keeps no state; presses go
 * to the callbacks from the parent, which also supplies the loading state and the network quality.
 * The chat input is disabled here, but still receives the handlers for products and sharing.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { liveStreamType } from '@/config/constants';
import { useTranslation } from '@/i18n';
import type { Livestream, ProductLink } from '@/models/records';
import { useAppSelector } from '@/store';
import { styling } from '@/theme';

import { LiveChatInput } from './LiveChatInput';
import { LiveHeader } from './LiveHeader';
import { StreamOverlay } from './StreamOverlay';
import type { NetworkQuality } from './useHostEngine';

interface PreviewOverlayProps {
  livestream: Livestream;
  /**
   * Shown on the start button; the chat input gets a fixed false.
   */
  isLoading: boolean;
  networkQuality: NetworkQuality;
  /**
   * Just their number is displayed, beside the chat input.
   */
  products: ProductLink[];
  onClose: () => void;
  startLivestream: () => void;
  onPressProducts: () => void;
  onShare: () => void;
  onSwitchCamera: () => void;
}

/** What the host sees over the camera's picture before going live. */
export function PreviewOverlay({
  livestream: { id, title, highest_views, reactions, user_id },
  isLoading,
  networkQuality,
  products,
  onClose,
  startLivestream,
  onPressProducts,
  onShare,
}: PreviewOverlayProps) {
  const { t } = useTranslation();
  // The host is the signed-in user, so name and picture come from the stored profile and not from
  // the livestream's record.
  const { name, avatar } = useAppSelector(({ authentication }) => authentication.profileData);
  return (
    <StreamOverlay
      footer={
        <>
          <LiveChatInput
            id={id}
            isDisabled
            isLoading={false}
            itemCount={products.length}
            onPressProducts={onPressProducts}
            onShare={onShare}
            userId={user_id}
          />
          <Button
            isLoading={isLoading}
            onPress={startLivestream}
            style={styles.start}
            testID="ls_start_btn"
            title={t('livestream:LIVE_NOW_BUTTON')}
          />
        </>
      }
      header={
        <LiveHeader
          networkQuality={networkQuality}
          onClose={onClose}
          reactionCount={reactions}
          title={title}
          type={liveStreamType.preview}
          userAvatar={avatar}
          userName={name}
          viewsCount={highest_views}
        />
      }>
      <View />
    </StreamOverlay>
  );
}

const styles = StyleSheet.create({ start: { marginHorizontal: styling.margin, marginBottom: 8 } });
