import { Component, type ReactNode } from "react";
import { Button } from "@/components/buttons/Button";
import { reportError } from "@/platform/crashReports";
import { NoticePage } from "./NoticePage";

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
    return (
      <NoticePage icon="WarningEmpty" mainTip="页面没能打开" subTip="请检查网络后再试一次">
        <Button title="重试" kind="quiet" onPress={() => this.setState({ broken: false })} />
      </NoticePage>
    );
  }
}
