import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import type { WebViewProps as NativeProps } from 'react-native-webview';

import type { WebViewHandle } from './contract';
import { WebView } from './WebView';

let mockPage: NativeProps;
const mockGoBack = jest.fn();
jest.mock('react-native-webview', () => {
  const { Component } = require('react') as typeof import('react');
  return {
    WebView: class extends Component<NativeProps> {
      goBack = mockGoBack;
      override render() {
        mockPage = this.props;
        return null;
      }
    },
  };
});

it('tells how the page loads and where it stands, and takes steps through its history', async () => {
  const ref = createRef<WebViewHandle>();
  const onLoadProgress = jest.fn();
  const onNavigationStateChange = jest.fn();
  await render(
    <WebView
      ref={ref}
      source={{ uri: 'https://quorel.example/help' }}
      onLoadProgress={onLoadProgress}
      onNavigationStateChange={onNavigationStateChange}
      onShouldStartLoadWithRequest={({ url }) => !url.includes('elsewhere')}
    />,
  );
  const state = { url: 'https://quorel.example/help', canGoBack: true, canGoForward: false };
  await act(async () => {
    mockPage.onLoadProgress?.({ nativeEvent: { progress: 0.4 } } as never);
    mockPage.onNavigationStateChange?.({ ...state, title: 'Help', loading: false } as never);
  });
  expect(onLoadProgress).toHaveBeenCalledWith(0.4);
  expect(onNavigationStateChange).toHaveBeenCalledWith(state);
  expect(mockPage.onShouldStartLoadWithRequest?.({ url: 'https://elsewhere.example' } as never)).toBe(false);
  ref.current?.goBack();
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});
