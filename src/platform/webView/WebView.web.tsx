import { createElement, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openLink } from '../links/links';
import { openableLink } from '../links/scheme';
import type { WebViewComponent } from './contract';

const styles = StyleSheet.create({ fill: { flex: 1 } });
const frameStyle = { border: 0, width: '100%', height: '100%', display: 'block' } as const;

/** All that a page may do in a tab of its own, but for putting itself in the client's place. */
const sandbox = [
  'allow-scripts',
  'allow-same-origin',
  'allow-forms',
  'allow-modals',
  'allow-downloads',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-presentation',
  'allow-storage-access-by-user-activation',
  // Mail, telephone and payment apps take such links; the client stays.
  'allow-top-navigation-to-custom-protocols',
].join(' ');

/** The page inside, as far as the browser lets us see it: never one of another origin. */
function readable(frame: HTMLIFrameElement | null) {
  try {
    const page = frame?.contentDocument;
    return page && page.URL !== 'about:blank' ? page : undefined;
  } catch {
    return undefined;
  }
}

/**
 * A page in a frame. It tells when a page has loaded, but no steps between, and never a failure. Of pages
 * of the client's own origin it also sees the address and the links, so that those behave as on a phone.
 */
export const WebView: WebViewComponent = ({
  ref,
  source,
  testID,
  style,
  injectedJavaScript,
  renderLoading,
  onShouldStartLoadWithRequest,
  onLoadStart,
  onLoadProgress,
  onLoadEnd,
  onNavigationStateChange,
}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  // The addresses behind and before the page on show; a frame has no history of its own to ask.
  const history = useRef<{ pages: string[]; at: number }>({ pages: [], at: -1 });
  const [isFirstLoad, setFirstLoad] = useState(true);

  const step = (by: number) => {
    const { pages, at } = history.current;
    const target = pages[at + by];
    if (target === undefined || !frame.current) return;
    history.current.at += by;
    frame.current.src = target;
  };
  useImperativeHandle(ref, () => ({
    goBack: () => step(-1),
    goForward: () => step(1),
    reload: () => step(0),
  }));

  const started = useEffectEvent(() => onLoadStart?.());
  useEffect(() => {
    history.current = { pages: [], at: -1 };
    started();
  }, [source.uri]);

  function onClick(event: MouseEvent) {
    const link = (event.target as Element | null)?.closest?.('a');
    if (!link?.href) return;
    const scheme = openableLink(link.href)?.scheme;
    if (scheme !== 'http' && scheme !== 'https') {
      event.preventDefault();
      openLink(link.href).catch(() => undefined);
    } else if (onShouldStartLoadWithRequest?.({ url: link.href }) === false) event.preventDefault();
  }

  function onLoad() {
    const page = readable(frame.current);
    const url = page?.URL ?? source.uri;
    const visited = history.current;
    if (visited.pages[visited.at] !== url) {
      visited.pages = [...visited.pages.slice(0, visited.at + 1), url];
      visited.at += 1;
    }
    page?.addEventListener('click', onClick);
    page?.defaultView?.addEventListener('pagehide', () => onLoadStart?.());
    if (page && injectedJavaScript) {
      const script = page.createElement('script');
      script.textContent = injectedJavaScript;
      page.body.append(script);
    }
    setFirstLoad(false);
    onLoadProgress?.(1);
    onLoadEnd?.();
    onNavigationStateChange?.({
      url,
      canGoBack: visited.at > 0,
      canGoForward: visited.at < visited.pages.length - 1,
    });
  }

  return (
    <View style={[styles.fill, style]}>
      {createElement('iframe', {
        ref: frame,
        src: source.uri,
        title: 'Web page',
        sandbox,
        'data-testid': testID,
        style: frameStyle,
        referrerPolicy: 'no-referrer',
        allow: 'clipboard-write',
        onLoad,
      })}
      {isFirstLoad && renderLoading?.()}
    </View>
  );
};
