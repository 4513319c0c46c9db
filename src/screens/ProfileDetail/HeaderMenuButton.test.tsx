import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { fetchProfileFailed, fetchProfileRequested, updateProfile } from '@/features/profileDetail/actions';
import { t } from '@/localization/translate';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { HeaderMenuButton } from './HeaderMenuButton';

jest.mock('@/platform/actionSheet/actionSheet', () => ({ showActionSheet: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));

it.each([
  [Gender.Woman, ['FollowLiveCast', 'AddToFavorite', 'ReportViolation', 'Block', 'Memo', 'Cancel']],
  [Gender.Man, ['AddToFavorite', 'ReportViolation', 'Block', 'Memo', 'Cancel']],
])('offers what can be done about a member: %s', async (gender, entries) => {
  const { store } = testStore([]);
  store.dispatch(updateProfile(2, { userId: 2, gender, isBlock: false }));
  await render(
    <Provider store={store}>
      <HeaderMenuButton params={{ userId: 2 }} />
    </Provider>,
  );
  await fireEvent.press(screen.getByLabelText(t('common.Menu')));
  expect(jest.mocked(showActionSheet).mock.lastCall?.[0].options).toEqual(
    entries.map((entry) => t(`menuList.${entry}`)),
  );
});

it('reports and blocks somebody whose profile can’t be had, by what the list knew', async () => {
  const { store } = testStore([]);
  await render(
    <Provider store={store}>
      <HeaderMenuButton params={{ userId: 2, name: 'Ren', imageUrl: { uri: '/2.jpg' } }} />
    </Provider>,
  );
  jest.mocked(showActionSheet).mockClear();
  const open = () => fireEvent.press(screen.getByLabelText(t('common.Menu')));
  // A page that has only just come into sight hasn't even asked yet.
  await open();
  await act(() => void store.dispatch(fetchProfileRequested(2)));
  await open();
  expect(showActionSheet).not.toHaveBeenCalled();
  await act(
    () => void store.dispatch(fetchProfileFailed(2, { result: false, message: 'Gone', errorCode: 3 })),
  );
  await open();
  const [{ options }, choose] = jest.mocked(showActionSheet).mock.lastCall!;
  expect(options).toContain(t('menuList.Block'));
  choose(options.indexOf(t('menuList.ReportViolation')));
  expect(jest.mocked(navigateTo).mock.lastCall).toMatchObject([
    'Violations',
    { userId: 2, name: 'Ren', profileImageUrl: '/2.jpg' },
  ]);
});
