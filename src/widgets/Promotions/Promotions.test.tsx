import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { foregroundValidateSucceeded } from '@/features/foregroundValidation/actions';
import type { ForegroundValidateSuccess } from '@/features/foregroundValidation/records';
import { likePrModalRequested } from '@/features/like/actions';
import { LikeSaga } from '@/features/like/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { lookAtMeRequested, lookAtMeSucceeded } from '@/features/lookAtMe/actions';
import { completionSelector } from '@/features/lookAtMe/selectors';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { testStore, type Replies } from '@/store/testStore';

import { Promotions } from './Promotions';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const man = (user_id: number, blacklist_ages: number[] = []) => ({
  profile: {
    user_id,
    name: `Ken ${user_id}`,
    age: 30,
    sex_enum: 'male',
    height: null,
    prof_job: null,
    prof_address: null,
    blacklist_ages,
  },
  incomming_relation: false,
  profile_images: [],
});
const list = { result: true, message: '', profiles: [man(7), man(8), man(9, [28])] };
const likes = 'POST /v2/users/outcomming/relations/create';
const allLikes = 'POST /v1/users/outcomming/relations/create_to_summarize';

async function passTime(seconds = 1) {
  for (let second = 0; second < seconds; second += 1)
    await act(async () => void (await jest.advanceTimersByTimeAsync(1000)));
}
const names = () => screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel as string);
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await passTime();
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function open(answers: Replies) {
  const test = testStore([LikeSaga], { 'POST /v1/users/visitors/like_pr_modal': { body: list }, ...answers });
  const { dispatch } = test.store;
  dispatch(loginSucceeded('T', { id: 1 } as PersonalInfo));
  dispatch(fetchMyProfileSuccess({ userId: 1, age: 28, gender: Gender.Woman } as MyProfile));
  dispatch(foregroundValidateSucceeded({ visitorUserListModalDisplay: true } as ForegroundValidateSuccess));
  await render(
    <Provider store={test.store}>
      <Promotions />
    </Provider>,
  );
  await passTime();
  return test;
}

it('takes a refused like back, and hides whom the reader may not see', async () => {
  const answers: Parameters<typeof open>[0] = {
    [likes]: { status: 422, body: { result: false, message: 'No likes left', error_code: 8 } },
  };
  await open(answers);
  expect(names()).toEqual(['Like, Ken 7', 'Like, Ken 8', 'Like them all', 'Close']);
  await press('Like, Ken 7');
  expect(names()).toContain('Like, Ken 7');
});

it('likes all who are left, says so once, and doesn’t say it again over the next list', async () => {
  const { store, callsTo } = await open({
    [likes]: { body: { result: true, message: '' } },
    [allLikes]: { body: { relations: [] } },
  });
  await press('Like, Ken 7');
  expect(names()).toContain('Liked, Ken 7');
  await press('Like them all');
  expect(callsTo(allLikes)[0]?.body).toMatchObject({ target_user_ids: '8' });
  expect(screen.getByText('Your likes are on their way')).toBeTruthy();
  await passTime(5);
  expect(names()).toEqual([]);
  await act(async () => void store.dispatch(likePrModalRequested()));
  await passTime(2);
  expect(names()).toContain('Like, Ken 8');
  expect(screen.queryByText('Your likes are on their way')).toBeNull();
});

it('tells nobody over the next list what became of the last one, which was closed before the answer', async () => {
  let answer = (_: { body: object }) => {};
  const { store } = await open({ [allLikes]: () => new Promise((done) => (answer = done)) });
  await press('Like them all');
  await press('Close');
  answer({ body: { relations: [] } });
  await passTime();
  await act(async () => void store.dispatch(likePrModalRequested()));
  await passTime(4);
  expect(names()).toContain('Like, Ken 8');
});

it('leaves super likes from elsewhere to whoever announces them', async () => {
  const { store } = await open({});
  await act(async () => {
    store.dispatch(lookAtMeRequested(7, 'Hello'));
    store.dispatch(lookAtMeSucceeded(7));
  });
  expect(completionSelector(store.getState())).toBe(true);
});
