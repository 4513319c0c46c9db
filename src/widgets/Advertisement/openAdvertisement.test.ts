/*
 * Checks where a tapped advertisement leads, by its link and browser setting, and what the service
 * is told about the tap. Links, alerts and navigation are mocked, so each case compares the calls
 * that `openAdvertisement` made with the one that was expected.
 */
import { showAlert } from '@/platform/alert/alert';
import { openLink } from '@/platform/links/links';
import { AccessFrom } from '@/routes/billingPages';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';

import { openAdvertisement } from './openAdvertisement';

// Jest lifts these mocks above the imports, so the modules under test load with them. The web
// address set here is what makes the `quorel.example` link below count as the service's own and
// receive the extra parameters, while `shop.example` stays as it is.
jest.mock('@/platform/settings/settings', () => ({
  settings: { QUOREL_WEB_URL: 'https://quorel.example', MAIN_API_URL: '', MAIN_API_ID_URL: '' },
}));
jest.mock('@/platform/links/links', () => ({ openLink: jest.fn() }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

const ownPage = '/webpages/premium';
/**
 * The key, `page` or `link`, tells the test which of the two ways out to expect.
 */
const toPage = (page: object) => ({ page });
const outside = (link: string) => ({ link });
/**
 * The path stays bare, and origin and position travel beside it as route parameters. The position
 * is text, though the test passes the number 3.
 */
const titled = { webPage: { title: 'Gold', path: ownPage }, accessFrom: 'topbanner', index: '3' };

// The third of a strip says so wherever the service reads it.
it.each([
  ['a deep link', 'quorel://boost', true, outside('quorel://boost')],
  [
    'a deep link to a page',
    'quorel://open-webview/%2Fsale',
    false,
    outside('quorel://open-webview/%2Fsale%3Faccess_from=topbanner&access_index=3'),
  ],
  ['a page of the service', ownPage, false, toPage(titled)],
  ['a page of the service, whatever the browser setting says', ownPage, true, toPage(titled)],
  [
    'a web address inside the client',
    'https://shop.example/a',
    false,
    toPage({ url: 'https://shop.example/a' }),
  ],
  ['a web address outside the client', 'https://shop.example/a', true, outside('https://shop.example/a')],
  [
    'the service’s own address outside the client',
    'https://quorel.example/sale?x=1',
    true,
    outside('https://quorel.example/sale?x=1&access_from=topbanner&access_index=3'),
  ],
])('an advertisement leads to %s', async (_, link, useExternalBrowser, expected) => {
  // The code chains on the result of `openLink`, so the mock has to return a promise.
  jest.mocked(openLink).mockResolvedValue(undefined);
  await openAdvertisement({ link, text: 'Gold', useExternalBrowser }, AccessFrom.TopBanner, 3);
  // Both ways out are compared, so a case also fails when the other one was used. This needs mocks
  // without calls from earlier cases.
  expect({
    page: jest.mocked(navigateTo).mock.lastCall,
    link: jest.mocked(openLink).mock.lastCall?.[0],
  }).toEqual({
    page: 'page' in expected ? [RouteName.WebPage, expected.page] : undefined,
    link: 'link' in expected ? expected.link : undefined,
  });
});

it('says so when nothing opens what an advertisement leads to', async () => {
  jest.mocked(openLink).mockRejectedValue(new Error('No app'));
  // This scheme isn't the client's own, so the link takes the path that reports a failure; a
  // failing deep link of the client would stay silent.
  await openAdvertisement({ link: 'unknown://a', text: '', useExternalBrowser: true }, AccessFrom.TopBanner);
  expect(showAlert).toHaveBeenCalledTimes(1);
});
