import { Component, type ReactNode } from 'react';

import { submitSentry } from '@/services/crashReports';

interface ErrorBoundaryProps {
  record: object; // once it has changed, it is tried again
  children: ReactNode | (() => ReactNode); // a function is called apart, too
}

const Rendered = ({ draw }: { draw: () => ReactNode }) => draw();

/** A record that can't be drawn is left out, and the others stay. Lists do this for their rows. */
export class ErrorBoundary extends Component<ErrorBoundaryProps> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError = () => ({ hasCrashed: true });

  override componentDidCatch(error: unknown) {
    submitSentry('@ErrorBoundary', error);
  }

  override componentDidUpdate({ record }: ErrorBoundaryProps) {
    if (this.state.hasCrashed && record !== this.props.record) this.setState({ hasCrashed: false });
  }

  override render() {
    const { children } = this.props;
    if (this.state.hasCrashed) return null;
    return typeof children === 'function' ? <Rendered draw={children} /> : children;
  }
}
