/*
 * Frames a web page with what belongs around it: a loading bar, a view for failures, the buttons
 * for sharing an invitation, and on iOS a bar with back and forward. Events of the page set the
 * local state, which decides what is drawn over the page or instead of it. The ref works the other
 * way and tells the page to reload or to move through its history. The store adds whether there is
 * a connection and whether the invitation has come.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import backOn from '@assets/icons/arrow/arrow-green-left.webp';
import forwardOn from '@assets/icons/arrow/arrow-green-right.webp';
import backOff from '@assets/icons/arrow-left.webp';
import forwardOff from '@assets/icons/arrow-right.webp';
import picture from '@assets/icons/empty_view/search.webp';

import { FailedView } from '@/components/EmptyView/FailedView';
import { FrontView } from '@/components/FrontView/FrontView';
import { useBackButton } from '@/components/useBackButton';
import { fetchFriendInvitesRequested, resetFriendInvites } from '@/features/friendInvites/actions';
import { completionSelector } from '@/features/friendInvites/selectors';
import { t } from '@/localization/translate';
import { device } from '@/platform/device/device';
import { WebView as PlatformWebView } from '@/platform/webView/WebView';
import type { WebViewHandle, WebViewProps as PlatformProps } from '@/platform/webView/contract';
import { settings } from '@/platform/settings/settings';
import { isWebAddress, withLogin } from '@/routes/serviceAddress';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  StyledBorder,
  StyledContainer,
  StyledFailure,
  StyledStateChageImage,
  StyledStateChangeBarWrapper,
  StyledStateChangeButton,
} from './styles';
import { ThirdPartyArea } from './ThirdPartyArea';
import { WebViewLoading } from './WebViewLoading';

const styles = StyleSheet.create({ fill: { flex: 1 } });

/**
 * `ref` is left out because the component keeps the page's handle to itself. The other props are
 * spread onto the page first, so the handlers for loading, errors and navigation that are set
 * after them win over a caller's.
 */
export interface WebViewProps extends Omit<PlatformProps, 'ref'> {
  /** Added to the address where the page belongs to the service, and nowhere else. */
  authToken?: string;
  /** iOS has no back button of its own; false leaves ours out too. */
  showStateChangeBar?: boolean;
}

/** Robots that test the client can't look into a page, and would wait for it. */
const Page: typeof PlatformWebView =
  settings.DETOX === 'true' ? ({ testID }) => <StyledContainer testID={testID} /> : PlatformWebView;

const isInvitationPage = (source: PlatformProps['source']) => source.uri.includes('friend_invites');

/** Shows a web page inside the client. */
export function WebView({ source, authToken, userAgent, showStateChangeBar = true, ...props }: WebViewProps) {
  const dispatch = useAppDispatch();
  const page = useRef<WebViewHandle>(null);
  const [isLoading, setLoading] = useState(false);
  // Never goes back to false: once a load has ended, losing the connection no longer takes the
  // page away.
  const [hasLoaded, setLoaded] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const isConnected = useAppSelector(({ netInfo }) => netInfo.isConnected);
  // A frame never tells that its page can't be had; without a connection nobody asks for it.
  const isOutOfReach = !isConnected && !hasLoaded;
  // From 0 to 1. Progress that the page reports can only raise it; a new load sets it back.
  const [percent, setPercent] = useState(0);
  // Replaced by each report of the page. Until the first one both buttons of the bar are disabled.
  const [history, setHistory] = useState({ canGoBack: false, canGoForward: false });
  const hasInvites = useAppSelector(completionSelector);
  // The invitation is the member's own: without their login the page stands alone.
  const offersInvitation = Boolean(authToken) && isInvitationPage(source);
  // Keeps the answer of the first render, so a later change of address or login neither fetches
  // nor resets. `offersInvitation` goes on following the props and decides about the buttons.
  const [opensOnInvitation] = useState(offersInvitation);

  // Fetch and reset belong together: a view that never asked for the invitation doesn't clear it
  // for others when it goes.
  useEffect(() => {
    if (!opensOnInvitation) return undefined;
    dispatch(fetchFriendInvitesRequested());
    return () => void dispatch(resetFriendInvites());
  }, [opensOnInvitation, dispatch]);

  // Each tick covers a tenth of what is left to 0.9: from 0.1 to 0.18, then to 0.252, slower each
  // time and never quite there. The timer ends with the load or with the view.
  useEffect(() => {
    if (!isLoading) return undefined;
    // A browser's frame tells no steps, and a slow page none for long: something moves all the same.
    const creeping = setInterval(() => setPercent((shown) => shown + (0.9 - shown) * 0.1), 300);
    return () => clearInterval(creeping);
  }, [isLoading]);

  useBackButton(() => page.current?.goBack());

  // Out of reach, the page isn't mounted at all. After a failure it stays mounted and only gives
  // up the front, since a retry needs its handle. An address that `isWebAddress` turns down
  // becomes a blank page and gets no login.
  return (
    <StyledContainer as={SafeAreaView} edges={['bottom']}>
      {isLoading && !isOutOfReach && <WebViewLoading percent={percent} />}
      {!isOutOfReach && (
        // Android draws a page of its own for one that can't be had.
        <FrontView isInFront={!hasFailed} style={styles.fill}>
          <Page
            {...props}
            ref={page}
            source={{
              ...source,
              uri: isWebAddress(source.uri) ? withLogin(source.uri, authToken) : 'about:blank',
            }}
            userAgent={userAgent || `${device.platformType}_webview iPhone`}
            onLoadStart={() => {
              setLoading(true);
              // At 0 the bar would have no width. Starting over also keeps the `Math.max` below
              // from holding on to the last page's value.
              setPercent(0.1);
            }}
            onLoadProgress={(told) => setPercent((shown) => Math.max(told, shown))}
            onLoadEnd={() => {
              setLoading(false);
              setLoaded(true);
            }}
            onError={() => {
              setPercent(1);
              setLoading(false);
              // Only a retry clears this, so a load end that follows the error doesn't uncover the
              // page.
              setFailed(true);
            }}
            onNavigationStateChange={setHistory}
          />
        </FrontView>
      )}
      {(isOutOfReach || hasFailed) && (
        <StyledFailure>
          <FailedView
            imageSource={picture}
            onRetry={() => {
              // Brings the page to the front again before it reloads. Without a connection there
              // may be no page to reload; it is then mounted as soon as the connection is back.
              setFailed(false);
              page.current?.reload();
            }}
          />
        </StyledFailure>
      )}
      {offersInvitation && hasInvites && <ThirdPartyArea />}
      {device.os === 'ios' && showStateChangeBar && (
        <>
          <StyledBorder />
          <StyledStateChangeBarWrapper>
            <StyledStateChangeButton
              accessibilityRole="button"
              accessibilityLabel={t('common.Return')}
              disabled={!history.canGoBack}
              onPress={() => page.current?.goBack()}
            >
              <StyledStateChageImage source={history.canGoBack ? backOn : backOff} />
            </StyledStateChangeButton>
            <StyledStateChangeButton
              accessibilityRole="button"
              accessibilityLabel={t('common.next')}
              disabled={!history.canGoForward}
              onPress={() => page.current?.goForward()}
            >
              <StyledStateChageImage source={history.canGoForward ? forwardOn : forwardOff} />
            </StyledStateChangeButton>
          </StyledStateChangeBarWrapper>
        </>
      )}
    </StyledContainer>
  );
}
