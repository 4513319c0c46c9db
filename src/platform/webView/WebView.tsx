import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import type { WebViewComponent } from './contract';

export const WebView: WebViewComponent = ({
  ref,
  renderLoading,
  onLoadProgress,
  onShouldStartLoadWithRequest,
  ...props
}) => {
  const view = useRef<NativeWebView<object>>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));
  return (
    <NativeWebView<object>
      {...props}
      ref={view}
      decelerationRate="normal"
      // A page that opens a window of its own would leave the member without a way back.
      setSupportMultipleWindows={false}
      allowsBackForwardNavigationGestures
      startInLoadingState={renderLoading !== undefined}
      renderLoading={renderLoading}
      onLoadProgress={({ nativeEvent }) => onLoadProgress?.(nativeEvent.progress)}
      onShouldStartLoadWithRequest={
        onShouldStartLoadWithRequest && (({ url }) => onShouldStartLoadWithRequest({ url }))
      }
      onNavigationStateChange={({ url, canGoBack, canGoForward }) =>
        props.onNavigationStateChange?.({ url, canGoBack, canGoForward })
      }
    />
  );
};
