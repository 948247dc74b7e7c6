/*
 * Shows the category buttons of the cook tab in a row that scrolls sideways. They come from
 * `HOME_ROUTES`, whose keys serve both as route names and as the values sent to analytics.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { push } from '@/routing/navigate';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { fonts, styling, textStyles } from '@/theme';

import { HOME_ROUTES } from './homeRoutes';

/**
 * Used for the icon's size and for the padding of the row, which must agree.
 */
const ICON = 53;
const LONGEST_WORD = 74; // points, or small phones would break it

/**
 * The buttons of the categories. Part of the next one is always visible, to show that they scroll.
 */
export function TopTab() {
  const { t } = useTranslation();
  // A tab takes 19% of the window, so a little over five fit across. At 430 points that gives
  // 81.7; at 360 it would be 68.4, so the minimum of 74 applies.
  const width = Math.max(LONGEST_WORD, useWindowDimensions().width * 0.19);
  const open = (route: (typeof HOME_ROUTES)[number]['key']) => {
    logAnalytics('vm_top_button_cook', { menu: route });
    mixpanel.track('category_press', { menu: route });
    push(route);
  };
  // Icons are centred in wider tabs, so the padding gives back the free space beside the first one
  // to line the icon itself up with the page margin. A tab of 74 leaves (74 - 53) / 2 = 10.5
  // points on each side.
  return (
    <ScrollView
      contentContainerStyle={{ paddingHorizontal: styling.margin - (width - ICON) / 2 }}
      horizontal
      onScrollBeginDrag={() => logAnalytics('vm_top_scroll_cook')}
      showsHorizontalScrollIndicator={false}>
      {HOME_ROUTES.map(({ key, name, icon }) => (
        <Touchable key={key} onPress={() => open(key)} style={[styles.tab, { width }]}>
          <Image source={icon} style={styles.icon} />
          <Text numberOfLines={2} style={styles.name}>
            {t(name)}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * `minHeight` reserves two lines for each name, so tabs with short and long names have the same
 * height.
 */
const styles = StyleSheet.create({
  tab: { alignItems: 'center', gap: 4 },
  icon: { width: ICON, height: ICON },
  name: {
    ...textStyles.small,
    fontFamily: fonts.lato.bold,
    minHeight: 2 * textStyles.small.lineHeight,
    textAlign: 'center',
  },
});
