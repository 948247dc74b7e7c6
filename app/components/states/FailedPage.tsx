/*
 * Puts the header above a `FailedState` that fills in the message and the button; `onRetry` is
 * passed on as it is, and the page keeps no state of its own.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { colors } from '@/theme';

import { FailedState } from './FailedState';

/** A page whose record couldn't be fetched. */
export const FailedPage = ({ onRetry }: { onRetry: () => unknown }) => (
  <SafeAreaView edges={['top']} style={styles.page}>
    <HeaderComponent isBack />
    <FailedState onRetry={onRetry} />
  </SafeAreaView>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
