/*
 * Frames the pages behind "See All" with a top safe area, a header that leads back, and the list
 * given as children, which flex: 1 lets fill the rest of the screen.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { colors } from '@/theme';

interface SeeAllPageProps {
  title: string;
  children: ReactNode;
}

/** The whole of a list that the profile shows the beginning of. */
export const SeeAllPage = ({ title, children }: SeeAllPageProps) => (
  <SafeAreaView edges={['top']} style={styles.page}>
    <HeaderComponent isBack title={title} />
    {children}
  </SafeAreaView>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
