/*
 * Checks the colours of tab labels for different members, with the premium look on or off. The
 * first test renders an underlined label focused and unfocused and reads the colours from the
 * drawn tree. The second calls pillGradient directly to compare ranks.
 */
import { render, screen } from '@testing-library/react-native';

import { foregroundValidateSucceeded } from '@/features/foregroundValidation/actions';
import type { ForegroundValidateSuccess } from '@/features/foregroundValidation/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { testStore } from '@/store/testStore';
import { theme } from '@/theme/theme';

import { pillGradient, purpleToPink } from './gradients';
import { TabBarBottomLineLabel } from './TabBarLabels';

// A plain string makes it a host element that keeps its props, so the gradient's colours can be
// found in the drawn tree.
jest.mock('expo-linear-gradient', () => ({ LinearGradient: 'LinearGradient' }));

/**
 * The same yellow twice: gold is a gradient without a visible change.
 */
const gold = [theme.colors.meetupYellow.hex, theme.colors.meetupYellow.hex];
const goldMan = { gender: 'male', goldChargingMember: true, isVip: false };

it.each([
  ['a gold man', goldMan, true, true, gold],
  ['a gold man where the look is turned off', goldMan, false, true, purpleToPink.colors],
  ['a gold man on a bar without the premium ground', goldMan, true, false, purpleToPink.colors],
  ['a gold woman', { ...goldMan, gender: 'female' }, true, true, purpleToPink.colors],
  ['a man without a plan', { ...goldMan, goldChargingMember: false }, true, true, purpleToPink.colors],
  ['somebody who has not signed up', undefined, true, true, purpleToPink.colors],
])('%s sees the tabs in colours that can be read there', async (_, profile, enabled, premium, colors) => {
  // No Provider is rendered, as the label reads the store through getState while drawing. Flags
  // and profile must therefore be dispatched before the render.
  const { store } = testStore([]);
  const featureFlags = [{ enabled, name: 'user_list_gold_vip_color_enabled' }];
  store.dispatch(foregroundValidateSucceeded({ featureFlags } as unknown as ForegroundValidateSuccess));
  // Without this dispatch the store has no profile, which is the case of somebody who hasn't
  // signed up.
  if (profile) store.dispatch(fetchMyProfileSuccess(profile as unknown as MyProfile));
  await render(<TabBarBottomLineLabel label="New" focused labelCount={4} premium={premium} />);
  const drawn = JSON.stringify(screen.toJSON());
  expect(drawn).toContain(`"colors":${JSON.stringify(colors)}`);

  await render(<TabBarBottomLineLabel label="Old" focused={false} labelCount={4} premium={premium} />);
  // Compares by reference, which works because the table passes the gold array itself. Only that
  // row expects white for the unfocused label, and the others heavy gray.
  const other = colors === gold ? theme.colors.white : theme.colors.heavyGray;
  expect(screen.getByText('Old')).toHaveStyle({ color: other.hex });
});

it('VIP goes before gold, and neither shows unless the bar asks for it', () => {
  const both = { isVip: true, goldChargingMember: true };
  const gold = { isVip: false, goldChargingMember: true };
  // A member with both plans must not get the gold pill, so VIP has to be checked first.
  expect(pillGradient(true, both)).not.toEqual(pillGradient(true, gold));
  expect(pillGradient(true, gold)).not.toEqual(purpleToPink);
  expect(pillGradient(false, both)).toEqual(purpleToPink);
});
