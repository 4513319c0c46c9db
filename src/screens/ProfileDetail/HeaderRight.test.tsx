import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { updateProfile } from '@/features/profileDetail/actions';
import { ResearchSaga } from '@/features/research/saga';
import { showAlert } from '@/platform/alert/alert';
import { testStore } from '@/store/testStore';

import { HeaderRight } from './HeaderRight';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));

const research = 'POST /v1/users/research';

it('takes no second request for research on a member until the first is answered, be it refused', async () => {
  const answers: ((reply: { body: unknown }) => void)[] = [];
  const { store, settle, callsTo } = testStore([ResearchSaga], {
    [research]: () => new Promise((answer) => answers.push(answer)),
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ userId: 7, isVip: true } as MyProfile));
  for (const userId of [8, 9]) store.dispatch(updateProfile(userId, { isResearchFree: false }));
  const profileOf = (userId: number) => (
    <Provider store={store}>
      <HeaderRight params={{ userId }} />
    </Provider>
  );
  const { rerender } = await render(profileOf(8));
  const ask = async () => {
    jest.mocked(showAlert).mockClear();
    await fireEvent.press(screen.getByLabelText('Ask for research?'));
    await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.at(-1)?.onPress?.());
    await act(() => settle());
    return callsTo(research).length;
  };
  expect(await ask()).toBe(1);
  expect(await ask()).toBe(1);
  expect(showAlert).not.toHaveBeenCalled();
  // It holds up nobody else's, whose answer then frees no other than theirs.
  await rerender(profileOf(9));
  expect(await ask()).toBe(2);
  answers[1]!({ body: { result: true } });
  await act(() => settle());
  expect(await ask()).toBe(3);
  await rerender(profileOf(8));
  expect(await ask()).toBe(3);
  answers[0]!({ body: { result: false, message: 'No points', error_code: 8 } });
  await act(() => settle());
  expect(await ask()).toBe(4);
});

it('promises the one free research to nobody else as long as nobody can tell whether it is used up', async () => {
  const answers: ((reply: { body: unknown }) => void)[] = [];
  const { store, settle } = testStore([ResearchSaga], {
    [research]: () => new Promise((answer) => answers.push(answer)),
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ userId: 7, isVip: true } as MyProfile));
  store.dispatch(updateProfile(8, { isResearchFree: true }));
  const profileOf = (userId: number) => (
    <Provider store={store}>
      <HeaderRight params={{ userId }} />
    </Provider>
  );
  const { rerender } = await render(profileOf(8));
  const priceInSight = async () => {
    await fireEvent.press(screen.getByLabelText('Ask for research?'));
    return jest.mocked(showAlert).mock.lastCall?.[1];
  };
  expect(await priceInSight()).toMatch(/free/);
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.at(-1)?.onPress?.());
  // Her profile comes while the service hasn't yet heard of the first request.
  await act(async () => void store.dispatch(updateProfile(9, { isResearchFree: true })));
  await rerender(profileOf(9));
  expect(await priceInSight()).toMatch(/30 points/);
  await act(() => settle());
  answers[0]!({ body: 'nobody can read this' });
  await act(() => settle());
  expect(await priceInSight()).toMatch(/30 points/);
});
