/*
 * Takes the ingredient from the route and stands between its page and the seller's website.
 * Pressing the button copies the coupon code, if there is one, logs the event when there is a
 * link, and opens the page. Copying and opening run side by side, so neither waits for the other.
 * The one piece of state is the short "copied" message, which an effect takes away again.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { BackIcon } from '@/components/header/BackIcon';
import { publishersUrl } from '@/config/addresses';
import { useTranslation } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import type { ScreenProps } from '@/routing/routes';
import { logAnalytics } from '@/services/analytics';
import { showFailure } from '@/services/failures';
import { colors, fonts, radii, styling, textStyles } from '@/theme';
import { openPage } from '@/utils/inappOpenUrl';

import { PrimaryButton } from './PrimaryButton';

const COPIED_TIME = 1000; // ms

/** On the way to a seller's own shop, with the coupon code in the clipboard. */
export function IngredientRedirectContainer({ route }: ScreenProps<'IngredientRedirect'>) {
  const { t } = useTranslation();
  // Everything shown comes from the route parameter, so there is no loading state here. `seller`
  // may be absent; the code and the discount are then undefined.
  const { seller, product_link: link } = route.params.ingredient;
  const { discount_code: code, discount_percentage: discount } = seller ?? {};
  const [isCopied, setCopied] = useState(false);
  // The timer starts when `isCopied` turns true. Copying again while the message is up sets the
  // same value, so the effect does not run again: with presses at 0 and 600 ms the message still
  // goes about 1000 ms after the first copy. The cleanup stops the timer when the page is left.
  useEffect(() => {
    if (!isCopied) return undefined;
    const timer = setTimeout(() => setCopied(false), COPIED_TIME);
    return () => clearTimeout(timer);
  }, [isCopied]);

  // The promise of `copyText` is not awaited, so a slow or failed copy does not hold back the
  // website.
  const goOn = () => {
    if (code) {
      // The second handler takes the rejection, which would otherwise go unhandled. The message
      // appears only after a successful copy.
      copyText(code).then(
        () => setCopied(true),
        () => {} // it can be read on this page
      );
    }
    // The event is logged only with a link; `coupon` is an empty string when the seller has no
    // code.
    if (link) {
      const params = { url: link, coupon: code || '' };
      logAnalytics('vm_ingredient_copied_code_and_continued', params);
    }
    // A page that cannot be opened is reported with a message, and the catch keeps the rejection
    // from going unhandled.
    openPage(link ?? '').catch(() => showFailure(t('toast:TOAST_FAILED_WEBSITE_OPEN')));
  };
  // The code decides both the coupon block and the button's title, so the button promises to copy
  // only when there is something to copy. A discount only adds to the block: 15 gives "15% off" in
  // the sentence and "15 OFF" on the coupon, and without one the sentence just mentions a code.
  // The last view is there even without the message, so that nothing moves when it comes and goes.
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <View style={styles.header}>
        <BackIcon color={colors.red_1} size={40} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        {seller && (
          <Picture
            source={seller.picture && publishersUrl + seller.picture}
            style={styles.seller}
          />
        )}
        <Text style={styles.loading}>Loading</Text>
        {seller && <Text style={styles.name}>{`${seller.name}'s Website`}</Text>}
        {code ? (
          <>
            <Text style={styles.text}>
              {discount
                ? `Leveling you up! Here's a coupon code for ${discount}% off!`
                : 'Leveling you up! Here’s a coupon code!'}
            </Text>
            <View style={styles.coupon}>
              {discount ? <Text style={styles.discount}>{`${discount} OFF`}</Text> : null}
              <View style={styles.code}>
                <Text style={styles.text}>Coupon Code:</Text>
                <Text style={styles.codeText}>{code}</Text>
              </View>
            </View>
          </>
        ) : null}
        <PrimaryButton onPress={goOn} title={code ? 'Copy Code and Continue' : 'Continue'} />
        <View style={styles.space}>
          {isCopied && (
            <Text aria-live="polite" style={styles.copied}>
              Copied to Clipboard!
            </Text>
          )}
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * `lineHeight` of `discount` equals the coupon's `minHeight`, which centres the single line of
 * text also on iOS, where `textAlignVertical` has no effect. Change the two together. `flexGrow`
 * centres the content while it is shorter than the screen and lets it scroll when it is longer.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: { paddingHorizontal: styling.margin, paddingVertical: 6 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: styling.margin,
  },
  seller: { width: 125, height: 125, borderRadius: radii.panel },
  loading: { ...textStyles.title, textTransform: 'uppercase' },
  name: { ...textStyles.heading, textAlign: 'center', textTransform: 'capitalize' },
  text: { ...textStyles.reading, textAlign: 'center', color: colors.gray_2 },
  coupon: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    minHeight: 72,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.red_1,
    borderRadius: radii.card,
    overflow: 'hidden',
  },
  discount: {
    ...textStyles.title,
    alignSelf: 'stretch',
    paddingHorizontal: 18,
    textAlignVertical: 'center',
    lineHeight: 72,
    backgroundColor: colors.red_21,
    color: colors.white,
  },
  code: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 10 },
  codeText: { ...textStyles.title, color: colors.black_1 },
  space: { height: 36 },
  copied: {
    ...textStyles.text,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: radii.panel,
    overflow: 'hidden',
    fontFamily: fonts.lato.bold,
    backgroundColor: colors.gray_20,
    color: colors.white,
  },
});
