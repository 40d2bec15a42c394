import { Component, type ErrorInfo, type ReactNode } from 'react';

import { errorReportingClient } from '@/core/reporting/errorReportingClient';

type Props = {
  /** Names the place in the error report. */
  name: string;
  /** `retry` mounts the children again. Without a fallback, nothing takes their place. */
  renderFallback?: (retry: () => void) => ReactNode;
  children: ReactNode;
};

/** Reports what its children throw while rendering. Without a boundary React unmounts the whole app. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    errorReportingClient.notify(error, (report) => {
      report.context = this.props.name;
      report.addMetadata('react', { componentStack });
    });
  }

  private readonly retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.renderFallback?.(this.retry) : this.props.children;
  }
}
