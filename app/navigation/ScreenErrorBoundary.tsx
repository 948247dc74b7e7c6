import { Component, type ReactNode, useEffect } from 'react';

import { dropCached } from '@/hooks/api/cache/queryClient';
import { submitSentry } from '@/services/crashReports';

interface ScreenErrorBoundaryProps {
  children: ReactNode;
  /** Shown during a retry, and if that has failed; nothing by default. */
  waiting?: ReactNode;
  failed?: (retry: () => void) => ReactNode;
}

const remedies = ['justRead', 'all'] as const;

/**
 * An error boundary that retries. Mostly a bad cached reply is the cause, so it discards the newest
 * data first, then the whole cache, and renders again.
 */
export class ScreenErrorBoundary extends Component<ScreenErrorBoundaryProps> {
  override state = { hasCrashed: false, isGivenUp: false };
  private crashes = 0;

  static getDerivedStateFromError = () => ({ hasCrashed: true });

  override componentDidCatch(error: unknown) {
    submitSentry('@ScreenErrorBoundary', error);
  }

  private recover = () => {
    const remedy = remedies[this.crashes];
    this.crashes += 1;
    if (!remedy) return this.setState({ isGivenUp: true });
    dropCached(remedy);
    this.start();
  };

  private start = () => this.setState({ hasCrashed: false, isGivenUp: false });

  private retry = () => {
    this.crashes = 0;
    this.start();
  };

  override render() {
    const { children, waiting, failed } = this.props;
    const { hasCrashed, isGivenUp } = this.state;
    if (!hasCrashed) return children;
    if (isGivenUp) return failed?.(this.retry);
    return (
      <>
        {waiting}
        <Gone onGone={this.recover} />
      </>
    );
  }
}

/** Runs when the crashed content is unmounted and no longer uses the cache. */
function Gone({ onGone }: { onGone: () => void }) {
  useEffect(onGone, [onGone]);
  return null;
}
