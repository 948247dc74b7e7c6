/*
 * Fetches the banners of a location, shows them in a pager that turns by timer, and decides what a
 * press leads to. The page state ties the parts together: the pager reports a turn through onTurn,
 * the new page runs the effect again, and the effect sets the timer for the next turn. No timer
 * runs while the explainer is open or the screen is out of focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PageDots } from '@/components/paging/PageDots';
import { Pager, type PagerHandle } from '@/components/paging/Pager';
import { bannersUrl } from '@/config/addresses';
import { useBannerFetch } from '@/hooks/api/banners';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import type { Banner } from '@/models/records';
import { openAppPage } from '@/routing/openAppPage';
import { logAnalytics } from '@/services/analytics';
import { inappOpenUrl } from '@/utils/inappOpenUrl';

import { BannerImage, bannerSpace } from './BannerImage';
import { EducationPopup } from './EducationPopup';

interface BannersProps {
  location: number; // one of `BannerLocation`
  showsPagination?: boolean;
  onPressCallback?: (id: number) => void; // before the banner leads away
}

const BannerType = { popup: 0, link: 1, page: 2 } as const;
const TURNING_TIME = 3000; // ms

/** The banners of one place in the app, turning by themselves. Without any it takes no space. */
export function Banners({ location, showsPagination = true, onPressCallback }: BannersProps) {
  const { data: banners = [], isLoading } = useBannerFetch(location);
  const explainer = useVisibilityToggle();
  const [page, setPage] = useState(0);
  const pager = useRef<PagerHandle>(null);
  const isInView = useIsFocused() && !explainer.isVisible;
  const count = banners.length;
  useEffect(() => {
    // One banner has nowhere to turn to, and with none the remainder below would be taken by zero.
    if (!isInView || count < 2) return undefined;
    // Wraps round: with 3 banners, page 2 leads to (2 + 1) % 3 = 0. Any change of page clears this
    // timer, so the new page gets its full time.
    const timer = setTimeout(() => pager.current?.turnTo((page + 1) % count), TURNING_TIME);
    return () => clearTimeout(timer);
  }, [count, isInView, page]);

  const open = (banner: Banner) => {
    logAnalytics('vm_banner_click', { id: banner.id });
    if (banner.type === BannerType.popup) {
      // Returns without onPressCallback, as the popup opens over the same screen.
      if (banner.popup) explainer.onToggleVisibility(true);
      return;
    }
    onPressCallback?.(banner.id);
    if (banner.type === BannerType.link && banner.url) inappOpenUrl(banner.url);
    if (banner.type === BannerType.page) openAppPage(banner);
  };

  // Loading and loaded states share these styles. With dots allowed, the least height is 150 + 20
  // = 170, even if a single banner shows none.
  const carousel = [styles.carousel, showsPagination && styles.withDots];
  if (isLoading) {
    return (
      <View style={carousel}>
        <View style={bannerSpace} />
      </View>
    );
  }
  // Has to follow the loading check, because banners is also empty until the data arrives.
  if (count === 0) return null;
  return (
    <View style={carousel}>
      <Pager
        height={bannerSpace.height}
        onTurn={setPage}
        pages={banners}
        ref={pager}
        renderPage={(banner) => (
          <BannerImage
            id={banner.id}
            image={bannersUrl + banner.image}
            onPress={() => open(banner)}
          />
        )}
      />
      {showsPagination && count > 1 && <PageDots count={count} current={page} />}
      <EducationPopup isVisible={explainer.isVisible} onClose={explainer.onToggleVisibility} />
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { alignItems: 'center', gap: 8 },
  withDots: { minHeight: bannerSpace.height + 20 },
});
