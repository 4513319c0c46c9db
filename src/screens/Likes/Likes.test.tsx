import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { likesListReceived, likesListRequested, updateLikesItem } from '@/features/likes/actions';
import type { ReceivedLike } from '@/features/likes/records';
import { testStore } from '@/store/testStore';
import type { ToYouNotificationProps } from '@/widgets/ToYouNotification/ToYouNotification';

import { Likes } from './Likes';

jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/components/List/List', () => jest.requireActual('@/testing/plainList'));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useFocusEffect: jest.fn(),
  useScrollToTop: jest.fn(),
}));
const mockDrawn: [userId: number, isMatched: boolean][] = [];
jest.mock('@/widgets/ToYouNotification/ToYouNotification', () => ({
  ToYouNotification({ profile }: ToYouNotificationProps) {
    mockDrawn.push([profile.userId, Boolean(profile.roomId)]);
    return null;
  },
}));

it('draws the one row that a match has changed', async () => {
  const { store } = testStore([]);
  const data = [1, 2, 3].map((userId) => ({ userId, isRead: true }) as ReceivedLike);
  store.dispatch(likesListRequested());
  store.dispatch(likesListReceived([{ sectionType: 'Today', data }], 20));
  await render(
    <Provider store={store}>
      <Likes />
    </Provider>,
  );
  mockDrawn.length = 0;
  await act(async () => void store.dispatch(updateLikesItem(2, { roomId: 'room' })));
  expect(mockDrawn).toEqual([[2, true]]);
});
