import { AxiosError } from 'axios';

import { trackAdjustEvent } from '@/features/adjust/events';
import { hideFriendInvitation, showFriendInvitation } from '@/features/friendInvitation/actions';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { setGender } from '@/features/register/actions';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { updateMyProfileRequested } from '@/features/myProfile/actions';
import { MyProfileSage } from '@/features/myProfile/saga';
import { busyText } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Call, type Replies } from '@/store/testStore';

import {
  fetchBodyShapeMasterRequest,
  fetchInitializeProfileStep,
  fetchInitializeProfileStepSuccess,
  goToNextStep,
  uploadProfilePictureRequested,
} from './actions';
import { forgetUpload } from './pictureUpload';
import { ProfileRegistrationSaga } from './saga';
import { inProgressSelector, isProfileRegistrationStepActiveSelector, stepSelector } from './selectors';
import { Step } from './steps';

jest.mock('@/features/adjust/events', () => ({
  AdjustTrackEventIdentifier: {
    DoneMaleRegister: 'DoneMaleRegister',
    DoneFemaleRegister: 'DoneFemaleRegister',
    DoneSeniorMaleRegister: 'DoneSeniorMaleRegister',
  },
  trackAdjustEvent: jest.fn(),
}));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const step = '/v1/users/initialize_profile_step';
const upload = 'POST /v1/users/me/profile/images/create';
const update = 'POST /v1/users/me/profile/update';
const profile = 'GET /v1/users/me/profile';
const saved = { body: { result: true, message: 'Saved' } };

const steps = (app: number, web = app, initialized = false) => ({
  result: true,
  message: null,
  profile_initialized: initialized,
  initialize_profile_step_for_app: app,
  initialize_profile_step_for_web: web,
});
/** Moves on as the service does. */
const moving = ({ body }: Call) => {
  const next = (body as { step: number }).step;
  return { body: steps(next, next, next === Step.Finish) };
};

function memberAt(at: number | undefined, replies: Replies) {
  const client = testStore([ProfileRegistrationSaga, MyProfileSage], {
    [`POST ${step}`]: moving,
    ...replies,
  });
  client.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  if (at !== undefined) {
    client.store.dispatch(
      fetchInitializeProfileStepSuccess({
        profileInitialized: at === Step.Finish,
        initializeProfileStepForApp: at,
        initializeProfileStepForWeb: 0,
      }),
    );
  }
  const postedSteps = () => client.callsTo(`POST ${step}`).map(({ body }) => (body as { step: number }).step);
  return { ...client, postedSteps, state: () => client.store.getState().profileRegistration };
}

beforeEach(() => {
  jest.mocked(showAlert).mockClear();
  forgetUpload();
});

it.each([
  { initialized: false, app: 3, web: 5, current: 5 },
  { initialized: false, app: 5, web: 3, current: 5 },
  { initialized: true, app: 3, web: 5, current: 3 },
])('goes on at step $current after app $app and web $web', async ({ initialized, app, web, current }) => {
  const { store, settle } = memberAt(undefined, { [`GET ${step}`]: { body: steps(app, web, initialized) } });
  expect(inProgressSelector(store.getState())).toBe(false);
  store.dispatch(fetchInitializeProfileStep());
  await settle();
  expect(stepSelector(store.getState())).toBe(current);
  expect(inProgressSelector(store.getState())).toBe(!initialized);
});

it('keeps the step when a reply says nothing certain about it', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, settle, state } = memberAt(4, {
    [`GET ${step}`]: { body: { result: true, message: null } },
  });
  store.dispatch(fetchInitializeProfileStep());
  await settle();
  expect(state()).toMatchObject({ step: 4, profileInitialized: false, requesting: false });
});

it.each([
  [Step.BasicProfileRegistration, [Step.AboutYouRegistration]],
  [Step.SelfIntroductionRegistration, [Step.Finish]],
  [Step.Finish, []],
])('moves on from step %i after a save', async (at, posted) => {
  const { store, settle, postedSteps } = memberAt(at, { [update]: saved });
  store.dispatch(updateMyProfileRequested({ height: 170 }));
  await settle();
  expect(postedSteps()).toEqual(posted);
});

it.each([
  [
    { visualTypeList: [5, 2], personalityList: [7] },
    { visual_type_list: '5,2', personality_list: '7' },
  ],
  [
    { occupationId: 3, dream: '海の家', requestsUntilYouMeetId: 2, incomeId: 0, tweeting: '' },
    { prof_job_id: '3', dream: '海の家', prof_request_until_meet_id: '2' },
  ],
])('sends only what the member gave in %j', async (given, fields) => {
  const { store, settle, callsTo } = memberAt(4, { [update]: saved });
  store.dispatch(updateMyProfileRequested(given));
  await settle();
  expect(callsTo(update)[0]?.body).toEqual({ edit_type: 'update', ...fields });
});

it.each([
  ['a refusal that came as a success', { body: { result: false, message: 'No' } }, 'No'],
  ['a success without a word', { body: { result: true, message: null } }, busyText],
  ['no answer', undefined, t('netInfo.OfflineDescription')],
  // The general alert tells of these.
  ['an error status', { status: 422, body: { result: false, message: 'No', error_code: 3 } }, undefined],
])('says why it stays on the step after %s', async (_, reply, text) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const answers = (route: string): Replies => (reply ? { [route]: reply } : {});
  const runs: [
    Parameters<typeof memberAt>[1],
    Parameters<ReturnType<typeof memberAt>['store']['dispatch']>[0],
  ][] = [
    [answers(upload), uploadProfilePictureRequested(`data:${_}`)],
    [answers(update), updateMyProfileRequested({ height: 170 })],
  ];
  for (const [replies, action] of runs) {
    jest.mocked(showAlert).mockClear();
    const { store, settle, postedSteps, state } = memberAt(2, replies);
    store.dispatch(action);
    await settle();
    expect(jest.mocked(showAlert).mock.calls).toEqual(text === undefined ? [] : [[undefined, text]]);
    expect(postedSteps()).toEqual([]);
    expect(state().requesting || store.getState().myProfile.requesting).toBe(false);
  }
});

it.each([
  ['male', 29, ['DoneMaleRegister']],
  ['male', 30, ['DoneMaleRegister', 'DoneSeniorMaleRegister']],
  ['male', 59, ['DoneMaleRegister', 'DoneSeniorMaleRegister']],
  ['male', 60, ['DoneMaleRegister']],
  ['female', 40, ['DoneFemaleRegister']],
] as const)('reports once that a %s member of %i has completed the profile', async (sex, age, events) => {
  const { store, settle, actionTypes } = memberAt(6, { [update]: saved });
  store.dispatch(setGender(sex));
  store.dispatch(fetchMyProfileSuccess({ age } as MyProfile));
  jest.mocked(trackAdjustEvent).mockClear();
  store.dispatch(updateMyProfileRequested({ tweeting: 'Hi' }));
  await settle();
  store.dispatch(goToNextStep(Step.Finish));
  await settle();
  expect(jest.mocked(trackAdjustEvent).mock.calls).toEqual(events.map((event) => [event]));
  expect(actionTypes().filter((type) => type === 'FiltersFetchRequested')).toHaveLength(1);
});

describe('a picture', () => {
  it('is never in the store', async () => {
    const { store, settle, callsTo } = memberAt(2, { [upload]: saved });
    store.dispatch(uploadProfilePictureRequested('data:image/jpeg;base64,QUJD'));
    expect(JSON.stringify(store.getState())).not.toContain('QUJD');
    await settle();
    expect(callsTo(upload)[0]).toMatchObject({
      query: { auth_token: 'T' },
      body: { image: 'data:image/jpeg;base64,QUJD' },
    });
    expect(JSON.stringify(store.getState())).not.toContain('QUJD');
  });

  it('is sent once when only the step was refused', async () => {
    let tries = 0;
    const { store, settle, callsTo, state } = memberAt(2, {
      [upload]: saved,
      [`POST ${step}`]: (call) =>
        (tries += 1) === 1 ? { body: { result: false, message: 'Later' } } : moving(call),
    });
    for (const wanted of [2, 3]) {
      store.dispatch(uploadProfilePictureRequested('data:once'));
      await settle();
      expect(state().step).toBe(wanted);
    }
    expect(callsTo(upload)).toHaveLength(1);
    expect(showAlert).toHaveBeenCalledWith(undefined, 'Later');
  });

  it.each([
    ['is not sent again when only the answer got lost', 1, 1],
    ['is sent again when it never arrived', 0, 2],
  ])('%s', async (_, arrived, sent) => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    let answers = 0;
    const { store, settle, callsTo, state } = memberAt(2, {
      [upload]: () => ((answers += 1) === 1 ? Promise.reject(new AxiosError('Cut')) : saved),
      [profile]: { body: { profile_images: Array(arrived).fill({}) } },
    });
    store.dispatch(uploadProfilePictureRequested(`data:lost${arrived}`));
    await settle();
    store.dispatch(uploadProfilePictureRequested(`data:lost${arrived}`));
    await settle();
    expect(callsTo(upload)).toHaveLength(sent);
    expect(state().step).toBe(3);
  });

  it('takes the place of another one that arrived without an answer, however many tries it needs', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const replace = 'POST /v1/users/me/profile/images/update';
    const cut = () => Promise.reject(new AxiosError('Cut'));
    let answers = 0;
    const { store, settle, callsTo, state } = memberAt(2, {
      [upload]: cut,
      [replace]: () => ((answers += 1) === 1 ? cut() : saved),
      [profile]: { body: { profile_images: [{ sort_order: 0 }] } },
    });
    for (const picture of ['data:first', 'data:second', 'data:second']) {
      store.dispatch(uploadProfilePictureRequested(picture));
      await settle();
    }
    expect(callsTo(upload)).toHaveLength(1);
    const second = { image: 'data:second', target_sort_order: '0' };
    expect(callsTo(replace).map(({ body }) => body)).toEqual([second, second]);
    expect(state().step).toBe(3);
  });
});

it('begins for who signed up elsewhere, never beside the question about an invitation', async () => {
  const { store, settle, postedSteps } = memberAt(undefined, { [`GET ${step}`]: { body: steps(0) } });
  store.dispatch(showFriendInvitation());
  store.dispatch(fetchInitializeProfileStep());
  await settle();
  expect(postedSteps()).toEqual([]);
  store.dispatch(hideFriendInvitation());
  store.dispatch(fetchInitializeProfileStep());
  await settle();
  expect(postedSteps()).toEqual([Step.PointPresent]);
  expect(isProfileRegistrationStepActiveSelector(store.getState())).toBe(true);
});

it('tells the service at the next start of a step that it never heard of', async () => {
  const { store, settle, postedSteps, state } = memberAt(0, {
    [`GET ${step}`]: { body: steps(0) },
    [`POST ${step}`]: (call) =>
      postedSteps().length === 1 ? Promise.reject(new AxiosError('Cut')) : moving(call),
  });
  store.dispatch(goToNextStep(Step.PointPresent, true));
  await settle();
  expect(state().step).toBe(0);
  store.dispatch(fetchInitializeProfileStep());
  await settle();
  expect(state().step).toBe(Step.PointPresent);
  store.dispatch(goToNextStep(Step.ProfilePictureRegistration));
  await settle();
  expect(isProfileRegistrationStepActiveSelector(store.getState())).toBe(true);
});

it.each([
  ['shapes', { body: { result: true, contents: [{ id: 1, name: 'Slim' }] } }, 1, false],
  ['no shapes', { body: { result: true, contents: [] } }, 0, true],
  ['status 201', { status: 201, body: { result: true, contents: [{ id: 1, name: 'Slim' }] } }, 0, true],
  ['no answer', undefined, 0, true],
])('knows whether there are body shapes to choose from after %s', async (_, reply, count, missing) => {
  const { store, settle, state } = memberAt(3, reply ? { 'GET /v2/profile_masters/figure': reply } : {});
  store.dispatch(fetchBodyShapeMasterRequest());
  await settle();
  expect(state()).toMatchObject({ bodyShapesMissing: missing, requesting: false });
  expect(state().bodyShapeSelectorItems).toHaveLength(count);
});
