import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { updateProfile } from '@/features/profileDetail/actions';
import { t } from '@/localization/translate';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { testStore } from '@/store/testStore';

import { HeaderMenuButton } from './HeaderMenuButton';

jest.mock('@/platform/actionSheet/actionSheet', () => ({ showActionSheet: jest.fn() }));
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
