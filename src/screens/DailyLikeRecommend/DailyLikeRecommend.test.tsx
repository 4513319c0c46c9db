/*
 * Runs the real saga against scripted replies to check that a failed request and an empty list
 * look different. The first reply fails, the retry button asks again, and only the second reply
 * may bring up the empty view.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { dailyPickupSaga } from '@/features/dailyPickup/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { t } from '@/localization/translate';
import { testStore } from '@/store/testStore';

import { DailyLikeRecommend } from './DailyLikeRecommend';

jest.mock('@/platform/marketing/marketing', () => ({ marketing: { track: jest.fn() } }));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));

it('tells a list that couldn’t be had from an empty one, and asks for it again', async () => {
  // Handed out in order, one for each request: the 503 answers the fetch on mount, the empty list
  // answers the retry. A third request would find no reply left.
  const replies = [{ status: 503, body: {} }, { body: { profiles: [] } }];
  const { store, settle } = testStore([dailyPickupSaga], {
    'GET /v1/users/daily_like_recommend': () => replies.shift()!,
  });
  // Logs in before the screen is rendered, because the screen sends its first request on mount.
  store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  await render(
    <Provider store={store}>
      <DailyLikeRecommend />
    </Provider>,
  );
  await act(settle);
  // Uses queryByText because the title must be absent; getByText would throw.
  expect(screen.queryByText(t('emptyView.dailyLikeRecommend.Title'))).toBeNull();
  await fireEvent.press(screen.getByText(t('emptyView.failed.Button')));
  await act(settle);
  // The assertion is the lookup itself, which throws if the title isn't there.
  screen.getByText(t('emptyView.dailyLikeRecommend.Title'));
});
