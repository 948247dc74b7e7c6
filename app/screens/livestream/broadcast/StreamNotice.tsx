/*
 * Covers a video with a dark layer that centres its content, and builds the offline message on top
 * of it. The layer fills its parent absolutely, so it takes no room in the layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { UnhappyState } from '@/components/states/UnhappyState';
import type { useNetInfo } from '@/hooks/useNetInfo';
import { useTranslation, type TextKey } from '@/i18n';
import { colors, hexAlpha } from '@/theme';
import { windowHeight } from '@/utils/windowSize';

/** A message over a dimmed video, instead of the controls. */
export const StreamNotice = ({ children }: { children: ReactNode }) => (
  <View style={styles.notice}>{children}</View>
);

/**
 * Takes its names from the result of `useNetInfo`, so a caller can spread that result and add just
 * the message.
 */
interface StreamOfflineProps extends Pick<ReturnType<typeof useNetInfo>, 'isLoading' | 'refresh'> {
  message: TextKey;
}

/**
 * The retry button calls `refresh` and ignores what it returns; progress shows through `isLoading`
 * instead.
 */
export function StreamOffline({ message, isLoading, refresh }: StreamOfflineProps) {
  const { t } = useTranslation();
  return (
    <StreamNotice>
      <View style={styles.offline}>
        <UnhappyState
          buttonText={t('general:GENERAL_OFFLINE_RETRY')}
          isDark
          isLoading={isLoading}
          message={t(message)}
          onButtonPress={() => void refresh()}
          showImage={false}
          text={t('general:GENERAL_OFFLINE')}
        />
      </View>
    </StreamNotice>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black + hexAlpha[75],
  },
  offline: { justifyContent: 'center', width: '100%', height: windowHeight * 0.6 },
});
