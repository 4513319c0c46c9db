import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import { openLink } from '../links/links';
import type { WebViewComponent } from './contract';

/** Frames within a page, such as a bank's question at a payment, may have no address: "about:srcdoc". */
const isPage = (url: string) => /^(https?|about):/i.test(url);

/** The library would ask the system first, which on iPhones denies every app that the build doesn't name. */
const everything = ['*'];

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
      originWhitelist={everything}
      // A page that opens a window of its own would leave the member without a way back.
      setSupportMultipleWindows={false}
      allowsBackForwardNavigationGestures
      startInLoadingState={renderLoading !== undefined}
      renderLoading={renderLoading}
      // Whoever shows the page says in the member's language that it can't be had.
      renderError={() => <></>}
      onLoadProgress={({ nativeEvent }) => onLoadProgress?.(nativeEvent.progress)}
      onShouldStartLoadWithRequest={({ url }) => {
        if (isPage(url)) return onShouldStartLoadWithRequest?.({ url }) ?? true;
        openLink(url).catch(() => undefined);
        return false;
      }}
      onNavigationStateChange={({ url, canGoBack, canGoForward }) =>
        props.onNavigationStateChange?.({ url, canGoBack, canGoForward })
      }
    />
  );
};
