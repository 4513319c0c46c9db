import { Component, type ReactNode } from 'react';

import { updateDeviceTokenRequested } from '@/features/pushNotification/actions';
import { crashReports } from '@/platform/crashReports/crashReports';
import { dispatch } from '@/store/instance';
import { resetStore } from '@/workflow/resetStore';

import { CrashMessage } from './CrashMessage';

interface Props {
  children: ReactNode;
  /** Closes what failed. Where there is no way back, a second failure takes the stored state for the cause. */
  onLeave?: () => void;
  /** Before everything is drawn again. */
  onRestart?: () => void;
}

/** A failure after so long a time is another one. */
const sameFailureMs = 60_000;

/** Reports an error that is thrown while drawing, and offers a way on in place of a blank screen. */
export class ErrorBoundary extends Component<Props, { failed: boolean; isBackAtOnce: boolean }> {
  override state = { failed: false, isBackAtOnce: false };
  #restartedAt = -Infinity;

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: unknown) {
    crashReports.report(error);
    this.setState({ isBackAtOnce: Date.now() - this.#restartedAt < sameFailureMs });
  }

  #restart = (isAfresh: boolean) => {
    this.#restartedAt = isAfresh ? -Infinity : Date.now();
    if (isAfresh) {
      dispatch(updateDeviceTokenRequested(''));
      dispatch(resetStore());
    }
    this.props.onRestart?.();
    this.setState({ failed: false, isBackAtOnce: false });
  };

  override render() {
    if (!this.state.failed) return this.props.children;
    const { onLeave } = this.props;
    const isAfresh = this.state.isBackAtOnce && !onLeave;
    return <CrashMessage isAfresh={isAfresh} onRestart={() => this.#restart(isAfresh)} onLeave={onLeave} />;
  }
}
