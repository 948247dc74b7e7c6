/*
 * Lays out a row of three parts: a left slot, a centre that takes the remaining width, and a right
 * slot. Each side slot holds the caller's own node, a built-in button or nothing, depending on its
 * flags. The centre shows the caller's node or else the title. Apart from onBack, the built-in
 * buttons act by themselves: one goes back, the other opens the search screen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { colors, fonts, styling } from '@/theme';
import { uiTheme } from '@/theme/uiTheme';

interface HeaderComponentProps {
  title?: string | undefined;
  /**
   * Picks the header title style of uiTheme instead of the plain one; the string itself is passed
   * on unchanged.
   */
  isUppercase?: boolean;
  /**
   * Only null and undefined fall back to the title; false would leave the centre empty.
   */
  centerComponent?: ReactNode; // in place of the title
  /**
   * Has no effect while isLeft is true, even if renderLeftIcon is missing; the slot is then empty.
   */
  isBack?: boolean;
  /**
   * Runs instead of going back, not in addition to it.
   */
  onBack?: () => void;
  isLeft?: boolean; // renders renderLeftIcon instead of the chevron
  renderLeftIcon?: () => ReactNode;
  /**
   * Has no effect while isRight is true, in the same way as isBack on the left.
   */
  isSearch?: boolean;
  isRight?: boolean; // renders renderRightIcon instead of the search icon
  renderRightIcon?: () => ReactNode;
}

/** The bar at the top of a screen: a control at each side, the title centred between them. */
export function HeaderComponent({
  title,
  isUppercase = false,
  centerComponent,
  isBack = false,
  onBack,
  isLeft = false,
  renderLeftIcon,
  isSearch = false,
  isRight = false,
  renderRightIcon,
}: HeaderComponentProps) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        {isLeft
          ? renderLeftIcon?.()
          : isBack && (
              <IconButton
                edge="left"
                icon={{ set: 'material', name: 'arrow-back-ios-new' }}
                label={t('general:GENERAL_BACK')}
                onPress={onBack ?? goBack}
                size={20}
              />
            )}
      </View>
      <View style={styles.center}>
        {centerComponent ?? (
          <Text
            numberOfLines={1}
            role="heading"
            style={
              isUppercase ? [styles.title, uiTheme.header.title] : [styles.title, styles.plain]
            }>
            {title}
          </Text>
        )}
      </View>
      <View style={[styles.side, styles.right]}>
        {isRight
          ? renderRightIcon?.()
          : isSearch && (
              <IconButton
                edge="right"
                icon={{ set: 'material', name: 'search' }}
                label={t('search:SEARCH_VEMORA')}
                onPress={() => go('Search')}
              />
            )}
      </View>
    </View>
  );
}

/**
 * Both sides keep the same minimum width even when empty, which is what centres the title. A
 * control wider than styling.touch on one side pushes the title off centre by half of the
 * difference.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: styling.header,
    paddingHorizontal: styling.margin,
    paddingVertical: 2,
    borderBottomWidth: 0.5,
    borderBottomColor: colors.gray_24,
    backgroundColor: uiTheme.header.container.backgroundColor,
  },
  side: { minWidth: styling.touch, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  center: { flex: 1 },
  title: { textAlign: 'center' },
  plain: { fontFamily: fonts.lato.semiBold, fontSize: 16, lineHeight: 20 },
});
