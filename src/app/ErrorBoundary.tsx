import { Component, type ReactNode } from 'react';

import { crashReports } from '@/platform/crashReports/crashReports';

import { CrashMessage } from './CrashMessage';

interface Props {
  children: ReactNode;
}

/** Reports an error that a screen throws while drawing, and offers a fresh start in place of a blank screen. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: unknown) {
    crashReports.report(error);
  }

  override render() {
    if (!this.state.failed) return this.props.children;
    return <CrashMessage onRestart={() => this.setState({ failed: false })} />;
  }
}
