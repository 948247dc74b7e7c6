import { useState, type ReactNode, type RefCallback } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Text } from '@/components/controls/Text';
import { BackIcon } from '@/components/header/BackIcon';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { FormPage } from '@/platform/FormPage';
import { KeyboardFooter } from '@/platform/keyboard';
import { colors, footerBar, styling } from '@/theme';
import { uiTheme } from '@/theme/uiTheme';
import { windowWidth } from '@/utils/windowSize';

/**
 * The font size at which the title doesn't touch the buttons beside it. A capital letter is about
 * two thirds as wide as it is high.
 */
const sizeOf = (title: string, cornerWidth: number) =>
  (windowWidth - 2 * (styling.margin + 8) - styling.touch - cornerWidth) / 0.66 / title.length;

interface SubmissionPageProps {
  title: string;
  onBack: () => void;
  corner?: ReactNode;
  cornerWidth?: number; // for a corner with text
  footer: ReactNode; // stays in sight while one writes
  children: ReactNode;
  scroller?: RefCallback<ScrollView>; // for rows that are dragged on it
}

/** The page that a post or a livestream is written on. */
export function SubmissionPage({
  title,
  onBack,
  corner,
  cornerWidth = styling.touch,
  footer,
  children,
  scroller,
}: SubmissionPageProps) {
  const [footerHeight, setFooterHeight] = useState(0);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent
        centerComponent={
          <Text
            numberOfLines={1}
            role="heading"
            style={[styles.title, { fontSize: Math.min(18, sizeOf(title, cornerWidth)) }]}>
            {title}
          </Text>
        }
        isLeft
        isRight
        renderLeftIcon={() => <BackIcon onPress={onBack} size={20} />}
        renderRightIcon={() => corner}
      />
      <FormPage
        bottomOffset={footerHeight + 8}
        contentContainerStyle={styles.form}
        {...(scroller && { ref: scroller })}
        style={styles.page}>
        {children}
      </FormPage>
      <KeyboardFooter style={styles.footer}>
        <View onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>
          {footer}
        </View>
      </KeyboardFooter>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  title: { ...uiTheme.header.title, textAlign: 'center' },
  form: { paddingVertical: styling.margin },
  footer: footerBar,
});
