/*
 * Guards the entry to a stream page and supplies what it shows when there is no stream to show.
 * `StreamPage` checks the id first and renders its children only with a valid one; otherwise
 * `StreamUnavailable` shows a toast and navigates away. `StreamWaiting` stands in during loading,
 * with a cover, a back button, and either the spinner or the offline message.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BackButton } from '@/components/header/BackButton';
import { useListedCover } from '@/hooks/api/livestreamOnAir';
import { useNetInfo } from '@/hooks/useNetInfo';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { toId } from '@/routing/outsideTarget';
import { showToast } from '@/services/toast';
import { colors } from '@/theme';

import { StreamCover } from './StreamCover';
import { StreamOffline } from './StreamNotice';
import { StreamLoader, StreamShade } from './StreamShade';

interface StreamPageProps {
  id: number; // from a link, so it may be anything
  /**
   * A function, so that nothing of the stream is created or loaded before the id is checked.
   */
  children: (id: number) => ReactNode;
}

/** The black page of one stream, live or recorded. */
export function StreamPage({ id, children }: StreamPageProps) {
  const checked = toId(id);
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      {checked === undefined ? <StreamUnavailable /> : children(checked)}
    </View>
  );
}

/** Leaves for the list of streams, as soon as this page is focused. */
export function StreamUnavailable() {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  // An effect event, so the effect below can use the latest `t` without depending on it. With `t`
  // as a dependency, a new function could show the toast a second time.
  const leave = useEffectEvent(() => {
    showToast({ type: 'danger', message: t('toast:LIVESTREAM_UNAVAILABLE') });
    go('Experiences Live');
  });
  // Does nothing while another screen is in front, or that screen would be navigated away from; it
  // runs once the focus arrives.
  useEffect(() => {
    if (isFocused) leave();
  }, [isFocused]);
  return null;
}

/** Until the stream is there. */
export function StreamWaiting({ id }: { id: number }) {
  const connection = useNetInfo();
  // May be empty, for example when no list holds this stream; a grey area then takes its place.
  const cover = useListedCover(id);
  return (
    <>
      {cover ? <StreamCover thumbnail={cover} /> : <View style={styles.noCover} />}
      <StreamShade />
      {connection.isConnected ? (
        <View style={styles.middle}>
          <StreamLoader />
        </View>
      ) : (
        <StreamOffline {...connection} message="general:GENERAL_OFFLINE_TEXT" />
      )}
      <SafeAreaView style={styles.header}>
        <BackButton color={colors.white} />
      </SafeAreaView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  noCover: { ...StyleSheet.absoluteFill, backgroundColor: colors.gray_16 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  header: { position: 'absolute', top: 0, left: 0, paddingHorizontal: 10 },
});
