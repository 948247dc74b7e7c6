/*
 * Lays out a bar with a round share button and two text buttons whose titles, actions and loading
 * states come from the caller. It keeps no state, so the caller alone decides what the two steps
 * do.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { IconButton } from '@/components/controls/IconButton';
import { useTranslation } from '@/i18n';
import { colors, footerBar, styling } from '@/theme';

/**
 * Leaves out style and variant, which the footer sets itself after spreading the step.
 */
type Step = Pick<ComponentProps<typeof Button>, 'title' | 'onPress' | 'isLoading'>;

interface PlannedFooterProps {
  shareIcon: 'send' | 'share';
  onShare: () => void;
  other: Step;
  next: Step;
}

/** Below a planned stream: inviting people to it, and the ways on. */
export function PlannedFooter({ shareIcon, onShare, other, next }: PlannedFooterProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.footer}>
      <IconButton
        color={colors.red_4}
        disc={colors.white_4}
        icon={{ set: 'material', name: shareIcon }}
        label={t('general:GENERAL_SHARE')}
        onPress={onShare}
        size={20}
        style={styles.share}
      />
      <Button {...other} style={styles.other} variant="outline" />
      <Button {...next} style={styles.next} />
    </View>
  );
}

/**
 * The share and other buttons keep their natural width, and next takes the rest of the row, so a
 * long title on other makes next narrower.
 */
const styles = StyleSheet.create({
  footer: {
    ...footerBar,
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: styling.margin,
    paddingVertical: 12,
  },
  share: { alignSelf: 'center' },
  other: { paddingHorizontal: 14 },
  next: { flex: 1, paddingHorizontal: 8 },
});
