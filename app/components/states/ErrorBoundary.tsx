import { Component, type ReactNode } from 'react';

import { submitSentry } from '@/services/crashReports';

interface ErrorBoundaryProps {
  record: object; // a changed record is rendered again
  children: ReactNode | (() => ReactNode); // errors in the function are caught, too
}

const Rendered = ({ render }: { render: () => ReactNode }) => render();

/**
 * An error boundary for one record: if it can't be rendered it is left out, and the others stay.
 * Lists have one for each row.
 */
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
    return typeof children === 'function' ? <Rendered render={children} /> : children;
  }
}
