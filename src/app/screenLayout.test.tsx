import { fireEvent, render, screen } from '@testing-library/react-native';
import { Fragment } from 'react';
import { Text } from 'react-native';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { crashReports } from '@/platform/crashReports/crashReports';
import { testStore } from '@/store/testStore';

import { screenLayout, tabLayout, tabsLayout } from './screenLayout';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

let isBroken = true;
beforeEach(() => (isBroken = true));
function Screen() {
  if (isBroken) throw new Error('Nothing to draw');
  return <Text>Here</Text>;
}

const goBack = jest.fn();
const route = { key: '1', name: 'Settings' };
const over = (canGoBack: boolean) =>
  screenLayout({ route, children: <Screen />, navigation: { canGoBack: () => canGoBack, goBack } });

function signedIn() {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store } = testStore([]);
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return () => store.getState().login.token;
}

it('tries again, and lets go of what keeps failing', async () => {
  const token = signedIn();
  await render(over(true));
  expect(crashReports.report).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByText('Try again'));
  await fireEvent.press(screen.getByText('Return'));
  expect(goBack).toHaveBeenCalledTimes(1);
  isBroken = false;
  await fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Here')).toBeTruthy();
  expect(token()).toBe('T');
});

it.each([
  ['a tab', () => tabLayout({ route, children: <Screen /> })],
  ['the first screen', () => over(false)],
])('starts afresh where %s fails again and there is no way back', async (_, layout) => {
  const token = signedIn();
  await render(layout());
  await fireEvent.press(screen.getByText('Try again'));
  expect(token()).toBe('T');
  isBroken = false;
  await fireEvent.press(screen.getByText('Start afresh'));
  expect(token()).toBeUndefined();
  expect(screen.getByText('Here')).toBeTruthy();
});

it('lets neither keys nor reading voices into a tab that was left', async () => {
  const routes = ['Home', 'Likes'].map((name) => ({ key: name, name }));
  const children = routes.map((tab) => (
    <Fragment key={tab.key}>{tabLayout({ route: tab, children: <Text>{tab.name}</Text> })}</Fragment>
  ));
  await render(tabsLayout({ state: { routes, index: 1 }, children }));
  expect(screen.getByText('Likes')).toBeTruthy();
  expect(screen.queryByText('Home')).toBeNull();
});
