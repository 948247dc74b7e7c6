/*
 * Lays out a full page of recipes: a header with a back button, title and share button, and a
 * vertical grid below. Its callers supply the list and the link, and nearly all other props go
 * straight to `VerticalScrollList`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { ShareButton } from '@/components/header/ShareButton';
import { VerticalScrollList } from '@/components/tiles/VerticalScrollList';
import { useSystemShare } from '@/hooks/useSystemShare';
import { useTranslation } from '@/i18n';
import type { ShareLinkParams } from '@/routing/shareLinks';
import { colors } from '@/theme';

/**
 * `empty` is left out because the page sets that text itself, after the spread of the other props.
 * Whatever else the grid accepts can be passed by a caller, for example `onScroll` or
 * `ListHeaderComponent`.
 */
interface RecipeGridPageProps extends Omit<ComponentProps<typeof VerticalScrollList>, 'empty'> {
  title: string;
  link: ShareLinkParams;
  /**
   * Without one, the link is shared with an undefined message.
   */
  message?: string;
  onShare?: () => void; // before the sheet opens
}

/** All recipes of something, under its name and with a link to share. */
export function RecipeGridPage({ title, link, message, onShare, ...grid }: RecipeGridPageProps) {
  const { t } = useTranslation();
  const share = useSystemShare(link, message);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent
        isBack
        isRight
        renderRightIcon={() => (
          <ShareButton
            isLoading={share.isPreparing}
            onPress={() => {
              // Optional, and called first, so a caller's event is logged even if sharing then
              // fails or is cancelled.
              onShare?.();
              share.onShare();
            }}
          />
        )}
        title={title}
      />
      <VerticalScrollList {...grid} empty={{ text: t('profile:PROFILE_NO_RECIPES') }} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
