/*
 * Shows a photo in a message, with a spinner over it while it is pending, and opens it full screen
 * on a tap. A card that was pending when it mounted draws the local file for as long as it stays
 * mounted. Other cards load a transformed version of the url lazily. The full-screen view gets the
 * url as it is now, not the kept file.
 */
import { useState, type ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Touchable } from '@/components/controls/Touchable';
import { LazyImage } from '@/components/media/LazyImage';
import { FullscreenImage } from '@/components/overlay/FullscreenImage';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';
import { namedTransformation, namedTransformationOptions } from '@/utils/namedTransformation';

import { LONG_PRESS, mediaStyles } from './media';

interface ChatImageCardProps {
  url: string; // the uploaded picture, or a local file
  isPending: boolean;
  onLongPress: ComponentProps<typeof Touchable>['onLongPress'];
}

/** A photo in a message; a tap opens it on the whole screen. */
export function ChatImageCard({ url, isPending, onLongPress }: ChatImageCardProps) {
  const { t } = useTranslation();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  // Set at the first tap and not reset, so cards that were never opened don't mount a full-screen
  // view. Once mounted, the view stays and is closed through isVisible, which lets it close by
  // itself instead of being torn out.
  const [wasOpen, setWasOpen] = useState(false);
  // Keeps showing the local file after the upload, because loading the other one would flicker.
  const [file] = useState(isPending ? url : undefined);
  // The picture goes by file, but the spinner and the disabled state go by isPending. They
  // therefore end with the upload although the picture stays the same.
  return (
    <>
      <Touchable
        aria-label={t('general:GENERAL_FULL_SCREEN')}
        delayLongPress={LONG_PRESS}
        disabled={isPending}
        onLongPress={onLongPress}
        onPress={() => {
          // React batches both updates, so the full-screen view is mounted and made visible in one
          // render.
          setWasOpen(true);
          onToggleVisibility(true);
        }}
        style={mediaStyles.box}>
        {file ? (
          <Picture source={file} style={StyleSheet.absoluteFill} />
        ) : (
          <LazyImage
            image={namedTransformation(url, namedTransformationOptions.feedDisplayImage).uri}
            style={StyleSheet.absoluteFill}
          />
        )}
        {isPending && (
          <View style={mediaStyles.middle}>
            <View style={[mediaStyles.disc, mediaStyles.dark]}>
              <ActivityIndicator color={colors.white} size={26} />
            </View>
          </View>
        )}
      </Touchable>
      {wasOpen && (
        <FullscreenImage image={url} isVisible={isVisible} onClose={onToggleVisibility} />
      )}
    </>
  );
}
