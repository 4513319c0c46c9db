import { addKnownRoutes } from '@/routes/knownRoutes';
import { RouteName } from '@/routes/routeName';

import { shownGroups } from './groups';

jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://api.test', MAIN_API_ID_URL: 'https://id.api.test' },
}));

const rowsOf = (country: 'JP' | 'ID') =>
  shownGroups(country).map(({ title, rows }) => [title, ...rows.map(({ name }) => name)]);

it('offers the screens that there are, and phone numbers only where members have one', () => {
  addKnownRoutes([RouteName.ChangePassword, RouteName.ConfirmPhoneNumber]);
  expect(rowsOf('JP')).toEqual([['AccountSettings', 'passwordSetting', 'confirmPhoneNumber']]);
  expect(rowsOf('ID')).toEqual([['AccountSettings', 'passwordSetting']]);
  addKnownRoutes([RouteName.FootprintSetting, RouteName.WebPage]);
  expect(rowsOf('JP').map(([title]) => title)).toEqual([
    'AccountSettings',
    'PaymentInformation',
    'PrivacyInformation',
    'Supports',
    'Other',
  ]);
});
