/*
 * Exercises the web page screen with a test store and a mocked web view. The mock records the
 * props of each render, so a test can read the loaded address from the latest call and fire the
 * page's callbacks by hand. Apart from the header titles, the cases start with open, which logs a
 * member in, sets the passcode status and renders. They cover addresses and login, failed loads,
 * lost connections, the back button, invitations and the refresh on closing.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { UnknownAction } from 'redux';

import { fetchFriendInvitesSucceeded } from '@/features/friendInvites/actions';
import type { FriendInvite } from '@/features/friendInvites/records';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { networkOffline, networkOnline } from '@/features/netInfo/actions';
import { changeStatusRequested, PasscodeStatus } from '@/features/numberScreen/actions';
import { t } from '@/localization/translate';
import { onBackButton } from '@/platform/backButton/backButton';
import type { WebViewProps } from '@/platform/webView/contract';
import type { RouteParams } from '@/routes/params';
import { WebPageDictionary } from '@/routes/webPages';
import { testStore } from '@/store/testStore';

import { WebPage, WebPageOptions } from './WebPage';

/**
 * The prefix mock matters: Jest lifts jest.mock above the imports and lets its factories refer
 * only to outer variables named this way.
 */
const mockPage = jest.fn<null, [WebViewProps]>(() => null);
const mockGoBack = jest.fn();
const mockReload = jest.fn();
jest.mock('@/platform/webView/WebView', () => ({
  WebView: (props: WebViewProps) => {
    // React is required inside the factory, as the lifted code may not reach for an import of the
    // file.
    const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
    // Fills the ref with the methods of a real web view, so calls to goBack and reload can be
    // counted. goForward is there to complete the set and does nothing.
    useImperativeHandle(props.ref, () => ({ goBack: mockGoBack, goForward() {}, reload: mockReload }));
    return mockPage(props);
  },
}));
// Returns an empty function in place of the one that would unsubscribe. The handler passed in
// stays in the mock's calls, from where a test can press the button.
jest.mock('@/platform/backButton/backButton', () => ({ onBackButton: jest.fn(() => () => {}) }));
jest.mock('@/platform/settings/settings', () => ({
  settings: {
    MAIN_API_URL: 'https://quorel.example/api',
    MAIN_API_ID_URL: '',
    QUOREL_WEB_URL: 'https://quorel.example',
  },
}));

/**
 * The screen counts as focused unless a test overrides a single call.
 */
const isFocused = jest.fn(() => true);

async function open(params: RouteParams['WebPage'], status: PasscodeStatus = PasscodeStatus.Unset) {
  const test = testStore([]);
  // Login and passcode status are dispatched before rendering, so the very first render already
  // decides with both whether a token goes along.
  test.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  test.store.dispatch(changeStatusRequested(status));
  await render(
    <Provider store={test.store}>
      <NavigationContext value={{ isFocused } as never}>
        <WebPage route={{ key: 'page', name: 'WebPage', params }} />
      </NavigationContext>
    </Provider>,
  );
  // The latest call holds the props of the latest render. The address is undefined if no web view
  // was rendered at all.
  return { ...test, address: mockPage.mock.lastCall?.[0].source.uri };
}

const support = 'https://quorel.example//webpages/support';

// Each row gives a name, the route parameters, the passcode status and the exact address expected,
// so the order of the query matters too: origin, preview, then token. The third address contains
// the service's own address in its query; a check that merely searched the text would add the
// login there. That row also shows that accessFrom is not added to a given url.
it.each<[string, RouteParams['WebPage'], PasscodeStatus, string]>([
  [
    'a page of the service with where it was tapped',
    { webPage: WebPageDictionary.Support, accessFrom: 'topbanner', index: 2 },
    PasscodeStatus.Unset,
    `${support}?access_from=topbanner&access_index=2&preview=ios&auth_token=T`,
  ],
  [
    'no login over the passcode lock',
    { webPage: WebPageDictionary.Support },
    PasscodeStatus.Locked,
    `${support}?preview=ios`,
  ],
  [
    'an address as it is, and no login to strangers',
    { url: 'https://elsewhere.example/?a=https://quorel.example', accessFrom: 'topbanner' },
    PasscodeStatus.Unset,
    'https://elsewhere.example/?a=https://quorel.example',
  ],
  ['no script', { url: 'javascript:alert(1)' }, PasscodeStatus.Unset, 'about:blank'],
])('loads %s', async (_, params, status, address) => {
  expect((await open(params, status)).address).toBe(address);
});

const failure = t('emptyView.failed.Title');

it('says so when the page can’t be had, and tries again when the member wants it', async () => {
  await open({ webPage: WebPageDictionary.Support });
  // Plays the part of a web view whose load failed. act applies the resulting state before the
  // text is looked for.
  await act(async () => mockPage.mock.lastCall?.[0].onError?.());
  expect(screen.getByText(failure)).toBeTruthy();
  await fireEvent.press(screen.getByText(t('emptyView.failed.Button')));
  expect(screen.queryByText(failure)).toBeNull();
  // Trying again must do both: take the notice away and reload the existing view through its ref.
  expect(mockReload).toHaveBeenCalledTimes(1);
});

it('asks for no page without a connection, and keeps one that is there', async () => {
  const { store } = await open({ webPage: WebPageDictionary.Support });
  const goes = (action: UnknownAction) => act(async () => void store.dispatch(action));
  await goes(networkOffline());
  expect(screen.getByText(failure)).toBeTruthy();
  await goes(networkOnline());
  expect(screen.queryByText(failure)).toBeNull();
  // Marks the page as loaded. The first loss of connection came before this and showed the
  // failure; the second comes after it and must leave the page in view.
  await act(async () => mockPage.mock.lastCall?.[0].onLoadEnd?.());
  await goes(networkOffline());
  expect(screen.queryByText(failure)).toBeNull();
});

it('steps back through the page by the phone’s own button, and never leaves it by that', async () => {
  await open({ webPage: WebPageDictionary.Support });
  // Takes the handler that was registered last, the one with the current state of the screen.
  const press = jest.mocked(onBackButton).mock.lastCall?.[0];
  // True tells the platform that the press has been dealt with, so the screen isn't closed as
  // well.
  expect(press?.()).toBe(true);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  // A screen that was opened over it has its own way back.
  isFocused.mockReturnValueOnce(false);
  // False passes the press on. The count of goBack stays at one, which shows that the page
  // underneath did not move.
  expect(press?.()).toBe(false);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

// A page's own title wins over the link's. %E3%83%9D is the percent-encoded UTF-8 form of ポ, a
// lone % can't be decoded, and the word undefined counts as no title; the last two fall back to
// the default.
it.each([
  [{ webPage: WebPageDictionary.Support, deeplinkTitle: 'Mine' }, WebPageDictionary.Support.title],
  [{ deeplinkTitle: '%E3%83%9D' }, 'ポ'],
  [{ deeplinkTitle: 'undefined' }, t('webPage.DefaultHeaderTitle')],
  [{ deeplinkTitle: '%' }, t('webPage.DefaultHeaderTitle')],
])('is titled by the page, or else by the link: %j', (params, title) => {
  expect(WebPageOptions({ route: { key: 'page', name: 'WebPage', params } })).toMatchObject({ title });
});

const invitation = { url: 'https://quorel.example/webpages/friend_invites' };

it('shows nobody the member’s invitation over the passcode lock', async () => {
  const { store, actionTypes } = await open(invitation, PasscodeStatus.Locked);
  expect(actionTypes()).not.toContain('FetchFriendInvitesRequest');
  // Puts an invitation into the store although none was requested, to show that the lock itself
  // hides the button and not just the lack of data.
  await act(async () => void store.dispatch(fetchFriendInvitesSucceeded({} as FriendInvite)));
  expect(screen.queryByText('LINE')).toBeNull();
});

it('offers to pass on an invitation on its page alone, and fetches it anew next time', async () => {
  const { store, actionTypes } = await open(invitation);
  expect(actionTypes()).toContain('FetchFriendInvitesRequest');
  // Being on the invitation's page is not enough: the button waits for the fetched invitation,
  // which is dispatched next.
  expect(screen.queryByText('LINE')).toBeNull();
  await act(async () => {
    store.dispatch(fetchFriendInvitesSucceeded({ lineShareLink: 'https://line.example' } as FriendInvite));
  });
  await fireEvent.press(screen.getByText('LINE'));
  await screen.unmount();
  // Unmounting has to reset completion, or the next visit would take the old invitation for a
  // fresh one.
  expect(store.getState().friendInvites.completion).toBe(false);
});

it('has the profile asked for once it has closed: a link may have led to a page that sells a plan', async () => {
  const { actionTypes } = await open({ url: 'https://quorel.example/webpages/quorel_plus' });
  // The refresh belongs to closing, so the actions are looked at only after the screen is gone.
  await screen.unmount();
  expect(actionTypes()).toContain('RefreshMyProfile');
});
