/*
 * Shows a page in an iframe, under a spinner until it loads, or the caller's `failure` if a
 * separate request for the address fails. The addresses that the page posts build up a list of
 * visited ones, which back and forward step through and from which the caller learns what is
 * possible.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { colors } from '@/theme';

import type * as onPhones from './WebPage';

export type { WebPageHandle, WebPageProps } from './WebPage';

/** The key starts a new history for each address. */
export const WebPage: typeof onPhones.WebPage = (props) => <Page {...props} key={props.url} />;

/**
 * An iframe. It doesn't report its history, so back and forward only work for pages that post their
 * address to the app, as the local back end's do.
 */
function Page({ url, ref, failure, onHistoryChange }: onPhones.WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);
  // `current` is -1 until the first message, which puts its address at index 0.
  const visited = useRef<{ addresses: string[]; current: number }>({ addresses: [], current: -1 });

  const open = (step: number) => {
    const address = visited.current.addresses[visited.current.current + step];
    // Leaves `visited` alone: `current` moves when the opened page posts its address. Beyond
    // either end of the list there is no address, and nothing happens.
    if (address) frame.current?.contentWindow?.location.replace(address);
  };
  useImperativeHandle(ref, () => ({
    goBack: () => open(-1),
    goForward: () => open(1),
    reload() {
      setState('loading');
      // As the iframe's key, a new number mounts a fresh one at `url`, and it also repeats the
      // request that detects failure.
      setAttempt(attempt + 1);
    },
  }));

  const onAddress = useEffectEvent(({ source, data }: MessageEvent<unknown>) => {
    if (source !== frame.current?.contentWindow || typeof data !== 'string') return;
    const { addresses, current } = visited.current;
    // The current address is tried first, so a repeated message changes nothing. With A, B, C and
    // `current` 1, a message with C moves to 2, while D drops C and leaves A, B, D.
    const step = [0, -1, 1].find((way) => addresses[current + way] === data);
    visited.current =
      step === undefined
        ? { addresses: [...addresses.slice(0, current + 1), data], current: current + 1 }
        : { addresses, current: current + step };
    const { addresses: known, current: now } = visited.current;
    onHistoryChange?.({ canGoBack: now > 0, canGoForward: now < known.length - 1 });
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => onAddress(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
  // With `no-cors` the answer can't be read, so a page with an error status still counts as
  // loaded. Only a failed request rejects.
  useEffect(() => {
    // An iframe fires "load" even for a page that failed.
    fetch(url, { mode: 'no-cors' }).catch(() => setState('failed'));
  }, [url, attempt]);

  if (state === 'failed') return failure;
  return (
    <View style={styles.page}>
      <iframe
        key={attempt}
        onLoad={() => setState((now) => (now === 'failed' ? now : 'shown'))}
        ref={frame}
        src={url}
        style={{ flex: 1, border: 0 }}
        title={url}
      />
      {state === 'loading' && (
        <ActivityIndicator color={colors.red_1} size="large" style={styles.loading} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' }, // the page answers before its last picture
});
