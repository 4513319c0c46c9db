import type { ReactElement, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  goBack(): void;
  goForward(): void;
  reload(): void;
}

export interface PageState {
  url: string;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: { uri: string; headers?: Record<string, string> };
  testID?: string;
  userAgent?: string;
  style?: StyleProp<ViewStyle>;
  javaScriptEnabled?: boolean;
  /** Run in every page once it has loaded. */
  injectedJavaScript?: string;
  /** Asked before the page follows a link; false keeps the page where it is. Links to other apps leave the client. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  /** Shown while the first load runs. */
  renderLoading?: () => ReactElement;
  onLoadStart?: () => void;
  /** From 0 to 1. */
  onLoadProgress?: (progress: number) => void;
  onLoadEnd?: () => void;
  onError?: () => void;
  onNavigationStateChange?: (state: PageState) => void;
}

export type WebViewComponent = (props: WebViewProps) => ReactNode;
