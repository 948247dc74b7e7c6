/*
 * Opens a challenge from route parameters, by id or by hashtag, and shows a loading page until the
 * record is there. A missing challenge is handed to useLeaveWhenMissing with the text for the
 * user. The loaded record then feeds both the header with its share sheet and the page below it.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { ShareButton } from '@/components/header/ShareButton';
import { useShareSheet } from '@/components/share/useShareSheet';
import { LoadingPage } from '@/components/states/LoadingPage';
import { useChallenge } from '@/hooks/api/challenges';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useTranslation } from '@/i18n';
import type { Challenge } from '@/models/records';
import type { ScreenProps } from '@/routing/routes';
import { getDeeplinkParamsChallenge } from '@/routing/shareLinks';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { colors } from '@/theme';

import { ChallengePage } from './ChallengePage';

export function ChallengeContainer({ route }: ScreenProps<'Challenge'>) {
  const { t } = useTranslation();
  // An id wins over a challengeId, and the hashtag counts only when both are undefined. Callers
  // that already hold the record pass it as data, as ChallengeRow does.
  const {
    id = route.params.challengeId,
    challengeHashtag,
    showWinners = false,
    data,
  } = route.params;
  const { data: challenge, isMissing } = useChallenge(
    id === undefined ? { hashtag: challengeHashtag ?? '' } : { id },
    data
  );
  useLeaveWhenMissing(isMissing, t('toast:TOAST_CHALLENGE_NOT_EXIST'));
  // Tracks the id from the route without waiting for the record, so it is undefined for a page
  // opened by hashtag.
  useEffect(() => {
    mixpanel.track('challenge_detail', { id });
  }, [id]);

  if (!challenge) return <LoadingPage />;
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <ChallengeContainerHeader challenge={challenge} />
      <ChallengePage challenge={challenge} opensOnWinners={showWinners} />
    </SafeAreaView>
  );
}

/**
 * A component of its own because the share sheet's hook needs a loaded challenge, and a hook may
 * not follow the early return above.
 */
function ChallengeContainerHeader({ challenge }: { challenge: Challenge }) {
  const { id, hashtag } = challenge;
  const { onToggleShare, renderShareOverlay } = useShareSheet({
    id,
    link: getDeeplinkParamsChallenge(challenge),
    type: 'challenge',
    message: 'I just found this nice Challenge section on Vemora!',
    chat: { contents: [{ type: 'challenge', meta: { id: String(id), caption: hashtag } }] },
  });
  const share = () => {
    logAnalytics('vm_challenge_share', { id });
    onToggleShare();
  };
  return (
    <>
      <HeaderComponent
        isBack
        isRight
        renderRightIcon={() => <ShareButton onPress={share} />}
        title={hashtag}
      />
      {renderShareOverlay()}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
