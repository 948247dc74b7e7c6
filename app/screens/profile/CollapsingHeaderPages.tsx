import { useRef, useState, type ComponentProps, type ReactElement, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type ScrollViewProps, type ViewStyle } from 'react-native';

import { PAGE_BUTTONS_HEIGHT, PageButtons } from '@/components/controls/PageButtons';
import { Pager, type PagerHandle } from '@/components/paging/Pager';
import { useLayout } from '@/hooks/useLayout';
import { useTranslation, type TextKey } from '@/i18n';
import { useNativeDriver } from '@/platform/animation';
import { colors } from '@/theme';

/** Props for the list of each page: space for the header, and a listener for its scroll position. */
export interface CollapsingHeaderPage {
  contentContainerStyle: ViewStyle;
  renderScrollComponent: (props: ScrollViewProps) => ReactElement<ScrollViewProps>;
}

interface CollapsingHeaderPagesProps<Page> {
  children: ReactNode; // above the buttons of the pages
  pages: readonly Page[]; // must not change
  renderPage: (page: Page, listProps: CollapsingHeaderPage) => ReactElement;
}

/**
 * Pages to swipe through, below a header that collapses as they scroll. Between two pages the
 * header stands between both positions.
 */
export function CollapsingHeaderPages<Page extends { title: TextKey }>({
  children,
  pages,
  renderPage,
}: CollapsingHeaderPagesProps<Page>) {
  const { t } = useTranslation();
  const pager = useRef<PagerHandle>(null);
  const [current, setCurrent] = useState(0);
  const whole = useLayout();
  const details = useLayout();
  const space = whole.layout?.height ?? 0;
  const fold = details.layout?.height ?? 0; // the height that can collapse
  const [position] = useState(() => new Animated.Value(0)); // in pages
  const [scrolledPages] = useState(() =>
    pages.map((page) => ({ page, offset: new Animated.Value(0) }))
  );

  const translateY = scrolledPages
    .map(({ offset }, index) =>
      Animated.multiply(
        offset.interpolate({
          inputRange: [0, Math.max(fold, 1)],
          outputRange: [0, -fold],
          extrapolate: 'clamp',
        }),
        position.interpolate({
          inputRange: [index - 1, index, index + 1],
          outputRange: [0, 1, 0],
          extrapolate: 'clamp',
        })
      )
    )
    .reduce((sum, part) => Animated.add(sum, part));

  return (
    <View onLayout={whole.onLayout} style={styles.page} testID="profile_pages">
      {space > 0 && fold > 0 && (
        <Pager
          height={space}
          keepsPages
          onMove={(value) => position.setValue(value)}
          onTurn={setCurrent}
          pages={scrolledPages}
          ref={pager}
          renderPage={({ page, offset }) =>
            renderPage(page, {
              contentContainerStyle: {
                paddingTop: fold + PAGE_BUTTONS_HEIGHT,
                minHeight: space + fold, // a short list can collapse the header, too
              },
              renderScrollComponent: (props) => <PageScroll {...props} offset={offset} />,
            })
          }
        />
      )}
      <Animated.View style={[styles.above, { transform: [{ translateY }] }]}>
        <View onLayout={details.onLayout} style={styles.ground} testID="profile_details">
          {children}
        </View>
        <PageButtons
          pages={pages.map(({ title }, index) => ({
            title: t(title),
            isActive: index === current,
            onPress: () => pager.current?.turnTo(index),
          }))}
        />
      </Animated.View>
    </View>
  );
}

interface PageScrollProps extends ComponentProps<typeof Animated.ScrollView> {
  offset: Animated.Value;
}

/** On phones the value is updated on the native thread. */
const PageScroll = ({ offset, onScroll, ...props }: PageScrollProps) => (
  <Animated.ScrollView
    {...props}
    onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
      useNativeDriver,
      ...(typeof onScroll === 'function' && { listener: onScroll }),
    })}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  // Swipes beside the header's buttons scroll the page below.
  above: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  ground: { backgroundColor: colors.white, pointerEvents: 'box-none' },
});
