/*
 * Lists the viewers of a stream in a sheet, with their number in the title. The body is one of
 * three: a spinner while loading, an invitation to share when nobody watches, or the scrolling
 * list. Sharing starts from inside the sheet, so its handler goes through the same hook that
 * handles closing, rather than being called directly.
 */
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useRunAfterClose } from '@/components/overlay/useRunAfterClose';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { useViewers } from '@/hooks/api/livestreamOnAir';
import { useTranslation } from '@/i18n';
import { colors, styling, textStyles } from '@/theme';

import { StreamSheet } from './StreamSheet';

interface ViewersProps {
  id: number;
  isVisible: boolean;
  onClose: CloseOverlay;
  onShare: () => void;
}

/** Who watches at the moment when it opens. */
export function Viewers({ id, isVisible, onClose, onShare }: ViewersProps) {
  // A viewer may come without a `user`, hence the optional reads: the name becomes 'Guest', which
  // also replaces an empty name. The test id of the picture tells whether there is one: user 7
  // without an avatar gives `viewer_image_default_7`.
  const { t } = useTranslation();
  // Visibility goes into the hook along with the id, as this component can be mounted while the
  // sheet is closed. `viewers` has to be an array even during loading, because the title reads its
  // length before the loading check.
  const { viewers, isLoading } = useViewers(id, isVisible);
  // The two belong together: `choose` accepts the action, and `onGone` must be handed to the sheet
  // so that the hook learns when it has gone.
  const { choose, onGone } = useRunAfterClose(onClose);
  // Each row has its own boundary, so one broken record doesn't take down the list. The row is
  // built in a function to make its reads happen inside that boundary; written as plain children,
  // they would run here and fail the whole sheet.
  return (
    <StreamSheet
      isCentred
      isVisible={isVisible}
      onClose={onClose}
      onGone={onGone}
      testID="ls_viewers_modal"
      title={`${t('livestream:LIVE_VIEWERS')} (${viewers.length})`}>
      {isLoading ? (
        <ActivityIndicator color={colors.red_1} size="large" style={styles.loader} />
      ) : viewers.length === 0 ? (
        <View style={styles.empty}>
          <Icon color={colors.gray_18} name="people-outline" set="material" size={72} />
          <Text style={styles.title} testID="ls_no_viewers_title">
            {t('livestream:LIVE_NO_VIEWERS')}
          </Text>
          <Button
            onPress={() => choose(onShare)}
            style={styles.share}
            testID="ls_viewers_modal_share_btn"
            title={t('livestream:LIVE_SHARE_WITH_FRIENDS')}
            titleStyle={styles.capitals}
            variant="outline"
          />
        </View>
      ) : (
        <ScrollView
          contentContainerStyle={styles.list}
          showsVerticalScrollIndicator={false}
          testID="viewers_list">
          {viewers.map((viewer) => (
            <ErrorBoundary key={viewer.id} record={viewer}>
              {() => (
                <View style={styles.row} testID={`viewer_${viewer.user?.id}`}>
                  <Avatar
                    source={viewer.user?.avatar}
                    testID={`viewer_image_${viewer.user?.avatar ? '' : 'default_'}${viewer.user?.id}`}
                  />
                  <Text style={styles.name} testID={`viewer_name_${viewer.user?.id}`}>
                    {viewer.user?.name || 'Guest'}
                  </Text>
                </View>
              )}
            </ErrorBoundary>
          ))}
        </ScrollView>
      )}
    </StreamSheet>
  );
}

const styles = StyleSheet.create({
  loader: { height: 160 },
  empty: { alignItems: 'center', gap: styling.gap, padding: styling.margin },
  title: { ...textStyles.title, color: colors.white, textAlign: 'center' },
  share: { alignSelf: 'stretch', marginTop: styling.gap },
  capitals: { textTransform: 'uppercase' },
  list: { padding: styling.margin },
  row: { flexDirection: 'row', alignItems: 'center', gap: styling.gap, paddingVertical: 6 },
  name: { ...textStyles.reading, flex: 1, color: colors.white },
});
