/*
 * Builds the front page: a banner at the top of a scroll view, the sections below it and a header
 * floating over both. The banner is drawn at once, while the sections mount only when the page is
 * ready. One animated value carries the scroll offset from the scroll view to the header, which
 * fades in its white ground by it.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ListState } from '@/components/states/ListState';
import { OnlinePage } from '@/components/states/OnlinePage';
import { useFailedSections } from '@/hooks/api/cook';
import { useContentLanguage } from '@/hooks/useContentLanguage';
import { usePageReady } from '@/hooks/usePageReady';
import { useTranslation } from '@/i18n';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { colors } from '@/theme';

import { Brands } from './Brands';
import { Collections } from './Collections';
import { CookHeader, HEADER_HEIGHT } from './CookHeader';
import { DynamicSection } from './DynamicSection';
import { FeaturedCooks } from './FeaturedCooks';
import { ShopButton } from './ShopButton';
import { TopTab } from './TopTab';

/** The front page of all recipes. */
export function CookContainer() {
  // Runs once per mount, and outside OnlinePage, so it does not depend on what that renders.
  useEffect(() => {
    mixpanel.track('cook_tab');
  }, []);
  return (
    <OnlinePage>
      <CookPage />
    </OnlinePage>
  );
}

function CookPage() {
  const failed = useFailedSections('cook');
  const isReady = usePageReady();
  // Follows the language of the content, whereas the banner's pictures follow that of the
  // interface.
  const hasShop = useContentLanguage() === 'en';
  // The initialiser runs only once, so the same value lives as long as the page; a new one on each
  // render would lose the offset. It changes without a render, so no setter is taken.
  const [scrolled] = useState(() => new Animated.Value(0));
  // The header comes after the scroll view so that it is drawn above it. A throttle of 16
  // milliseconds allows about 60 scroll events a second, enough for a smooth fade.
  return (
    <View style={styles.page}>
      <ScrollView
        contentContainerStyle={styles.content}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
          useNativeDriver: false,
        })}
        onScrollBeginDrag={() => logAnalytics('vm_scroll_recommended')}
        scrollEventThrottle={16}
        testID="cook_page">
        <Banner />
        {isReady && (
          <>
            <Collections />
            <DynamicSection isFeatured sectionId={4} />
            <DynamicSection sectionId={3} />
            <DynamicSection sectionId={2} />
            <FeaturedCooks />
            <Brands />
            <ListState empty={{ text: '', showImage: false }} list={failed} />
            {hasShop && <ShopButton />}
          </>
        )}
      </ScrollView>
      <CookHeader scrolled={scrolled} />
    </View>
  );
}

/** The categories, on a picture that follows the interface's language. */
function Banner() {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  // The header takes no space in the layout, so the banner makes room for it: with a top inset of
  // 47 the padding is 47 + 56 + 4 = 107. The background still reaches up behind the header.
  return (
    <View style={[styles.banner, { paddingTop: insets.top + HEADER_HEIGHT + 4 }]}>
      <Image source={t('cook:COOK_BANNER_BACKGROUND')} style={StyleSheet.absoluteFill} />
      <TopTab />
      <Image contentFit="contain" source={t('cook:COOK_BANNER_FOOTER')} style={styles.footer} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 20 },
  banner: { backgroundColor: colors.red_1 },
  footer: { width: '100%', height: 90, marginTop: 5 },
});
