/*
 * Shows a full-screen page with the offered version's picture, title and changes, and a single
 * button that leads to the store. The offer comes in as `data`, and empty texts or a missing
 * picture fall back to defaults. Showing the page and pressing the button are both reported to
 * analytics with the installed and the latest version.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { FocusOverlay } from '@/components/overlay/FocusOverlay';
import { defaultUpdatePicture, storeUrl } from '@/config/addresses';
import { version } from '@/config/version';
import type { UpdateOffer } from '@/hooks/api/updateOffer';
import { openUrl } from '@/platform/openUrl';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { showFailure } from '@/services/failures';
import { colors, textStyles } from '@/theme';

interface UpdateAppModalProps {
  isVisible: boolean;
  /**
   * Is read even while the page is hidden, so an empty offer too needs a description that can be
   * mapped.
   */
  data: UpdateOffer;
}

/**
 * Stands in for an empty title as well as a missing one, because `||` is used below and not `??`.
 */
const DEFAULT_TITLE =
  'We’ve a brand new app that runs faster, with better content and lots of more videos 👌';

/** Covers the app until the user has updated it. */
export function UpdateAppModal({ isVisible, data }: UpdateAppModalProps) {
  const insets = useSafeAreaInsets();
  const { updateNewVersion } = data;

  useEffect(() => {
    // Starts Mixpanel's clock for this event. The next `track` of the same name adds the time
    // passed as its duration, so the two names must stay equal.
    if (isVisible) mixpanel.timeEvent('update_app_page');
    return () =>
      mixpanel.track('update_app_page', {
        installedVersion: version,
        latestVersion: updateNewVersion,
      });
  }, [isVisible, updateNewVersion]);

  const update = () => {
    // The latest version is a list of parts, so [2, 10, 0] is joined to "2.10.0" for the one
    // service, while Mixpanel gets the list itself.
    const versions = { installedVersion: version, latestVersion: updateNewVersion };
    // Product analytics takes no lists.
    logAnalytics('vm_update_pressed', { ...versions, latestVersion: updateNewVersion.join('.') });
    mixpanel.track('update_app_press', versions);
    // Nothing is closed here: the page stays up when the user comes back from the store, and after
    // a failure the button can be pressed again.
    openUrl(storeUrl).catch(() => showFailure());
  };

  // No close handler is passed to the overlay, which is what makes the page a lasting one.
  // Descriptions serve as keys, so the lines of one offer must differ from each other.
  return (
    <FocusOverlay fullScreen showOverlay={isVisible} testID="update_popup">
      <Picture
        placeholder={null}
        source={data.updateModalPicture || defaultUpdatePicture}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.sheet, { paddingBottom: insets.bottom + 20 }]}>
        <ScrollView alwaysBounceVertical={false} style={styles.words}>
          <Text role="heading" style={styles.title}>
            {data.updateModalTitle || DEFAULT_TITLE}
          </Text>
          {data.updateModalDescription.map((line) => (
            <Text key={line} style={styles.line}>
              {` • ${line}`}
            </Text>
          ))}
        </ScrollView>
        <Button
          onPress={update}
          style={styles.button}
          title={data.updateModalUpdateButtonLabel || 'Update Now'}
        />
      </View>
    </FocusOverlay>
  );
}

/**
 * The automatic top margin pushes the sheet to the bottom. With `flexGrow: 0` the words take only
 * the height they need, and a long list scrolls within the 70% so that the button stays visible.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: '70%',
    marginTop: 'auto',
    paddingTop: 24,
    paddingHorizontal: 20,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.white,
  },
  words: { flexGrow: 0 },
  title: { ...textStyles.heading, marginBottom: 8 },
  line: { ...textStyles.reading, marginTop: 4, color: colors.gray_2 },
  button: { minHeight: 52, marginTop: 16 },
});
