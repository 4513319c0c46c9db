import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { t } from '@/localization/translate';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { fetchProfileFailed, updateProfile } from '@/features/profileDetail/actions';
import { testStore } from '@/store/testStore';

import { ChatHeaderRight } from './ChatHeaderRight';

jest.mock('@/platform/actionSheet/actionSheet', () => ({ showActionSheet: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));

const texts = (...keys: string[]) => keys.map((key) => t(key));
const all = [
  'menuList.AddToFavorite',
  'chat.ReportViolation',
  'menuList.Block',
  'menuList.Memo',
  'menuList.Cancel',
];

it.each([
  ['everything about a partner whose profile is there', { isBlock: false }, false, texts(...all)],
  ['nothing before it is there', undefined, false, undefined],
  [
    'a report about who has left, and has no profile',
    undefined,
    true,
    texts('chat.ReportViolation', 'menuList.Cancel'),
  ],
])('offers %s', async (_, profile, isDeletedUser, options) => {
  const { store } = testStore([]);
  if (profile) store.dispatch(updateProfile(2, profile));
  await render(
    <Provider store={store}>
      <ChatHeaderRight params={{ roomId: '1+2', userId: 2, isDeletedUser }} />
    </Provider>,
  );
  const button = screen.queryByLabelText(t('common.Menu'));
  if (button) await fireEvent.press(button);
  expect(jest.mocked(showActionSheet).mock.lastCall?.[0].options).toEqual(options);
});

it('offers it, too, when only the service knows that the partner has left', async () => {
  const { store } = testStore([]);
  store.dispatch(fetchProfileFailed(2, { result: false, message: 'Gone', errorCode: 404 }));
  await render(
    <Provider store={store}>
      <ChatHeaderRight params={{ roomId: '1+2', userId: 2 }} />
    </Provider>,
  );
  await fireEvent.press(screen.getByLabelText(t('common.Menu')));
  expect(jest.mocked(showActionSheet).mock.lastCall?.[0].options).toEqual(texts(...all));
  expect(screen.queryByLabelText(t('calls.Ways'))).toBeNull();
});
