import { Component, type ReactNode, useEffect } from 'react';

import { dropCached } from '@/hooks/api/queryClient';
import { submitSentry } from '@/services/crashReports';
import { forgetFailedLoads } from '@/utils/lazyWithPreload';

interface ScreenErrorBoundaryProps {
  children: ReactNode;
  /** In its place while it is tried again, and when that didn't help; by itself nothing. */
  waiting?: ReactNode;
  failed?: (retry: () => void) => ReactNode;
}

const remedies = ['justRead', 'all'] as const;

/**
 * Keeps a crash to what it surrounds. What can't be drawn is mostly a bad reply that is cached: that is
 * dropped and asked for again, first what was read just now, then everything.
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
    const lacksCode = forgetFailedLoads(); // which is no fault of the data
    if (!lacksCode) dropCached(remedy);
    this.start();
  };

  private start = () => this.setState({ hasCrashed: false, isGivenUp: false });

  private retry = () => {
    this.crashes = 0;
    forgetFailedLoads();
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

/** Tells when what it replaces is gone, and no longer watches the cache. */
function Gone({ onGone }: { onGone: () => void }) {
  useEffect(onGone, [onGone]);
  return null;
}
