/*
 * Shows a grocer's web page in a full-screen overlay, framed by a header and a footer with history
 * arrows and a recipe switch. `ShoppableWebview` decides whether the overlay is open and which
 * cart it starts with; `CartPage` then keeps the current recipe itself, so switching carts doesn't
 * go through the parent. The web page reports its history upwards and is steered through a ref.
 * For one grocer a dismissible note lies over the page, and storage remembers the dismissal.
 */
import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { CloseButton } from '@/components/controls/CloseButton';
import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { FocusOverlay } from '@/components/overlay/FocusOverlay';
import { UnloadedState } from '@/components/states/UnloadedState';
import { shopUrl } from '@/config/addresses';
import { EnvConfig } from '@/config/env';
import { IMAGES } from '@/config/images';
import { HAS_SEEN_WEBVIEW_GUIDE } from '@/config/storageKeys';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { MyListEntry } from '@/models/records';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';
import { colors, fonts, footerBar, radii, styling, textStyles } from '@/theme';
import { inappOpenUrl } from '@/utils/inappOpenUrl';
import { getAsyncStorage, setAsyncStorage } from '@/utils/storage';

import type { ShoppableRecipe } from './sections';
import { SwitchRecipeOverlay } from './SwitchRecipeOverlay';

interface ShoppableWebviewProps {
  cart: ShoppableRecipe | undefined; // undefined closes the page
  entries: MyListEntry[]; // the recipes whose carts can be opened instead
  onClose: () => void;
  onBrowseShop: () => void;
}

/** The grocer's own page over the whole screen, with a recipe's ingredients in the cart. */
export function ShoppableWebview({ cart, onClose, ...props }: ShoppableWebviewProps) {
  // Say cart 7 is open and `cart` turns undefined: `last` is still 7, so the overlay slides away
  // with its content and not blank. When cart 9 follows, `last` becomes 9.
  const [last, setLast] = useState(cart); // stays visible during the closing animation
  // Setting state while rendering makes React start this component over before it renders the
  // children, so the old cart isn't drawn first. The comparison ends the loop: in the second pass
  // `cart` equals `last`.
  if (cart && cart !== last) setLast(cart);
  // The key ties `CartPage` to the recipe's id. Another id mounts a new page with fresh state,
  // which is needed because `first` is read on mounting only.
  return (
    <FocusOverlay
      animationType="slide"
      fullScreen
      onClose={onClose}
      onRequestClose={onClose}
      showOverlay={cart !== undefined}>
      {last && <CartPage {...props} first={last} key={last.id} onClose={onClose} />}
    </FocusOverlay>
  );
}

interface CartPageProps extends Omit<ShoppableWebviewProps, 'cart'> {
  first: ShoppableRecipe;
}

function CartPage({ first, entries, onClose, onBrowseShop }: CartPageProps) {
  const { t } = useTranslation();
  // `first` is just the starting value. The address and the vendor come from the same state, so
  // the logo, the page and the household note change together on a switch.
  const [{ grocery_url, vendor }, setRecipe] = useState(first);
  // Null until the web page has mounted, hence the optional calls on it below.
  const page = useRef<WebPageHandle>(null);
  // Both arrows start pale, as a page that has just opened has no history, and take their colour
  // from what `WebPage` reports.
  const [{ canGoBack, canGoForward }, setHistory] = useState({
    canGoBack: false,
    canGoForward: false,
  });
  const { isVisible: isSwitching, onToggleVisibility: onToggleSwitch } = useVisibilityToggle();
  // Whitespace around the stored address is trimmed before the page loads it. The close button and
  // the web page's `onLeave` end in the same `onClose`. The note is a sibling of the web page
  // inside `body`, so it lies on top of it and leaves the header and the footer free.
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <View style={styles.header}>
        <CloseButton edge="left" onPress={onClose} size={30} />
        <View style={styles.title}>
          <Text style={styles.text}>Your cart with</Text>
          <Image
            accessibilityLabel={vendor.name}
            contentFit="contain"
            source={shopUrl + vendor.logo}
            style={styles.logo}
          />
        </View>
        <Button
          onPress={() => inappOpenUrl(EnvConfig.FAQ_PAGE_URL)}
          title="FAQ"
          titleStyle={styles.faq}
          variant="link"
        />
      </View>
      <View style={styles.body}>
        <WebPage
          failure={<UnloadedState onRetry={() => page.current?.reload()} />}
          onHistoryChange={setHistory}
          onLeave={onClose}
          ref={page}
          url={grocery_url.trim()}
        />
        {vendor.id === HOUSEHOLD_GROCER && <ShopHousehold />}
      </View>
      <View style={styles.footer}>
        <IconButton
          color={canGoBack ? colors.black : colors.white_6}
          edge="left"
          icon={{ set: 'material', name: 'arrow-back-ios-new' }}
          label={t('general:GENERAL_BACK')}
          onPress={() => page.current?.goBack()}
          size={30}
        />
        <IconButton
          color={canGoForward ? colors.black : colors.white_6}
          icon={{ set: 'material', name: 'arrow-forward-ios' }}
          label="Forward"
          onPress={() => page.current?.goForward()}
          size={30}
        />
        <Touchable onPress={() => onToggleSwitch(true)} style={styles.switch}>
          <Image contentFit="contain" source={IMAGES.ICONS.MY_LIST} style={styles.icon} />
          <Text style={styles.switchText}>Switch Recipe</Text>
        </Touchable>
      </View>
      <SwitchRecipeOverlay
        entries={entries}
        isVisible={isSwitching}
        onBrowseShop={onBrowseShop}
        onClose={() => onToggleSwitch(false)}
        onSwitchRecipe={(recipe) => {
          // This changes the address of the mounted page and does not mount a new `CartPage`, as
          // its key still comes from the first recipe. React batches both updates, so the sheet
          // starts closing in the same render.
          setRecipe(recipe);
          onToggleSwitch(false);
        }}
      />
    </SafeAreaView>
  );
}

const HOUSEHOLD_GROCER = 1;

/** Recommends the grocer's household products, until the user dismisses it. */
function ShopHousehold() {
  // Hidden until storage has answered; starting with true would flash the note at users who have
  // already dismissed it.
  const [isShown, setShown] = useState(false);
  // Storage is read on each mounting, which includes switching to another grocer's cart and back.
  // A missing value shows the note, and a failed read leaves it hidden.
  useEffect(() => {
    getAsyncStorage(HAS_SEEN_WEBVIEW_GUIDE).then(
      (seen) => setShown(!seen),
      () => {}
    );
  }, []);
  // The note goes at once, without waiting for storage. If the write fails, it merely comes back
  // the next time this mounts.
  const onPress = () => {
    setShown(false);
    setAsyncStorage(HAS_SEEN_WEBVIEW_GUIDE, 'true').catch(() => {});
  };
  if (!isShown) return null;
  return (
    <Touchable onPress={onPress} style={styles.guide}>
      <View style={styles.guideLine}>
        <Image contentFit="contain" source={IMAGES.ICONS.SHOP} style={styles.icon} />
        <Text style={styles.guideTitle}>Shop household items (TP, Water...)</Text>
      </View>
      <Text style={styles.guideText}>
        Browse for more items via &quot;Search for Products&quot;
      </Text>
    </Touchable>
  );
}

/**
 * The guide is placed within `body`: 5% on the left and a width of 90% centre it. `marginLeft:
 * 'auto'` on `switch` takes up the footer's free space and so keeps the arrows on the left.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: styling.margin,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: textStyles.text,
  logo: { width: 96, height: 25 },
  faq: { color: colors.green_12 },
  body: { flex: 1 },
  footer: {
    ...footerBar,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: styling.margin,
  },
  icon: { width: 22, height: 22 },
  switch: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: styling.touch,
    marginLeft: 'auto',
  },
  switchText: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  guide: {
    position: 'absolute',
    top: 100,
    left: '5%',
    width: '90%',
    gap: 4,
    padding: 16,
    borderRadius: radii.card,
    backgroundColor: colors.green_12,
  },
  guideLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  guideTitle: {
    ...textStyles.reading,
    flex: 1,
    fontFamily: fonts.lato.bold,
    color: colors.white,
  },
  guideText: { ...textStyles.text, color: colors.white },
});
