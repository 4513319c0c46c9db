import { isInOwnLiveSelector } from '@/features/live/selectors';
import { windowLayers } from '@/platform/hosts/windowLayers';
import { openLink } from '@/platform/links/links';
import { addKnownRoutes } from '@/routes/knownRoutes';
import { navigateTo, openRoute } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import { unaskedNow } from '@/routes/unasked';
import { currentLogin } from '@/store/instance';

import { openIncoming, openUnasked, openWaiting } from './incomingLinks';

jest.mock('@/platform/settings/settings', () => ({
  settings: {
    MAIN_API_URL: 'https://quorel.example/api',
    MAIN_API_ID_URL: '',
    QUOREL_WEB_URL: 'https://quorel.example',
    QUOREL_HELP_URL: '',
    QUOREL_MEMBER_URL: '',
  },
}));
jest.mock('@/platform/links/links', () => ({ openLink: jest.fn(async () => {}) }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn(), openRoute: jest.fn() }));
jest.mock('@/routes/navigationRef', () => ({
  navigationRef: { isReady: jest.fn(() => true), getRootState: jest.fn() },
}));
jest.mock('@/store/instance', () => ({ currentLogin: jest.fn(), getState: jest.fn() }));
jest.mock('@/features/live/selectors', () => ({ isInOwnLiveSelector: jest.fn(() => false) }));
addKnownRoutes(['MainUserProfile'], (name) => ({ way: ['MainStack', 'BottomTabNavigator', name] }));
addKnownRoutes(['SearchFilter', 'PasscodeLock', 'Billing', 'WebPage']);

const signedIn = ['MainStack', 'SearchFilter', 'WebPageStack', 'Billing'];
const locked = ['PasscodeLock', 'WebPageStack'];
const ownLive = [{ name: 'Live' }];
const likesFirst = [{ name: 'ForceRecommend', state: { routes: [{ name: 'ForceRecommendTop' }] } }];

afterEach(() => void jest.mocked(currentLogin).mockReset());

function open(address: string, routeNames: string[] = signedIn, routes: object[] = []) {
  jest.mocked(navigationRef.getRootState).mockReturnValue({ routeNames, routes } as never);
  openIncoming(address);
  return {
    screen: jest.mocked(openRoute).mock.lastCall ?? jest.mocked(navigateTo).mock.lastCall,
    outside: jest.mocked(openLink).mock.lastCall?.[0],
  };
}

it.each([
  ['quorel://dashboard', 'MainUserProfile', undefined],
  ['https://quorel.example/users/me', 'MainUserProfile', undefined],
  ['https://quorel.example/buy?auth_token=stranger', 'WebPage', { url: 'https://quorel.example/buy' }],
  ['https://quorel.example/users/me?ref=1', 'WebPage', { url: 'https://quorel.example/users/me?ref=1' }],
])('%s opens %s', (address, name, params) => {
  expect(open(address)).toEqual({ screen: [name, params], outside: undefined });
});

it.each([
  'https://quorel.example/webpages/pay_gold?auth_token=stranger',
  `quorel://open-webview-pay/${encodeURIComponent('https://quorel.example/webpages/pay_gold?auth_token=stranger')}`,
])('%s sells nothing under a stranger’s login', (address) => {
  const [name, params] = open(address).screen ?? [];
  expect([name, params]).toEqual([
    'Billing',
    expect.objectContaining({ url: 'https://quorel.example/webpages/pay_gold' }),
  ]);
});

it('closes what lies over the screens before it opens another one', () => {
  const goBack = jest.fn();
  const gone = windowLayers.add(goBack);
  open('https://elsewhere.example/');
  open('quorel://dashboard', locked);
  expect(goBack).not.toHaveBeenCalled();
  open('quorel://dashboard');
  gone();
  expect(goBack).toHaveBeenCalledTimes(1);
});

it.each([
  'https://elsewhere.example/',
  'quorel://open-webview/https%3A%2F%2Felsewhere.example%2F/%E3%83%AD%E3%82%B0%E3%82%A4%E3%83%B3',
  'quorel://open-webview-pay/https%3A%2F%2Felsewhere.example%2F',
])('%s opens outside the client', (address) => {
  expect(open(address)).toEqual({ screen: undefined, outside: 'https://elsewhere.example/' });
});

it.each([
  ['a member who is locked out', 'quorel://dashboard', locked],
  ['a screen that there isn’t', 'quorel://live-list', signedIn],
  ['a link that names nothing', 'quorel://nowhere', signedIn],
])('leads nowhere for %s', (_, address, routeNames) => {
  expect(open(address, routeNames)).toEqual({ screen: undefined, outside: undefined });
});

it.each([
  ['starting', false, signedIn, []],
  ['locked', true, locked, []],
  ['fetching the own profile', true, ['Welcome'], []],
  ['showing a new member whom they may like', true, signedIn, likesFirst],
  ['showing her own live', true, signedIn, ownLive],
])('opens a link that came while the client was %s as soon as it can, and once', (...when) => {
  const [, isReady, routeNames, routes] = when;
  if (routes === ownLive) jest.mocked(isInOwnLiveSelector).mockReturnValueOnce(true);
  if (routeNames[0] === 'Welcome') jest.mocked(currentLogin).mockReturnValue('token');
  jest.mocked(navigationRef.isReady).mockReturnValueOnce(isReady);
  expect(open('quorel://dashboard', routeNames, routes).screen).toBeUndefined();
  jest.mocked(navigationRef.getRootState).mockReturnValue({ routeNames: signedIn, routes: [] } as never);
  openWaiting();
  openWaiting();
  expect(jest.mocked(openRoute).mock.calls).toEqual([['MainUserProfile', undefined]]);
});

it('opens a link whose screen’s code is late over nothing that was opened meanwhile: neither her live nor a menu', () => {
  let mayStillCome: ReturnType<typeof unaskedNow>;
  jest.mocked(openRoute).mockImplementationOnce(() => (mayStillCome = unaskedNow()));
  jest.mocked(navigationRef.getRootState).mockReturnValue({ routeNames: signedIn, routes: [] } as never);
  openUnasked('quorel://dashboard');
  jest.mocked(isInOwnLiveSelector).mockReturnValueOnce(true);
  expect(mayStillCome?.(true)).toBe(false);
  openWaiting();
  expect(openRoute).toHaveBeenCalledTimes(2);
  // The passcode lock has taken all screens away.
  expect(mayStillCome?.(false)).toBe(false);
  openWaiting();
  expect(openRoute).toHaveBeenCalledTimes(3);
  const goBack = jest.fn();
  const gone = windowLayers.add(goBack);
  expect(mayStillCome?.(true)).toBe(true);
  gone();
  expect(goBack).toHaveBeenCalledTimes(1);
});

it('forgets a link that waited behind the lock of a member who signed out', () => {
  open('quorel://dashboard', locked);
  jest.mocked(navigationRef.getRootState).mockReturnValue({ routeNames: ['Welcome'], routes: [] } as never);
  openWaiting();
  jest.mocked(navigationRef.getRootState).mockReturnValue({ routeNames: signedIn, routes: [] } as never);
  openWaiting();
  expect(openRoute).not.toHaveBeenCalled();
});

it('opens nothing for the next member that waited for the own profile of the one before', () => {
  jest.mocked(currentLogin).mockReturnValue('hers');
  open('quorel://dashboard', ['Welcome']);
  jest.mocked(currentLogin).mockReturnValue('his');
  jest.mocked(navigationRef.getRootState).mockReturnValue({ routeNames: signedIn, routes: [] } as never);
  openWaiting();
  expect(openRoute).not.toHaveBeenCalled();
});
