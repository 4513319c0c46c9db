import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { fetchLiveCastsRankingsSuccess, setLiveRankingUserType } from '@/features/liveRanking/actions';
import type { RankedUser } from '@/features/liveRanking/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { LiveRankingList } from './LiveRankingList';

jest.mock('@/components/List/List', () => jest.requireActual('@/testing/plainList'));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

const me = { userId: 7, age: 40 };
const row = (userId: number, ranking: number, facts: Partial<RankedUser> = {}) =>
  ({
    livecastRankingId: userId,
    ranking,
    userId,
    name: `#${userId}`,
    age: 27,
    profAddress: 'Tokyo',
    profileImage: null,
    blacklistAges: [],
    isFollowing: false,
    ...facts,
  }) as unknown as RankedUser;

async function open(gender: Gender, own?: number) {
  const { store, actionTypes } = testStore([]);
  const casters = [
    row(1, 1),
    row(2, 2, { isPrivate: true, isFollowing: true }),
    row(3, 4, { blacklistAges: [me.age] }),
    ...(own ? [row(me.userId, own)] : []),
  ];
  const lists = (currentMonth: RankedUser[]) => ({ prevMonth: [], currentMonth });
  store.dispatch(fetchMyProfileSuccess({ ...me, gender } as MyProfile));
  store.dispatch(fetchLiveCastsRankingsSuccess({ publisher: lists(casters), subscriber: lists([]) }));
  await render(
    <Provider store={store}>
      <LiveRankingList liveRankingMonth="thisMonth" />
    </Provider>,
  );
  return { store, actionTypes };
}

it('lets a man open who doesn’t hide from him, and hear of every caster’s lives', async () => {
  const { actionTypes } = await open(Gender.Man);
  await fireEvent.press(screen.getByText('#1 27 Tokyo'));
  expect(jest.mocked(navigateTo).mock.lastCall).toEqual([
    'ProfileDetail',
    expect.objectContaining({ userId: 1 }),
  ]);
  const hidden = screen.getAllByText('This profile is private');
  for (const text of hidden) await fireEvent.press(text);
  expect(hidden).toHaveLength(2);
  expect(navigateTo).toHaveBeenCalledTimes(1);

  const bells = screen.getAllByLabelText('Tell me when she is live');
  for (const [index, type] of ['FollowLiveCastRequest', 'UnfollowLiveCastRequest'].entries()) {
    await fireEvent.press(bells[index]!);
    await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.());
    expect(actionTypes().at(-1)).toBe(type);
  }
  expect(screen.queryByText('Your rank this month')).toBeNull();
});

it.each([
  [undefined, 'No rank yet', /Go live/],
  [3, '#3', /best three/],
  [10, '#10', /best ten/],
  [11, '#11', /Go live/],
])('tells a woman of rank %p where she stands among her own', async (own, badge, words) => {
  await open(Gender.Woman, own);
  // Below the ranks of the others.
  expect(screen.getAllByText(/^#\d+$|^No rank/).at(-1)).toHaveTextContent(badge);
  expect(screen.getByText(words)).toBeTruthy();
  await fireEvent.press(screen.getByText('#1 27 Tokyo'));
  expect(navigateTo).not.toHaveBeenCalled();
  expect(screen.queryByLabelText('Tell me when she is live')).toBeNull();
});

it('shows an empty list as one, without her own rank among men', async () => {
  const { store } = await open(Gender.Woman);
  await act(async () => store.dispatch(setLiveRankingUserType('subscriber')));
  expect(screen.getByText('Nobody has a rank here yet.')).toBeTruthy();
  expect(screen.queryByText('Your rank this month')).toBeNull();
});
