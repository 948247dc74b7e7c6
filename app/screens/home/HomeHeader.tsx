/*
 * Draws the top bar of the home tab in one of two forms. The first page has a title and the
 * new-group button, and the other pages have a back button, a search bar and notifications. The
 * new-group button is also the target of an onboarding hint: `useNewGroupHint` decides whether the
 * hint shows, and gives the button a different action while it does.
 */
import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { BackIcon } from '@/components/header/BackIcon';
import { NotificationIcon } from '@/components/header/NotificationIcon';
import { Tooltip } from '@/components/overlay/Tooltip';
import { SearchBar } from '@/components/search/SearchBar';
import { TapHint } from '@/components/tour/TapHint';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { eventBus, HOME_PAGE_EVENTS } from '@/services/eventBus';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';

import { finishStep, isStepDue, useOnboardingDay } from './onboardingDays';

/** `page` is the name of the open page; undefined before the tab is first shown. */
export function HomeHeader({ page = 'Home Threads' }: { page?: string | undefined }) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  // Depends on the default of `page`, which makes the header start out in its first-page form.
  const isFirstPage = page === 'Home Threads';
  const { isHintShown, onNewGroup } = useNewGroupHint(isFirstPage);
  // The button is passed twice, in place and as the tooltip's spotlight, with one handler, so a
  // press on either does the same. `onClose` is empty because visibility is derived from
  // `isHintShown`: the hint goes when the button is pressed, or when the page is no longer in
  // view.
  return (
    <View style={[styles.header, { paddingTop: insets.top + 4 }]}>
      {isFirstPage ? (
        <>
          <Text role="heading" style={styles.title}>
            {t('home:HOME_TITLE')}
          </Text>
          <Tooltip
            backdropStyle={styles.backdrop}
            bubbleStyle={styles.bubble}
            content={<GroupsAwait />}
            isVisible={isHintShown}
            onClose={() => {}}
            side="left"
            spotlight={
              <View style={styles.spotlight}>
                <NewGroupButton onPress={onNewGroup} />
                <TapHint style={styles.finger} />
              </View>
            }
            staysOpen>
            <NewGroupButton onPress={onNewGroup} />
          </Tooltip>
        </>
      ) : (
        <>
          <BackIcon onPress={() => go('Home Threads')} size={20} />
          <SearchBar containerStyle={styles.search} />
          <NotificationIcon />
        </>
      )}
    </View>
  );
}

/**
 * Gives the page a moment to be seen before the hint covers it.
 */
const BEFORE_HINT = 1000; // ms

/** One onboarding step is a tooltip on the new-group button, which leads to groups to join. */
function useNewGroupHint(isFirstPage: boolean) {
  // The 2 here goes with the `DAY_3` texts and with `finishStep(3)` below.
  const isItsDay = useOnboardingDay() === 2;
  const isInView = useIsFocused() && isFirstPage;
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    // Asks again whenever the page comes back into view, since the step may have been finished
    // meanwhile.
    if (!isItsDay || !isInView) return;
    void isStepDue().then((due) => due && setTimeout(() => setDue(true), BEFORE_HINT));
  }, [isItsDay, isInView]);

  // `isDue` alone isn't enough, as the timer may fire after the user has left. If they leave after
  // 500 ms, it becomes true at 1000 ms, but the hint stays hidden until the page is in view again.
  const isHintShown = isItsDay && isDue && isInView;
  const onNewGroup = () => {
    // Without the hint, the press is just announced on the event bus, and a listener decides what
    // opens.
    if (!isHintShown) {
      eventBus.emit(HOME_PAGE_EVENTS.NEW_GROUP_PRESS);
      return;
    }
    // Hides the hint at once, without waiting for `finishStep`.
    setDue(false);
    void finishStep(3);
    go('Joinnable GC Rooms', { showTooltip: true });
  };
  return { isHintShown, onNewGroup };
}

/**
 * One component for both places, so that the spotlight copy matches the button beneath it in size
 * and icon.
 */
function NewGroupButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <IconButton
      icon={{ set: 'material', name: 'group-add' }}
      label={t('home:CREATE_MODAL_TITLE')}
      onPress={onPress}
      size={26}
      style={styles.newGroup}
      testID="new_group_btn"
    />
  );
}

/**
 * The tooltip's content. The gradient runs from left to right, as just x differs between `start`
 * and `end`.
 */
function GroupsAwait() {
  const { t } = useTranslation();
  return (
    <>
      <View style={styles.line}>
        <LinearGradient
          colors={['#BA6EDE', '#FF1100']}
          end={{ x: 1, y: 0 }}
          start={{ x: 0, y: 0 }}
          style={styles.badge}>
          <Text style={styles.badgeText}>{t('joinGroup:NEW_GROUP')}</Text>
        </LinearGradient>
        <Text style={styles.hintTitle}>{t('home:DAY_3_TITLE')}</Text>
      </View>
      <Text style={styles.hintText}>{t('home:DAY_3_TEXT')}</Text>
    </>
  );
}

/**
 * `backdrop` appends the alpha to the color as text, which relies on `black_3` being a hex color
 * without an alpha of its own.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 10,
    paddingLeft: styling.margin,
    paddingBottom: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_24,
    backgroundColor: colors.white,
  },
  title: textStyles.title,
  newGroup: { width: 46, height: 46 },
  search: { flex: 1 },
  backdrop: { backgroundColor: colors.black_3 + hexAlpha[40] },
  spotlight: { borderRadius: radii.card, backgroundColor: colors.white },
  finger: { top: 42, right: 12, width: 40, height: 50 },
  bubble: { width: 250, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: radii.round },
  badgeText: { ...textStyles.small, fontFamily: fonts.lato.bold, color: colors.white },
  hintTitle: {
    ...textStyles.text,
    flexShrink: 1,
    fontFamily: fonts.lato.bold,
    color: colors.white,
  },
  hintText: { ...textStyles.text, color: colors.white },
});
