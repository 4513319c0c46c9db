import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';

import type { Gender } from '@/api/gender';
import { openImagePickerActionSheet } from '@/components/imagePicker/imagePicker';
import { useExampleSentence as chooseExample } from '@/features/exampleSentence/actions';
import {
  fetchForceRecommendFailedAction,
  fetchForceRecommendSucceededAction,
} from '@/features/forceRecommend/actions';
import type { ForceRecommendPage, RecommendedMember } from '@/features/forceRecommend/records';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { updateMyProfileFailed } from '@/features/myProfile/actions';
import {
  fetchBodyShapeMasterFailed,
  fetchBodyShapeMasterSuccess,
  fetchInitializeProfileStepSuccess,
  goToNextStep,
  updateInitializeProfileStepFailed,
} from '@/features/profileRegistration/actions';
import { filtersFetchSucceeded } from '@/features/searchFilter/actions';
import type { PickedImage } from '@/platform/imagePicker/contract';
import { addKnownRoutes } from '@/routes/knownRoutes';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { resetStore } from '@/workflow/resetStore';
import { testStore } from '@/store/testStore';

import { ProfileRegistration } from './ProfileRegistration';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn(), goBackFrom: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/components/imagePicker/imagePicker', () => ({ openImagePickerActionSheet: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const options = (...names: string[]) =>
  Object.fromEntries(names.map((name, index) => [index + 1, { id: index + 1, name }]));
const masters = {
  height: { 140: { id: 140, name: '140cm' }, 200: { id: 200, name: '200cm' } },
  visual_type: options('Cute', 'Cool', 'Calm', 'Sporty'),
  personality: options('Kind'),
  job: options('Nurse', 'Cook'),
  annual_income: options('Some'),
  request_until_meet: options('Chat first'),
};

const at = (step: number) =>
  fetchInitializeProfileStepSuccess({
    profileInitialized: step === 99,
    initializeProfileStepForApp: step,
    initializeProfileStepForWeb: 0,
  });

async function open(step: number, gender: Gender = 'female') {
  const { store, actionTypes } = testStore([]);
  const sent = jest.spyOn(store, 'dispatch');
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ gender } as MyProfile));
  store.dispatch(filtersFetchSucceeded(masters));
  store.dispatch(fetchBodyShapeMasterSuccess([{ id: 3, name: 'Slim' }]));
  store.dispatch(at(step));
  const client = (isOpen: boolean) => <Provider store={store}>{isOpen && <ProfileRegistration />}</Provider>;
  await render(client(true));
  const dispatch = (action: Parameters<typeof store.dispatch>[0]) =>
    act(async () => void store.dispatch(action));
  await act(async () => {});
  return {
    dispatch,
    actionTypes,
    type: async (field: string, text: string) => {
      await fireEvent.changeText(screen.getByLabelText(field), text);
      await act(async () => {});
    },
    reopen: async () => {
      await screen.rerender(client(false));
      await screen.rerender(client(true));
      await act(async () => {});
    },
    /** What the last press asked the service to save. */
    saved: () =>
      sent.mock.calls.map(([action]) => action).findLast(({ type }) => type === 'UpdateMyProfileRequest')
        ?.updateMyProfileParams,
  };
}

const button = (name: string | RegExp = 'Save and continue') => screen.getByRole('button', { name });
const press = async (name?: string | RegExp) => {
  await fireEvent.press(button(name));
  await act(async () => {});
};

it.each([
  [1, 'Add your photo'],
  [3, 'Your height and figure'],
  [4, 'Tell us about you'],
  [5, 'A little more about you'],
  [6, 'Introduce yourself'],
])('shows at step %i what it asks for', async (step, title) => {
  await open(step);
  expect(screen.getByRole('header', { name: title })).toBeOnTheScreen();
});

it('asks at each step for whom the new member may like, until they are known, and never twice at once', async () => {
  const { dispatch, actionTypes } = await open(1);
  const asked = () => actionTypes().filter((type) => type === 'FetchForceRecommendRequest').length;
  await dispatch(at(3));
  expect(asked()).toBe(1);
  await dispatch(fetchForceRecommendFailedAction());
  await dispatch(at(4));
  expect(asked()).toBe(2);
  const profiles = [{ userId: 8 }] as RecommendedMember[];
  const page: ForceRecommendPage = { profiles, totalCount: 1, dispCount: 10, sent: 1, loadedPageIndex: 1 };
  await dispatch(fetchForceRecommendSucceededAction(page));
  await dispatch(at(5));
  expect(asked()).toBe(2);
});

it('fetches the page of first likes at each step, so that it opens at the end of a broken line', async () => {
  const load = jest.fn(() => Promise.reject(new Error('Cut')));
  addKnownRoutes([RouteName.ForceRecommend], (name) => ({ way: [name], load }));
  const { dispatch } = await open(2);
  await dispatch(at(3));
  expect(load).toHaveBeenCalledTimes(2);
});

it('takes no second press until the next step is there', async () => {
  const { dispatch } = await open(3);
  expect(screen.queryByTestId('DarkIndicator')).toBeNull();
  await dispatch(goToNextStep(4));
  expect(screen.getByTestId('DarkIndicator')).toBeOnTheScreen();
  await dispatch(updateInitializeProfileStepFailed());
  expect(screen.queryByTestId('DarkIndicator')).toBeNull();
});

describe('the end', () => {
  it.each([
    ['android', 'male', ['UnlimitedFreeLikeRequest', 'VisibleDailyPickupModal']],
    ['android', 'female', ['VisibleDailyPickupModal']],
    ['ios', 'female', []],
  ] as const)('leads on once, on %s for a %s member', async (os, gender, awaited) => {
    jest.replaceProperty(Platform, 'OS', os);
    const { dispatch, actionTypes } = await open(6, gender);
    expect([...jest.mocked(goBackFrom).mock.calls, ...jest.mocked(navigateTo).mock.calls]).toEqual([]);
    await dispatch(at(99));
    await dispatch(at(99));
    expect(actionTypes().filter((type) => /FreeLike|DailyPickup/.test(type))).toEqual(awaited);
    expect(goBackFrom).toHaveBeenCalledTimes(os === 'ios' ? 0 : 1);
    expect(jest.mocked(navigateTo).mock.calls).toEqual(os === 'ios' ? [['CustomIconPresent']] : []);
    jest.restoreAllMocks();
  });

  it('is not taken for reached when the member signs out', async () => {
    const { dispatch } = await open(6);
    await dispatch(resetStore());
    expect(goBackFrom).not.toHaveBeenCalled();
    expect(navigateTo).not.toHaveBeenCalled();
  });
});

describe('the picture', () => {
  const pick = async (data: string) => {
    await act(() => jest.advanceTimersByTimeAsync(500));
    const [onPicked] = jest.mocked(openImagePickerActionSheet).mock.lastCall!;
    await act(async () => onPicked({ mime: 'image/jpeg', data } as PickedImage));
  };
  it('comes after the examples for a woman, and can be changed before it is sent', async () => {
    const { actionTypes } = await open(2);
    await press('Choose a photo');
    expect(screen.getByText('Photos to avoid')).toBeOnTheScreen();
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(openImagePickerActionSheet).not.toHaveBeenCalled();
    await fireEvent.press(screen.getAllByRole('button', { name: 'Choose a photo' }).at(-1)!);
    await pick('QQ==');
    await fireEvent.press(screen.getByTestId('UploadTile'));
    await pick('Qg==');
    expect(screen.getByTestId('PicturePreview').props.source).toEqual([
      expect.objectContaining({ uri: 'data:image/jpeg;base64,Qg==' }),
    ]);
    expect(actionTypes()).not.toContain('UploadProfilePictureRequest');
    await press();
    expect(actionTypes()).toContain('UploadProfilePictureRequest');
  });

  it('is asked of a man at once, who may also skip it', async () => {
    const { actionTypes } = await open(2, 'male');
    await fireEvent.press(screen.getByTestId('UploadTile'));
    await act(() => jest.advanceTimersByTimeAsync(500));
    expect(openImagePickerActionSheet).toHaveBeenCalledTimes(1);
    await fireEvent.press(screen.getByText('Skip'));
    expect(actionTypes().at(-1)).toBe('UpdateInitializeProfileStepRequest');
  });
});

it.each([
  ['139', 'Please enter 140 to 200 cm', undefined],
  ['201', 'Please enter 140 to 200 cm', undefined],
  ['', null, undefined],
  ['x', null, undefined],
  ['140', null, 140],
  ['１６５', null, 165],
  ['200', null, 200],
])('takes "%s" as a height as it should', async (text, message, height) => {
  const { type, saved } = await open(3);
  await press('Slim');
  expect(button()).toBeDisabled();
  await type('Height', '150');
  await type('Height', text);
  if (message) expect(screen.getByText(message)).toBeOnTheScreen();
  else expect(screen.queryByText(/Please enter/)).toBeNull();
  await press();
  expect(saved()).toEqual(height && { height, bodyShapeId: 3 });
});

it('lets the member ask again for figures that never arrived', async () => {
  const { dispatch, actionTypes } = await open(3);
  const requests = () => actionTypes().filter((type) => type === 'FetchBodyShapeMasterRequest').length;
  await dispatch(fetchBodyShapeMasterSuccess([]));
  await dispatch(fetchBodyShapeMasterFailed());
  expect(requests()).toBe(0);
  await press('Try again');
  expect(requests()).toBe(1);
  await dispatch(fetchBodyShapeMasterSuccess([{ id: 4, name: 'Average' }]));
  expect(button('Average')).toBeOnTheScreen();
});

it('lets a woman describe herself in three words, and a man like as many as he wants', async () => {
  const { dispatch, saved } = await open(4);
  for (const choice of ['Kind', 'Cool', 'Cute', 'Calm']) await press(choice);
  expect(button()).toBeEnabled();
  await press('Sporty');
  expect(screen.getByText('You can choose up to 3')).toBeOnTheScreen();
  expect(button()).toBeDisabled();
  await dispatch(fetchMyProfileSuccess({ gender: 'male' } as MyProfile));
  expect(screen.queryByText('You can choose up to 3')).toBeNull();
  await press('Cute');
  await press();
  expect(saved()).toEqual({ visualTypeList: [2, 3, 4], personalityList: [1] });
});

it('asks a woman for her dream and a man for his income', async () => {
  const { dispatch, type, saved } = await open(5);
  await press(/^Occupation/);
  await fireEvent.press(screen.getByText('Cook'));
  await press('Chat first');
  await type('Your dream for the future', '　　');
  expect(button()).toBeDisabled();
  await type('Your dream for the future', ' sea ');
  expect(screen.getByText('25 left')).toBeOnTheScreen();
  await press();
  expect(saved()).toEqual({ occupationId: 2, dream: 'sea', requestsUntilYouMeetId: 1 });

  // A failed save takes no answer away.
  await dispatch(updateMyProfileFailed());
  await dispatch(fetchMyProfileSuccess({ gender: 'male' } as MyProfile));
  expect(button()).toBeDisabled();
  await press(/^Annual income/);
  await fireEvent.press(screen.getByText('Some'));
  await press();
  expect(saved()).toEqual({ occupationId: 2, incomeId: 1, requestsUntilYouMeetId: 1 });
});

it('keeps what was entered until the step is done', async () => {
  const { dispatch, type, reopen } = await open(5);
  await type('Your dream for the future', 'sea');
  await press('Chat first');
  await reopen();
  expect(screen.getByLabelText('Your dream for the future')).toHaveProp('value', 'sea');
  expect(button('Chat first')).toBeSelected();
  await dispatch(at(6));
  await dispatch(at(5));
  expect(screen.getByLabelText('Your dream for the future')).toHaveProp('value', '');
  expect(button('Chat first')).not.toBeSelected();
});

it('takes a text of the right length, or an example in its place', async () => {
  const { dispatch, type, reopen, saved } = await open(6);
  const done = 'Complete my profile';
  await type('Status', `  ${'a'.repeat(58)}`);
  expect(screen.getByText('0 left')).toBeOnTheScreen();
  await type('Introduction', ` ${'b'.repeat(19)} `);
  expect(button(done)).toBeDisabled();
  await type('Introduction', ` ${'b'.repeat(20)} `);
  expect(button(done)).toBeEnabled();
  await dispatch(chooseExample({ exampleSentenceKind: 'tweeting', value: 'c'.repeat(70) }));
  expect(screen.getByText('-10 left')).toBeOnTheScreen();
  expect(button(done)).toBeDisabled();
  await dispatch(chooseExample({ exampleSentenceKind: 'tweeting', value: 'Hello' }));
  expect(screen.getByLabelText('Status')).toHaveProp('value', 'Hello');
  await type('Status', 'Hello there');
  await reopen();
  await press(done);
  expect(saved()).toEqual({ tweeting: 'Hello there', selfIntroduction: 'b'.repeat(20) });
});
