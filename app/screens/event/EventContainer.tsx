/*
 * Loads an event by its id and shows its web page inside a sheet, with a share button above and a
 * join button below. `EventContainer` decides between the event and the waiting, offline or
 * missing states, and `EventPage` takes over once there is an event. Both draw into the same
 * `Sheet`, so the close button is there in each state.
 */
import { useEffect, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { CloseButton } from '@/components/controls/CloseButton';
import { Text } from '@/components/controls/Text';
import { ShareButton } from '@/components/header/ShareButton';
import { useShareSheet } from '@/components/share/useShareSheet';
import { OfflineState } from '@/components/states/OfflineState';
import { UnhappyState } from '@/components/states/UnhappyState';
import { showInterest, useEvent } from '@/hooks/api/events';
import { useGoBack } from '@/hooks/useGoBack';
import { useNetInfo } from '@/hooks/useNetInfo';
import { useNow } from '@/hooks/useNow';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useTranslation } from '@/i18n';
import type { Event } from '@/models/records';
import { openUrl } from '@/platform/openUrl';
import { WebPage } from '@/platform/WebPage';
import type { ScreenProps } from '@/routing/routes';
import { getDeeplinkParamsEvent } from '@/routing/shareLinks';
import { mixpanel } from '@/services/analytics';
import { colors, footerBar, hexAlpha, radii, styling, textStyles } from '@/theme';
import { isEventOver } from '@/utils/eventTime';
import { isWebAddress } from '@/utils/webAddress';

/** An event's own web page on a sheet, with the way to take part below it. */
export function EventContainer({ route }: ScreenProps<'Event'>) {
  const { id } = route.params;
  const { t } = useTranslation();
  const { data: event, isMissing } = useEvent(id);
  const { isConnected } = useNetInfo();
  // Runs when the page opens, before the event has loaded, and again only if the id changes.
  useEffect(() => {
    mixpanel.track('event_detail', { id });
  }, [id]);

  // `isMissing` wins over an event that is still at hand, so one reported as missing isn't shown.
  if (event && !isMissing) return <EventPage event={event} />;
  // Exactly one of the three states shows. Missing is checked first, so it appears offline as
  // well; a connection state that is not yet known counts as offline if it is falsy.
  return (
    <Sheet>
      <View style={styles.middle}>
        {isMissing && <UnhappyState text={t('events:NO_EVENT')} />}
        {!isMissing && !isConnected && <OfflineState />}
        {!isMissing && isConnected && <ActivityIndicator color={colors.red_1} size="large" />}
      </View>
    </Sheet>
  );
}

/**
 * A component of its own because its hooks need a loaded event, and hooks can't be called after a
 * condition in the container.
 */
function EventPage({ event }: { event: Event }) {
  const { t } = useTranslation();
  const { id, name, website_link: page, button_text: title, group_link: link } = event;
  // The chat message carries the id as a string, while the sheet itself gets it as it is in the
  // event.
  const { onToggleShare, renderShareOverlay } = useShareSheet({
    id,
    link: getDeeplinkParamsEvent(event),
    type: 'event',
    message: `Join ${name} event on Vemora!`,
    chat: { contents: [{ type: 'event', meta: { id: String(id), caption: name } }] },
  });
  // Passed as a function, not as a value, so the hook can evaluate it again as time passes. It
  // disables the join button.
  const isOver = useNow(() => isEventOver(event));
  // The press handler goes through `run` so that repeated taps don't start `join` side by side.
  const { run } = useOneAtATime();
  const join = async () => {
    // Not awaited, so the link opens without waiting for the server. Someone already marked as
    // interested isn't sent again.
    if (!event.is_interested) void showInterest(id);
    // Only web addresses are opened. A failure to open is swallowed, so `join` still finishes
    // normally.
    if (link && isWebAddress(link)) await openUrl(link).catch(() => {});
  };
  // The footer needs both a button text and a link; without either, the sheet gets no footer and
  // the web page extends to the bottom.
  return (
    <Sheet
      footer={
        title && link ? (
          <Button disabled={isOver} onPress={() => void run(join)} title={title} />
        ) : undefined
      }
      share={<ShareButton onPress={onToggleShare} />}
      title={name}>
      {page && isWebAddress(page) && (
        <WebPage failure={<UnhappyState text={t('events:URL_ERROR_FALLBACK')} />} url={page} />
      )}
      {renderShareOverlay()}
    </Sheet>
  );
}

/**
 * All but the content is optional: while the event loads, the container passes neither title,
 * share button nor footer.
 */
interface SheetProps {
  title?: string;
  share?: ReactNode;
  footer?: ReactNode;
  children: ReactNode;
}

/**
 * Draws the frame of the sheet: a dimmed backdrop, rounded top corners, a header, the content and
 * an optional footer.
 */
function Sheet({ title, share, footer, children }: SheetProps) {
  const goBack = useGoBack();
  // The safe area covers only the top edge, so the footer adds the bottom inset itself, with at
  // least 12 points: an inset of 34 gives 34, and 0 gives 12.
  const insets = useSafeAreaInsets();
  return (
    <SafeAreaView edges={['top']} style={styles.backdrop}>
      <View style={styles.sheet}>
        <View style={styles.header}>
          <CloseButton edge="left" onPress={goBack} />
          <Text numberOfLines={1} role="heading" style={styles.title}>
            {title}
          </Text>
          <View style={styles.share}>{share}</View>
        </View>
        <View style={styles.body}>{children}</View>
        {footer && (
          <View style={[styles.footer, { paddingBottom: Math.max(insets.bottom, 12) }]}>
            {footer}
          </View>
        )}
      </View>
    </SafeAreaView>
  );
}

/**
 * `share` keeps its width even when empty, so the title doesn't shift when the button appears with
 * the loaded event. `overflow: 'hidden'` clips the content to the rounded corners.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: colors.black + hexAlpha[50] },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: radii.panel,
    borderTopRightRadius: radii.panel,
    backgroundColor: colors.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: styling.margin,
  },
  title: { ...textStyles.title, flex: 1, textAlign: 'center' },
  share: { width: styling.touch },
  body: { flex: 1 },
  middle: { flex: 1, justifyContent: 'center' },
  footer: {
    ...footerBar,
    paddingTop: 12,
    paddingHorizontal: styling.margin,
  },
});
