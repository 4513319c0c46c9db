import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { openLink } from '@/platform/links/links';

import { AccessFrom } from './billingPages';
import { navigateTo } from './navigateTo';
import { openContentLink } from './openContentLink';

jest.mock('@/platform/settings/settings', () => ({
  settings: {
    MAIN_API_URL: 'https://quorel.example/api',
    MAIN_API_ID_URL: 'https://id.quorel.example/api',
    QUOREL_WEB_URL: 'https://quorel.example',
  },
}));
jest.mock('@/platform/links/links', () => ({ openLink: jest.fn() }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('./navigateTo', () => ({ navigateTo: jest.fn() }));

beforeEach(() => {
  jest.mocked(openLink).mockReset().mockResolvedValue(undefined);
  jest.mocked(navigateTo).mockReset();
});

const site = 'https://quorel.example';
const from = 'access_from=message_detail';
const shown = () => jest.mocked(navigateTo).mock.calls.map(([, params]) => params);
const opened = () => jest.mocked(openLink).mock.calls.flat();

it.each([
  ['quorel://dashboard', 'quorel://dashboard'],
  [`${site}/users/me`, 'quorel://dashboard'],
  ['quorel://open-webview/https%3A%2F%2Fa', `quorel://open-webview/https%3A%2F%2Fa%3F${from}`],
  ['https://elsewhere.example/page', 'https://elsewhere.example/page'],
  [`https://elsewhere.example/?page=${site}`, `https://elsewhere.example/?page=${site}`],
  ['https://quorel.example@elsewhere.example/page', 'https://quorel.example@elsewhere.example/page'],
])('a tap on %s in a message hands over %s', async (link, address) => {
  await openContentLink(link, AccessFrom.MessageDetail);
  expect(opened()).toEqual([address]);
  expect(shown()).toEqual([]);
});

it('shows the service’s pages inside the client, never under the login of whoever sent the link', async () => {
  await openContentLink(`${site}/webpages/support?auth_token=stranger`, AccessFrom.MessageDetail);
  expect(shown()).toEqual([{ url: `${site}/webpages/support?${from}` }]);
  expect(opened()).toEqual([]);
});

it('opens a mission’s page under its own title', async () => {
  await openContentLink(`${site}/webpages/pay_gold`);
  expect(opened()).toEqual([expect.stringMatching(/^quorel:\/\/open-webview-pay\/.*pay_gold\//)]);
});

it('leaves the client for what is meant for the browser, and says so if nothing opens it', async () => {
  const open = () =>
    openContentLink(`${site}/users/me`, AccessFrom.MypageBanners, { useExternalBrowser: true });
  await open();
  expect(opened()).toEqual([`${site}/users/me?access_from=mypage_banners`]);
  jest.mocked(openLink).mockRejectedValue(new Error('Nothing opens it'));
  await expect(openContentLink('tel:110', AccessFrom.MessageDetail)).resolves.toBeUndefined();
  expect(showAlert).not.toHaveBeenCalled();
  await open();
  expect(showAlert).toHaveBeenCalledWith(undefined, t('common.NoApp'));
});
