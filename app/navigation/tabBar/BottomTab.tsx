/*
 * Draws the tab bar from the navigator's state and marks the tab whose route has the focus. The
 * tabs navigate by themselves, so no press handler passes through here. Besides the buttons, the
 * bar hosts the Experiences bubble, whose visibility comes from a hook, and reports the place of
 * the Create button to the store for the mini tour.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Avatar } from '@/components/controls/Avatar';
import { Tooltip } from '@/components/overlay/Tooltip';
import { useContentLanguage } from '@/hooks/useContentLanguage';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/store';
import { updateCookCoordinates } from '@/store/indicators';
import { colors } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

import { ExperienceTooltip } from './ExperienceTooltip';
import { Tab } from './Tab';
import { CookIcon, CreateIcon, ExperiencesIcon, HomeIcon, ProfileIcon, ShopIcon } from './tabIcons';
import { useExperiencesTooltip } from './useExperiencesTooltip';

interface BottomTabProps extends Pick<BottomTabBarProps, 'state'> {
  /** Tabs without the tab bar: the chat rooms. */
  hiddenRoutes: string[];
}

/** The bar at the bottom of the main screen. */
export function BottomTab({ state, hiddenRoutes }: BottomTabProps) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  // The shop exists only for English content, so the bar has six buttons then and five otherwise.
  const hasShop = useContentLanguage() === 'en';
  const avatar = useAppSelector(({ authentication }) => authentication.profileData.avatar);
  const tooltip = useExperiencesTooltip();
  const createButton = useCreateButton();

  const focused = state.routes[state.index];
  // Is undefined as long as the nested navigator has reported no state of its own. That is why the
  // tab's own name is compared with the hidden routes as well.
  const page = focused && getFocusedRouteNameFromRoute(focused);
  // Must stay below all hooks, or their number would change between renders when a chat room
  // opens. Hiding unmounts the buttons, and showing them again triggers a new measurement of the
  // Create button.
  if (hiddenRoutes.some((name) => name === focused?.name || name === page)) return null;
  // The height includes the bottom padding. Without an inset it is max(70, 60) = 70, an inset of
  // 10 still gives 70, and an inset of 34 gives 94, which leaves 60 for the content.
  return (
    <View
      role="tablist"
      style={[
        styles.bar,
        { height: Math.max(HEIGHT, insets.bottom + CONTENT_HEIGHT), paddingBottom: insets.bottom },
      ]}>
      <Tab
        analyticsKey="vm_button_home"
        isActive={focused?.name === 'home'}
        label={t('tab:TAB_HOME')}
        renderIcon={(color) => <HomeIcon color={color} />}
        route="Home Threads"
        testID="bottom_tab_home"
      />
      <Tab
        analyticsKey="vm_button_experiences"
        isActive={focused?.name === 'experiences'}
        label={t('tab:TAB_EXPERIENCES')}
        renderIcon={(color) => (
          <Tooltip
            bubbleStyle={styles.bubble}
            content={<ExperienceTooltip onClose={tooltip.onClose} />}
            isVisible={tooltip.isVisible}
            onClose={tooltip.onClose}>
            <ExperiencesIcon color={color} />
          </Tooltip>
        )}
        route="experiences"
        testID="bottom_tab_experiences"
      />
      <View collapsable={false} {...createButton} style={styles.create}>
        <Tab
          label={t('tab:TAB_CREATE')}
          renderIcon={() => <CreateIcon />}
          route="create"
          testID="bottom_tab_create"
        />
      </View>
      <Tab
        analyticsKey="vm_button_cook"
        isActive={focused?.name === 'cook'}
        label={t('tab:TAB_COOK')}
        renderIcon={(color) => <CookIcon color={color} />}
        route="cook"
        testID="bottom_tab_cook"
      />
      {hasShop && (
        <Tab
          analyticsKey="vm_button_shop"
          isActive={focused?.name === 'shop'}
          label={t('tab:TAB_SHOP')}
          renderIcon={(color) => <ShopIcon color={color} />}
          route="shop"
          testID="bottom_tab_shop"
        />
      )}
      <Tab
        analyticsKey="vm_button_profile"
        isActive={focused?.name === 'Profile'}
        label={t('tab:TAB_PROFILE')}
        renderIcon={(color) =>
          avatar ? (
            <View style={styles.avatar}>
              <Avatar size={25} source={avatar} />
            </View>
          ) : (
            <ProfileIcon color={color} />
          )
        }
        route="Profile"
        testID="bottom_tab_profile"
      />
    </View>
  );
}

/** Tells the mini tour where on the screen the Create button has its middle. */
function useCreateButton() {
  const dispatch = useAppDispatch();
  // The measured view is marked `collapsable={false}`, since Android may otherwise drop a plain
  // wrapper from the native tree, and there would be nothing to measure.
  const ref = useRef<View>(null);
  // Layout events give a position relative to the parent, but the tour needs one in the window,
  // hence the separate measurement. It runs again when the button's size changes, as when the shop
  // joins. On a window 390 wide, five tabs of 78 put the third at x = 156 and its middle at 195.
  // With six tabs of 65 the middle moves to 162.5.
  const onLayout = () =>
    ref.current?.measureInWindow((x, y, width, height) => {
      const isOnScreen = width > 0; // in a browser a covered bar has no size
      if (isOnScreen) dispatch(updateCookCoordinates({ x: x + width / 2, y: y + height / 2 }));
    });
  return { ref, onLayout };
}

/**
 * The least height of the bar, whatever the inset. It wins as long as the inset is no larger than
 * 10.
 */
const HEIGHT = 70;
const CONTENT_HEIGHT = 60; // where the phone has a bar of its own, whose height comes on top

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: colors.gray_12,
    backgroundColor: colors.white,
  },
  create: { flex: 1 },
  avatar: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  bubble: { width: windowWidth * 0.7, backgroundColor: colors.black },
});
