import { Component, type ReactNode } from "react";
import { reportError } from "@/platform/crashReports";
import { FailurePage } from "./FailurePage";

/** Keeps a fault in one screen from taking the app down: it says so instead, and offers another try and the way back. */
export class ScreenGuard extends Component<{ children: ReactNode }> {
  state = { broken: false };

  static getDerivedStateFromError() {
    return { broken: true };
  }

  componentDidCatch(error: unknown) {
    reportError(error);
  }

  render() {
    if (!this.state.broken) return this.props.children;
    return <FailurePage advice="出了点问题，请再试一次" onRetry={() => this.setState({ broken: false })} />;
  }
}
