import { useNavigation } from '@react-navigation/native';
import { Component, Suspense, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { PageLoader } from '@/components/states/PageLoader';
import { UnhappyState } from '@/components/states/UnhappyState';
import { useTranslation } from '@/i18n';
import { submitSentry } from '@/services/crashReports';
import { colors } from '@/theme';
import { forgetFailures } from '@/utils/onFirstOpen';

interface ScreenFrameProps {
  children: ReactNode;
}

/** Lies around every screen: shows a loader until the screen's code is there, and keeps a crash to that one screen. */
export class ScreenFrame extends Component<ScreenFrameProps> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    submitSentry('@ScreenFrame', error);
  }

  retry = () => {
    forgetFailures();
    this.setState({ hasFailed: false });
  };

  override render() {
    return this.state.hasFailed ? (
      <FailedScreen onRetry={this.retry} />
    ) : (
      <Suspense fallback={<PageLoader />}>{this.props.children}</Suspense>
    );
  }
}

function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      {navigation.canGoBack() && <HeaderComponent isBack />}
      <View style={styles.middle}>
        <UnhappyState
          buttonText={t('general:GENERAL_OFFLINE_RETRY')}
          onButtonPress={onRetry}
          text={t('general:GENERAL_API_ERROR')}
        />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, justifyContent: 'center' },
});
