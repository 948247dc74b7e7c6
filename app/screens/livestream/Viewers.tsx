/*
 * Lists the viewers of a livestream in a dark bottom sheet, with their number in the title. The
 * parent holds the visibility, which is also handed to useViewers together with the livestream's
 * id.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Text } from '@/components/controls/Text';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useViewers } from '@/hooks/api/livestreamOnAir';
import { useTranslation } from '@/i18n';
import { colors, styling, textStyles } from '@/theme';

import { SheetHeader } from './SheetHeader';

interface ViewersProps {
  id: number;
  isVisible: boolean;
  /**
   * Also takes the wanted visibility: the header's close button passes false.
   */
  onClose: CloseOverlay;
  onShare: () => void;
}

/** Who watches at the moment when it opens. */
export function Viewers({ id, isVisible, onClose }: ViewersProps) {
  const { t } = useTranslation();
  // The title counts these same entries, so number and rows agree. An entry may lack a user or a
  // name; it is then listed as 'Guest' and keyed by its own id.
  const { viewers } = useViewers(id, isVisible);
  return (
    <BottomSheet
      isDark
      isVisible={isVisible}
      onClose={onClose}
      onRequestClose={onClose}
      testID="ls_viewers_modal">
      <SheetHeader
        onClose={() => onClose(false)}
        testName="ls_viewers_modal"
        title={`${t('livestream:LIVE_VIEWERS')} (${viewers.length})`}
      />
      <ScrollView contentContainerStyle={styles.list} testID="viewers_list">
        {viewers.map(({ id: key, user }) => (
          <View key={key} style={styles.row}>
            <Avatar source={user?.avatar} />
            <Text style={styles.name}>{user?.name || 'Guest'}</Text>
          </View>
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * The name takes the width left beside the avatar, so long ones wrap within the row.
 */
const styles = StyleSheet.create({
  list: { padding: styling.margin },
  row: { flexDirection: 'row', alignItems: 'center', gap: styling.gap, paddingVertical: 6 },
  name: { ...textStyles.reading, flex: 1, color: colors.white },
});
