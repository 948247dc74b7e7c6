import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { routeKeys } from '@/routing/routeKeys';
import { colors, fonts, styling } from '@/theme';
import { uiTheme } from '@/theme/uiTheme';

interface HeaderComponentProps {
  title?: string | undefined;
  isUppercase?: boolean;
  centerComponent?: ReactNode; // in place of the title
  isBack?: boolean;
  onBack?: () => void;
  isLeft?: boolean; // draws renderLeftIcon in place of the chevron
  renderLeftIcon?: () => ReactNode;
  isSearch?: boolean;
  isRight?: boolean; // draws renderRightIcon in place of the search icon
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
              <Touchable
                aria-label={t('general:GENERAL_BACK')}
                hitSlop={12}
                onPress={onBack ?? goBack}>
                <Icon set="fontAwesome5" name="chevron-left" size={20} />
              </Touchable>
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
              <Touchable
                aria-label={t('search:SEARCH_VEMORA')}
                hitSlop={12}
                onPress={() => go(routeKeys.MAIN.SEARCH)}>
                <Icon set="ionicons" name="search" />
              </Touchable>
            )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: styling.globalSpacing,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: colors.gray_24,
    backgroundColor: uiTheme.header.container.backgroundColor,
  },
  side: { width: 40, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  center: { flex: 1 },
  title: { textAlign: 'center' },
  plain: { fontFamily: fonts.lato.semiBold, fontSize: 16, lineHeight: 20 },
});
