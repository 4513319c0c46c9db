/*
 * Tests the phone's WebView without a real page: the native view is replaced by a class that draws
 * nothing and keeps the props it was given. The tests then call those props as the library would
 * and look at what reaches the screen's own handlers, or openLink.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { WebViewProps as NativeProps } from 'react-native-webview';

import { openLink } from '../links/links';
import type { WebViewHandle } from './contract';
import { WebView } from './WebView';

jest.mock('../links/links', () => ({ openLink: jest.fn(async () => undefined) }));
/**
 * The props of the latest render, so a test has to render before it uses them.
 */
let mockPage: NativeProps;
const mockGoBack = jest.fn();
jest.mock('react-native-webview', () => {
  // Loaded inside the factory, which Jest runs ahead of this file's own imports.
  const { Component } = require('react') as typeof import('react');
  return {
    WebView: class extends Component<NativeProps> {
      /**
       * The ref of a class component holds its instance, so this is what the handle's goBack
       * reaches.
       */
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
    // The library sends more than the contract names; title and loading must be gone in the call
    // checked below.
    mockPage.onNavigationStateChange?.({ ...state, title: 'Help', loading: false } as never);
  });
  expect(onLoadProgress).toHaveBeenCalledWith(0.4);
  expect(onNavigationStateChange).toHaveBeenCalledWith(state);
  // An https address is a page, so the screen's handler decides, and its false is passed back.
  expect(mockPage.onShouldStartLoadWithRequest?.({ url: 'https://elsewhere.example' } as never)).toBe(false);
  ref.current?.goBack();
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

it('hands links to the client itself and to other apps over without asking the system first', async () => {
  await render(<WebView source={{ uri: 'https://quorel.example/help' }} />);
  const follow = (url: string) => mockPage.onShouldStartLoadWithRequest?.({ url } as never);
  expect(mockPage.originWhitelist).toEqual(['*']);
  // Without a handler of the screen's own, pages are let through, also a frame that has no real
  // address.
  expect([follow('https://elsewhere.example'), follow('about:srcdoc')]).toEqual([true, true]);
  expect(openLink).not.toHaveBeenCalled();
  // Neither is http, https or about, so the view refuses both and gives them to openLink,
  // unchanged and in order.
  expect([follow('quorel://chat/12'), follow('line://msg')]).toEqual([false, false]);
  expect(jest.mocked(openLink).mock.calls).toEqual([['quorel://chat/12'], ['line://msg']]);
});

it('leaves it to the screen to say that a page can’t be had', async () => {
  await render(<WebView source={{ uri: 'https://quorel.example/help' }} />);
  // Draws what the view would show in place of a failed page: an empty fragment, thus nothing,
  // rather than the library's own error text.
  await render(mockPage.renderError!(undefined, -1009, 'offline'));
  expect(screen.toJSON()).toBeNull();
});
