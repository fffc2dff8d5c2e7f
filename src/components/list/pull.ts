import type { ReactElement, ReactNode } from "react";
import type { RefreshControlProps } from "react-native";

export interface PullBoxProps {
  refreshing: boolean;
  /** Without it there is no pulling. */
  onRefresh?: () => unknown;
  /** Renders the scrolling view, with the platform's refresh control where there is one. */
  children: (refreshControl?: ReactElement<RefreshControlProps>) => ReactNode;
}
