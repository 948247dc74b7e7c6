/*
 * Loads one planned stream and connects its page to sharing and to going live. Data wins over a
 * failed load, so a stream already on screen stays there if a refetch fails. The plan is a
 * component of its own because its share hook needs a loaded stream.
 */
import { useLivestreamShare } from '@/components/livestreams/useLivestreamShare';
import { FailedPage } from '@/components/states/FailedPage';
import { LoadingPage } from '@/components/states/LoadingPage';
import { useLivestreamData } from '@/hooks/api/livestreams';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useReplaceScreen } from '@/hooks/useReplaceScreen';
import type { Livestream } from '@/models/records';
import type { ScreenProps } from '@/routing/routes';
import { logAnalytics, mixpanel } from '@/services/analytics';

import { askForCamera } from './askForCamera';
import { LivestreamFormPreviewView } from './LivestreamFormPreviewView';

/** One of the user's own streams, before its time has come. */
export function LivestreamFormPreviewContainer({ route }: ScreenProps<'Livestream Form Preview'>) {
  const { data, isMissing, refetch } = useLivestreamData({ id: route.params.livestreamId });
  if (data) return <Plan stream={data} />;
  return isMissing ? <FailedPage onRetry={() => void refetch()} /> : <LoadingPage />;
}

function Plan({ stream }: { stream: Livestream }) {
  const { id } = stream;
  const { onToggleShare, renderShareOverlay } = useLivestreamShare(stream, 'invitation');
  const replace = useReplaceScreen();
  // Starting waits for the answer about the camera; isRunning keeps the button busy until then,
  // and further presses do not start a second run.
  const { run, isRunning } = useOneAtATime();
  return (
    <>
      <LivestreamFormPreviewView
        isStarting={isRunning}
        onShare={() => {
          logAnalytics('vm_livestream_share');
          mixpanel.track('livestream_share_press', { id });
          onToggleShare();
        }}
        startPreview={() =>
          void run(async () => {
            // A refusal leaves the user on this page. Otherwise the host screen takes its place
            // and receives the whole stream as its parameters.
            if (await askForCamera()) replace('Livestream Host', stream);
          })
        }
        stream={stream}
      />
      {renderShareOverlay()}
    </>
  );
}
