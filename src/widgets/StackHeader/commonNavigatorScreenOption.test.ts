import { foregroundValidateSucceeded } from '@/features/foregroundValidation/actions';
import type { ForegroundValidateSuccess } from '@/features/foregroundValidation/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { currentRouteName } from '@/routes/navigationRef';
import { testStore } from '@/store/testStore';
import { theme } from '@/theme/theme';

import { commonNavigatorScreenOption } from './commonNavigatorScreenOption';
import { getTitleStyle } from './headerBuilders';

jest.mock('@/routes/navigationRef', () => ({ currentRouteName: jest.fn() }));

const flag = (enabled: boolean) => ({ enabled, name: 'user_list_gold_vip_color_enabled' });
const gold = { goldChargingMember: true, isVip: false };
const vip = { goldChargingMember: false, isVip: true };
const free = { goldChargingMember: false, isVip: false };

it.each([
  ['SearchResultWomanRecommended', gold, [flag(true)], 'premium'],
  ['GenreList', vip, [flag(true), flag(false)], 'premium'],
  ['GenreList', free, [flag(true)], 'white'],
  ['Likes', gold, [flag(true)], 'white'],
  ['GenreList', gold, [flag(false), flag(true)], 'white'],
  ['GenreList', gold, [], 'white'],
  ['GenreList', undefined, [flag(true)], 'white'],
  [undefined, gold, [flag(true)], 'white'],
])('on %s a member with %j and %j has a %s header', (route, profile, featureFlags, look) => {
  jest.mocked(currentRouteName).mockReturnValue(route);
  const { store } = testStore([]);
  store.dispatch(foregroundValidateSucceeded({ featureFlags } as unknown as ForegroundValidateSuccess));
  if (profile) store.dispatch(fetchMyProfileSuccess(profile as MyProfile));
  expect(commonNavigatorScreenOption().headerStyle.backgroundColor).toBe(
    (look === 'premium' ? theme.colors.premiumAppBackground : theme.colors.white).hex,
  );
});

it.each([
  ['SearchResultWoman', gold, 'premium'],
  ['SearchResultWoman', free, 'white'],
  ['MainUserProfile', gold, 'white'],
])('over the tab %s a member with %j has a %s header, wherever they come from', (screen, profile, look) => {
  jest.mocked(currentRouteName).mockReturnValue('SearchResultWomanRecommended');
  const { store } = testStore([]);
  const featureFlags = [flag(true)];
  store.dispatch(foregroundValidateSucceeded({ featureFlags } as unknown as ForegroundValidateSuccess));
  store.dispatch(fetchMyProfileSuccess(profile as MyProfile));
  const route = { key: 'tabs', name: 'BottomTabNavigator', params: { screen } };
  const { premiumAppBackground, white } = theme.colors;
  const { headerStyle, headerTintColor } = getTitleStyle(route);
  expect(headerStyle.backgroundColor).toBe((look === 'premium' ? premiumAppBackground : white).hex);
  expect(headerTintColor === white.hex).toBe(look === 'premium');
});
