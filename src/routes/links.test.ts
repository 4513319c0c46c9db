/*
 * Follows an address from its arrival to the page that is loaded. universalLinkRouter turns web
 * addresses into links of the app's scheme, routeOfLink turns those into a screen with parameters,
 * and withLogin and withoutLogin decide whether a login token stays in an address. Most of it is
 * tables of input and expected text, because the exact spelling of an address matters here. The
 * cases share one set of mocked service addresses and no other state, so they can run in any
 * order.
 */
import { t } from '@/localization/translate';

import { routeOfLink } from './linking';
import { isOnServiceDomain, withLogin, withoutLogin } from './serviceAddress';
import { universalLinkRouter } from './universalLinkRouter';
import { urlWithExtraParams, WebPageDictionary, WebPageURI } from './webPages';

// Jest lifts this call above the imports, so the modules under test see these addresses from the
// start. For the same reason the factory spells them out and can't use `site`, which is set later.
jest.mock('@/platform/settings/settings', () => ({
  settings: {
    MAIN_API_URL: 'https://quorel.example/api',
    MAIN_API_ID_URL: 'https://id.quorel.example/api',
    QUOREL_WEB_URL: 'https://quorel.example',
    QUOREL_HELP_URL: 'https://help.quorel.example',
    QUOREL_MEMBER_URL: 'https://member-site.example',
  },
}));

const site = 'https://quorel.example';
const encodedTitle = (key: string) => encodeURIComponent(t(key));
/**
 * Both parts are encoded, or the slashes in an address would split it into several segments and
 * the pattern ":url/:deeplinkTitle?" would no longer fit.
 */
const pageLink = (address: string, titleKey = 'webPage.DefaultHeaderTitle', path = 'open-webview') =>
  `quorel://${path}/${encodeURIComponent(address)}/${encodedTitle(titleKey)}`;

describe('an address from outside', () => {
  it.each([
    ['QUOREL://dashboard', 'quorel://dashboard'],
    ['quorel://chat/12', 'quorel://chat/12'],
    [`${site}/users/me`, 'quorel://dashboard'],
    ['HTTPS://Quorel.Example:443/users/me', 'quorel://dashboard'],
    [`${site}/users/genre_list`, 'quorel://genre-list'],
    [`${site}/users/me?ref=1`, `${site}/users/me?ref=1`],
    [`${site}/users/me/`, `${site}/users/me/`],
    [`${site}/webpages/support`, pageLink(`${site}/webpages/support`, 'webPage.Support')],
    [`${site}/webpages/unknown`, pageLink(`${site}/webpages/unknown`)],
    [
      `${site}/webpages/pay_gold`,
      pageLink(`${site}/webpages/pay_gold`, 'webPage.DefaultHeaderTitle', 'open-webview-pay'),
    ],
    [`${site}/page/x`, pageLink(`${site}/page/x?preview=ios`)],
    [
      `${site}/pay_page/x?y=1`,
      pageLink(`${site}/pay_page/x?y=1&preview=ios`, 'webPage.DefaultHeaderTitle', 'open-webview-pay'),
    ],
    ['https://help.quorel.example/a', 'https://help.quorel.example/a'],
    ['https://elsewhere.example/users/me', 'https://elsewhere.example/users/me'],
    [
      `https://elsewhere.example/?next=${site}/webpages/support`,
      `https://elsewhere.example/?next=${site}/webpages/support`,
    ],
    ['https://quorel.example.evil.example/webpages/x', 'https://quorel.example.evil.example/webpages/x'],
    ['no address', 'no address'],
    ['', ''],
  ])('%s opens %s', (address, opened) => {
    expect(universalLinkRouter(address)).toBe(opened);
  });
});

describe('a link of our own scheme', () => {
  // A room stays text because of its "+", while members and notices become numbers.
  it.each([
    ['quorel://chat/101+102', 'Chat', { roomId: '101+102' }],
    ['quorel://chat/101+102?isOfficialUser=true', 'Chat', { roomId: '101+102' }],
    ['quorel://userprofile/7', 'ProfileDetail', { userId: 7 }],
    ['quorel://notifications-detail/7', 'NotificationDetail', { notificationId: 7 }],
    ['quorel://user-search-input', 'SearchFilter', undefined],
    ['quorel://genre-list', 'GenreList', undefined],
    ['quorel://open-webview-pay/https%3A%2F%2Fquorel.example%2Fpay', 'Billing', { url: `${site}/pay` }],
  ])('%s names %s', (link, name, params) => {
    // toEqual treats an undefined property as a missing one, so a result without `params` matches
    // the rows that expect undefined.
    expect(routeOfLink(link)).toEqual({ name, params });
  });

  // The refusals come from different steps: no pattern fits, a parameter has the wrong format,
  // decoding throws, the page isn't a web address, or the scheme isn't the app's own.
  it.each([
    'quorel://nowhere',
    'quorel://userprofile/7a',
    'quorel://chat/constructor',
    'quorel://open-webview/%E0%A4%A',
    'quorel://open-webview/javascript%3Aalert(1)',
    'quorel://open-webview-pay/data%3Atext%2Fhtml%2Cx/Title',
    'quorel://open-webview/file%3A%2F%2F%2Fetc%2Fhosts',
    'quorel://open-webview/%2F',
    'quorel://',
    'https://quorel.example/chat/1',
  ])('%s names nothing', (link) => {
    expect(routeOfLink(link)).toBeUndefined();
  });

  // The address already holds "100%25", which the router encodes again as "100%2525". One decoding
  // restores it; a second would turn "%26" into a real "&" and cut the inner query apart. The
  // title is expected in its encoded form.
  it('carries a page address with a query of its own unharmed from router to screen', () => {
    const address = `${site}/page/x?next=${encodeURIComponent('/a?b=1&c=100%')}`;
    const { params } = routeOfLink(universalLinkRouter(address)) ?? {};
    expect(params).toEqual({
      url: `${address}&preview=ios`,
      deeplinkTitle: encodedTitle('webPage.DefaultHeaderTitle'),
    });
  });
});

describe('the login', () => {
  // The token goes before the first "#", since a fragment isn't sent to the server. It replaces
  // one that is already there, but "my_auth_token" is another name and stays.
  it.each([
    [`${site}/webpages/support`, `${site}/webpages/support?auth_token=T`],
    [`${site}/a?b=1#end#?`, `${site}/a?b=1&auth_token=T#end#?`],
    [`${site}/a?auth_token=stranger`, `${site}/a?auth_token=T`],
    [`\n ${site}/a?auth_to\nken=stranger&b=1`, `${site}/a?b=1&auth_token=T`],
    ['https://id.quorel.example/webpages/rule', 'https://id.quorel.example/webpages/rule?auth_token=T'],
    ['https://help.quorel.example/', 'https://help.quorel.example/?auth_token=T'],
    [
      'https://member-site.example/x?my_auth_token=1',
      'https://member-site.example/x?my_auth_token=1&auth_token=T',
    ],
  ])('goes with %s', (address, loaded) => {
    expect(withLogin(address, 'T')).toBe(loaded);
  });

  // Scheme, port and host must all match, and a user name before the host rules an address out.
  // Even another subdomain gets nothing. In the row with the backslash, URL parsers read it as a
  // slash, so the host is evil.example.
  it.each([
    'http://quorel.example/webpages/support',
    'https://quorel.example:8443/webpages/support',
    'https://quorel.example.evil.example/',
    'https://evil.example/quorel.example',
    'https://evil.example/?u=https://quorel.example/',
    'https://quorel.example@evil.example/',
    'https://member:1@quorel.example/',
    'https://evil.example\\@quorel.example/',
    'https://evil.example#@quorel.example/',
    'https://notquorel.example/',
    'https://other.quorel.example/',
    'javascript:location="https://quorel.example/"',
    'data:text/html,https://quorel.example/',
    '//quorel.example/',
    'quorel://dashboard',
    '',
  ])('never goes with %s', (address) => {
    expect(withLogin(address, 'T')).toBe(address);
  });
});

const packed = (address: string) => `quorel://open-webview-pay/${encodeURIComponent(address)}/Gold`;

// Names are compared after tabs and line breaks are dropped and escapes decoded, and brackets or a
// dot don't hide them. Only "&" separates parameters: "a=1;auth_token=stranger" is one piece and
// goes as a whole. The "?" goes with the last parameter. In a packed link the inner address is
// cleaned and encoded again.
it.each([
  [`${site}/purchase?auth_token=stranger&type=point`, `${site}/purchase?type=point`],
  [`${site}/purchase?a=1&auth%5Ftoken=stranger#end`, `${site}/purchase?a=1#end`],
  [`${site}/purchase?auth_token=one&auth_token[]=two`, `${site}/purchase`],
  [`${site}/purchase?auth_to\nken=stranger&type=point`, `${site}/purchase?type=point`],
  [`${site}/purchase?a\tuth%5Ft\roken=stranger`, `${site}/purchase`],
  [`${site}/purchase?a=1;auth_token=stranger`, `${site}/purchase`],
  [`${site}/purchase?auth_token=stranger%`, `${site}/purchase`],
  [`${site}/purchase?auth%5Ftoken=stranger;%`, `${site}/purchase`],
  [`${site}/purchase?[auth_token]=stranger&%5Bauth.token=stranger&type=point`, `${site}/purchase?type=point`],
  [packed(`${site}/purchase?auth_to\nken=stranger`), packed(`${site}/purchase`)],
  [packed(`${site}/purchase?auth_token=stranger`).replace('quorel', 'quo\trel'), packed(`${site}/purchase`)],
  [
    packed(`${site}/purchase?auth_token=stranger`).replace('pay/', 'pay//'),
    packed(`${site}/purchase`).replace('pay/', 'pay//'),
  ],
  [
    packed(`${site}/purchase?auth_token=stranger`).replace('://', ':///'),
    packed(`${site}/purchase`).replace('://', ':///'),
  ],
  [packed(`${site}/purchase?auth_token=stranger&type=point`), packed(`${site}/purchase?type=point`)],
  [packed(`${site}/purchase?auth%5Ftoken=stranger`), packed(`${site}/purchase`)],
])('%s loses the stranger’s login', (address, clean) => {
  expect(withoutLogin(address)).toBe(clean);
});

// Removing a foreign token and adding the reader's are separate decisions. The first three
// addresses don't qualify for the token "T", and the last has none to add, yet all four lose the
// old one.
it.each([
  ['http://quorel.example', 'T'],
  ['https://quorel.example.', 'T'],
  ['https://me@member-site.example', 'T'],
  [site, undefined],
])('no page of %s opens with a stranger’s login, though the reader’s may not travel there', (ours, token) => {
  expect(withLogin(`${ours}/purchase?auth_token=stranger`, token)).toBe(`${ours}/purchase`);
});

// With nothing to remove the text must come back unchanged, even an empty value, a "?" in the
// fragment or broken encoding.
it.each([
  `${site}/a?my_auth_token=1&b=#?`,
  packed(`${site}/a?b=1&c=100%25`),
  'quorel://open-webview/%E0%A4%A',
  '',
])('%s has no login to lose', (address) => expect(withoutLogin(address)).toBe(address));

// The domain has to be the end of the host, after a dot or on its own; finding it somewhere in the
// text isn't enough.
it.each([
  [site, true],
  ['https://help.quorel.example/a', true],
  ['https://evil.example/?quorel.example', false],
  ['https://notquorel.example', false],
  ['javascript:quorel.example', false],
])('%s on the service’s domain: %s', (address, expected) => {
  expect(isOnServiceDomain(address)).toBe(expected);
});

const from = { access_from: 'notifications' };

// Inside a page link the separator must itself be encoded: "%3F" if the inner address has no query
// yet, "%26" if it has one. A plain "?" would belong to the outer link and never reach the page.
// The title stays behind it as its own segment.
it.each([
  ['quorel://dashboard', 'quorel://dashboard'],
  [
    'quorel://open-webview/https%3A%2F%2Fa',
    'quorel://open-webview/https%3A%2F%2Fa%3Faccess_from=notifications',
  ],
  [
    'quorel://open-webview/https%3A%2F%2Fa%3Fb/Title',
    'quorel://open-webview/https%3A%2F%2Fa%3Fb%26access_from=notifications/Title',
  ],
  [`${site}/a?b=1`, `${site}/a?b=1&access_from=notifications`],
  [`${site}/a`, `${site}/a?access_from=notifications`],
  ['https://evil.example/?quorel.example', 'https://evil.example/?quorel.example'],
])('tells the service where %s was tapped', (link, expected) => {
  expect(urlWithExtraParams(link, from)).toBe(expected);
  expect(urlWithExtraParams(link)).toBe(link);
});

it('builds the address of a page on the site of the member’s country', () => {
  const origin = { access_from: 'topbanner', access_index: '2' };
  // The origin's parameters come first, in the order of the object, and the platform comes last.
  expect(WebPageURI('https://id.quorel.example/api', WebPageDictionary.Support, 'android', origin)).toBe(
    'https://id.quorel.example//webpages/support?access_from=topbanner&access_index=2&preview=android',
  );
  // Only the end is compared: this page brings a query of its own, so the platform has to follow
  // with "&".
  expect(WebPageURI('https://quorel.example/api', WebPageDictionary.PurchasePoints30, 'ios')).toMatch(
    /&type=point&preview=ios$/,
  );
});
