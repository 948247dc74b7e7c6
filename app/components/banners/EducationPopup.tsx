/*
 * Shows a short tour in an overlay and ends it with a way into the shop. The words and pictures
 * come from the pages array, and a single renderPage draws them all, choosing the buttons by
 * index. The buttons move the pager through its handle, so no page number is kept in state here.
 * Whether the overlay shows is up to the parent, which has to answer onClose by changing
 * isVisible.
 */
import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { FocusOverlay, type CloseOverlay } from '@/components/overlay/FocusOverlay';
import { Pager, type PagerHandle } from '@/components/paging/Pager';
import { EnvConfig } from '@/config/env';
import { IMAGES } from '@/config/images';
import { go } from '@/routing/navigate';
import { colors, coralWords, fonts, styling } from '@/theme';
import { inappOpenUrl } from '@/utils/inappOpenUrl';
import { windowHeight } from '@/utils/windowSize';

interface EducationPopupProps {
  isVisible: boolean;
  onClose: CloseOverlay;
}

const { SHOP_POPUP } = IMAGES;
/**
 * The order decides the buttons: the first entry gets Get Started, the last gets the help link and
 * Let’s Shop, and those between get Next Step. An entry added at the end takes over the last role
 * by itself. The lines within a page must differ, as each serves as its own React key.
 */
const pages = [
  {
    title: 'NEW: Shop recipes from your favourite retailers',
    lines: [],
    picture: SHOP_POPUP.POP_UP_1,
  },
  {
    title: 'Step 1',
    lines: ['Add Shoppable Recipes to your list'],
    picture: SHOP_POPUP.POP_UP_2,
  },
  {
    title: 'Step 2',
    lines: ['Review your selected recipes and start shopping for ingredients'],
    picture: SHOP_POPUP.POP_UP_3,
  },
  {
    title: 'Step 3',
    lines: [
      'Add ingredients to cart via your favourite retailer.',
      'Repeat if you are shopping for multiple recipes.',
    ],
    picture: SHOP_POPUP.POP_UP_4,
  },
  {
    title: 'Step 4',
    lines: [
      'Don’t forget your TP.',
      'When ready, proceed to checkout.',
      'Receive your groceries and let’s cook!',
    ],
    picture: SHOP_POPUP.POP_UP_5,
  },
];

/**
 * Half the window, but at least 350: a window 640 high gives 350, one 900 high gives 450. It is
 * worked out once, when the module loads. The overlay and the pager both use it, so that the pages
 * fill the overlay.
 */
const HEIGHT = Math.max(windowHeight / 2, 350);

/** Five pages on how the ingredients of a recipe are bought. */
export function EducationPopup({ isVisible, onClose }: EducationPopupProps) {
  return (
    <FocusOverlay
      onBackdropPress={onClose}
      onClose={onClose}
      onRequestClose={onClose}
      overlayStyle={styles.overlay}
      showOverlay={isVisible}>
      <Pages onClose={onClose} />
    </FocusOverlay>
  );
}

/** Mounted with each opening, so that it begins on the first page. */
function Pages({ onClose }: Pick<EducationPopupProps, 'onClose'>) {
  const pager = useRef<PagerHandle>(null);
  // Takes an index from 0: on Step 1, at index 1, Next Step asks for 2 and Back for 0. The index
  // stays in range because the last page has no Next Step and the first has no Back.
  const turnTo = (index: number) => pager.current?.turnTo(index);
  // Closes the overlay itself, as going to another screen need not unmount the one that shows it.
  const goShopping = () => {
    onClose(false);
    go('shop');
  };
  return (
    <Pager
      height={HEIGHT}
      pages={pages}
      ref={pager}
      renderPage={({ title, lines, picture }, index) => (
        <View style={styles.page}>
          <View style={styles.card}>
            <Text style={styles.title}>{title}</Text>
            {lines.map((line) => (
              <Text key={line} style={styles.line}>
                {line}
              </Text>
            ))}
            <Image contentFit="contain" source={picture} style={styles.picture} />
            {index === pages.length - 1 ? (
              <>
                <Text style={styles.quiet}>
                  Still Confused? Get{' '}
                  <Text onPress={() => inappOpenUrl(EnvConfig.FAQ_PAGE_URL)} style={styles.link}>
                    help here
                  </Text>
                </Text>
                <Button onPress={goShopping} style={styles.button} title="Let’s Shop" />
              </>
            ) : index > 0 ? (
              <Button
                onPress={() => turnTo(index + 1)}
                style={styles.button}
                title="Next Step"
                variant="outline"
              />
            ) : (
              <Button
                onPress={() => turnTo(1)}
                title="Get Started"
                titleStyle={styles.start}
                variant="link"
              />
            )}
            {index > 0 && (
              <Button
                onPress={() => turnTo(index - 1)}
                style={styles.back}
                title="Back"
                titleStyle={styles.quiet}
                variant="link"
              />
            )}
          </View>
        </View>
      )}
    />
  );
}

/**
 * The picture has flex 1, so it gets the height that the title, lines and buttons leave; longer
 * words make it smaller, not the card higher.
 */
const styles = StyleSheet.create({
  overlay: {
    width: '100%',
    maxWidth: '100%',
    height: HEIGHT,
    backgroundColor: colors.transparent,
  },
  page: { flex: 1, paddingHorizontal: styling.globalSpacing },
  card: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  title: { fontFamily: fonts.lato.black, fontSize: 20, lineHeight: 26, textAlign: 'center' },
  line: { fontFamily: fonts.lato.semiBold, textAlign: 'center' },
  picture: { flex: 1, alignSelf: 'stretch' },
  start: { color: colors.green_12 },
  button: { width: '50%' },
  back: { alignItems: 'center' },
  quiet: { color: colors.gray_11 },
  link: { color: coralWords, textDecorationLine: 'underline' },
});
