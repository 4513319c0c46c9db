import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import {
  addCommentRequest,
  joinLiveRequested,
  setLiveBeautyFilter,
  terminateLive,
} from '@/features/live/actions';
import { LiveSaga } from '@/features/live/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { onBackButton } from '@/platform/backButton/backButton';
import { closeRoute } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import type { ScreenProps } from '@/routes/params';
import { testStore, type Replies } from '@/store/testStore';
import { engines, refused } from '@/testing/fakeEngine';
import { casterSent } from '@/testing/liveCast';

import { Live } from './Live';

jest.mock('@/platform/realTimeEngine/realTimeEngine', () => jest.requireActual('@/testing/fakeEngine'));
jest.mock('@/platform/keepAwake/keepAwake', () => ({ keepAwake: () => () => undefined }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/backButton/backButton', () => ({ onBackButton: jest.fn(() => () => undefined) }));
jest.mock('@/platform/settings/settings', () => ({ settings: { AGORA_APP_ID: 'app' } }));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/components/List/List', () => jest.requireActual('@/testing/plainList'));
jest.mock('@/realtime/useRoom', () => ({ useRoom: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ closeRoute: jest.fn(), navigateTo: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
  useFocusEffect: jest.fn(),
}));

const woman = 1;
const man = 2;
const cast = {
  id: 5,
  unique_key: 'hers',
  start_at: '',
  end_at: '',
  beg: { id: 1, content: 'A rose', livecast_gift_id: 3 },
  profile: casterSent(woman),
};
const ok = (fields: object = {}) => ({ body: { result: true, message: '', ...fields } });
let token = 0;
const connected = () =>
  ok({ livecast: cast, livecast_connection: { id: 1, role: '', token: `T${(token += 1)}`, app_id: '' } });
const gift = { id: 3, name: 'Rose', image: { image: { url: 'rose' } }, point: 100, effect: null };

/** The stack whose first screen the room is. */
const stack = { setOptions: jest.fn() };
const navigation = { isFocused: () => true, getParent: () => stack } as never;

async function enter(userId: number, replies: Replies = {}) {
  const service = testStore([LiveSaga], {
    'GET /v1/livecasts/gifts': ok({ gifts: [gift] }),
    'GET /v1/livecasts/hers': connected,
    'POST /v2/livecasts': connected,
    'DELETE /v1/livecasts/hers': ok(),
    ...replies,
  });
  const { store, settle } = service;
  const gender = userId === woman ? Gender.Woman : Gender.Man;
  store.dispatch(loginSucceeded('T', { id: userId } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ userId, gender, coin: 300, images: [] } as unknown as MyProfile));
  const params = { userId: woman, city: null, age: 27, uniqueKey: userId === woman ? undefined : 'hers' };
  const { unmount } = await render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <Provider store={store}>
        <NavigationContext value={navigation}>
          <Live route={{ params } as ScreenProps<'LiveBase'>['route']} />
        </NavigationContext>
      </Provider>
    </SafeAreaInsetsContext>,
  );
  await act(settle);
  const engine = engines.at(-1)!;
  const asked = () => engine.asked.map(([name]) => name);
  const joins = () => engine.asked.filter(([name]) => name === 'joinChannel').map(([, field]) => field);
  const press = async (label: string) => {
    await fireEvent.press(screen.getByText(label));
    await act(settle);
  };
  return { ...service, unmount, engine, asked, joins, press };
}
/** From the empty wish to the answer of the service. */
async function goLive(press: (label: string) => Promise<void>) {
  await press(t('live.beg.PlaceHolder'));
  await fireEvent.changeText(screen.getByLabelText(t('live.beg.contentForm.Title')), ' A rose ');
  await press(t('live.beg.contentForm.Send'));
  await press(t('live.beg.SelectGiftCaption'));
  await fireEvent.press(screen.getByLabelText('Rose'));
  await press(t('live.Start'));
  await press(t('live.prohibitedModal.ConfirmedButtonText'));
}
/** Whether the room has an answer to the phone's own button; without one, that leaves. */
const answersBackButton = () => jest.mocked(onBackButton).mock.calls[0]?.[0]();
const answerAlert = async (button: number) =>
  act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[button]?.onPress?.());

beforeEach(() => {
  token = 0;
  refused.clear();
});

it('lets a caster go live once she has a wish, asks before it ends, and then ends it for everybody', async () => {
  const { store, engine, asked, joins, press, callsTo, settle, unmount } = await enter(woman);
  expect(asked().slice(0, 3)).toEqual(['enableAudio', 'enableVideo', 'startPreview']);
  expect(screen.getByTestId('localVideo')).toBeOnTheScreen();
  await press(t('live.Start'));
  expect(screen.queryByText(t('live.prohibitedModal.Title'))).toBeNull();
  expect(answersBackButton()).toBe(false);
  expect(stack.setOptions).toHaveBeenLastCalledWith({ gestureEnabled: true });

  // Nothing films her behind another screen.
  for (const isInFront of [false, true]) {
    jest.mocked(useIsFocused).mockReturnValue(isInFront);
    await act(async () => void store.dispatch(setLiveBeautyFilter(isInFront)));
  }
  const filmed = asked().filter((name) => name.endsWith('Preview'));
  expect(filmed).toEqual(['startPreview', 'stopPreview', 'startPreview']);

  await goLive(press);
  expect(callsTo('POST /v2/livecasts')[0]?.query).toMatchObject({ beg_content: 'A rose', beg_gift_id: '3' });
  expect(joins()).toEqual(['T1']);
  expect(engine.asked).toContainEqual(['setClientRole', 'Broadcaster']);

  expect(answersBackButton()).toBe(true);
  expect(stack.setOptions).toHaveBeenLastCalledWith({ gestureEnabled: false });
  await fireEvent.press(screen.getByLabelText(t('common.Close')));
  expect(closeRoute).not.toHaveBeenCalled();
  const [byButton, byCross] = jest.mocked(showAlert).mock.calls.slice(-2);
  expect(byButton?.[0]).toBe(byCross?.[0]);
  await answerAlert(1);
  expect(closeRoute).toHaveBeenCalledWith('Live');
  await unmount();
  await act(settle);
  expect(engine.isDestroyed).toBe(true);
  expect(callsTo('DELETE /v1/livecasts/hers')).toHaveLength(1);
});

it.each(['startPreview', 'joinChannel'] as const)(
  'tells a caster whom nobody can see since %s was refused, and ends her live',
  async (operation) => {
    refused.add(operation);
    const { press } = await enter(woman);
    if (operation === 'joinChannel') await goLive(press);
    expect(jest.mocked(showAlert).mock.lastCall?.[1]).toBe(t('live.alerts.NoEngine'));
    expect(closeRoute).toHaveBeenCalledWith('Live');
  },
);

it('shows the caster’s photo until her picture is there, and again once it is lost', async () => {
  const profile = { ...casterSent(woman), profile_image: 'hers' };
  const livecast_connection = { id: 1, role: '', token: 'T', app_id: '' };
  const { engine } = await enter(man, {
    'GET /v1/livecasts/hers': ok({ livecast: { ...cast, profile }, livecast_connection }),
  });
  const isPhotoShown = () => screen.queryByTestId('CasterPhoto') !== null;
  await act(async () => engine.says('UserJoined', woman));
  expect(isPhotoShown()).toBe(true);
  await fireEvent(screen.getByTestId(`remoteVideo ${woman}`), 'layout');
  expect(isPhotoShown()).toBe(false);
  await act(async () => engine.says('UserOffline', woman));
  expect(isPhotoShown()).toBe(true);
  await act(async () => engine.says('UserJoined', woman));
  expect(isPhotoShown()).toBe(true);
});

it('takes a viewer into the channel once, and again only after the line was lost', async () => {
  const { engine, asked, joins, store, settle } = await enter(man);
  expect(joins()).toEqual(['T1']);
  await act(async () => engine.says('UserJoined', woman));
  expect(screen.getByTestId(`remoteVideo ${woman}`)).toBeOnTheScreen();
  await act(async () => engine.says('Error', 18));
  await act(settle);
  expect(joins()).toEqual(['T1']);
  await act(async () => engine.says('Error', 112));
  await act(settle);
  expect(joins()).toEqual(['T1', 'T2']);
  expect(asked().filter((name) => name.endsWith('Channel'))).toEqual([
    'joinChannel',
    // Phones refuse to join while they hold on to the lost one.
    'leaveChannel',
    'joinChannel',
  ]);

  // What arrives after the end leads nowhere.
  store.dispatch(joinLiveRequested('hers', () => undefined));
  await act(async () => void store.dispatch(terminateLive()));
  await act(async () => engine.says('Error', 112));
  await act(settle);
  expect(joins()).toEqual(['T1', 'T2']);
  expect(engine.asked.at(-1)).toEqual(['leaveChannel']);
  expect(jest.mocked(showAlert)).toHaveBeenCalledTimes(1);
  await answerAlert(0);
  expect(closeRoute).toHaveBeenCalledWith('Live');
});

it('leaves no engine behind when the room closes before it was entered', async () => {
  let answer: (reply: { body: unknown }) => void = () => undefined;
  const { engine, joins, unmount, callsTo, settle } = await enter(man, {
    'GET /v1/livecasts/hers': () => new Promise((resolve) => (answer = resolve)),
  });
  await unmount();
  answer(connected());
  await act(settle);
  expect([engine.isDestroyed, joins()]).toEqual([true, []]);
  expect(callsTo('DELETE /v1/livecasts/hers')).toHaveLength(1);
});

it('shows a comment at once, and gives a refused one back, unless something else has been typed', async () => {
  let refuse: () => void = () => undefined;
  const { settle } = await enter(man, {
    'POST /v1/livecasts/hers/comments': () =>
      new Promise((resolve) => {
        refuse = () => resolve({ body: { result: false, message: 'No', error_code: 7 } });
      }),
  });
  const field = () => screen.getByLabelText(t('chat.TypeYourMessage'));
  for (const typedMeanwhile of ['', 'New']) {
    await fireEvent.changeText(field(), 'Hi');
    await fireEvent.press(screen.getByTestId('SendButton'));
    expect(field().props.value).toBe('');
    expect(screen.getByText('Hi')).toBeOnTheScreen();
    await fireEvent.changeText(field(), typedMeanwhile);
    await act(settle);
    refuse();
    await act(settle);
    expect(field().props.value).toBe(typedMeanwhile || 'Hi');
    expect(screen.queryByText('Hi')).toBeNull();
  }
});

it('gives nothing for an answer that comes after the room has gone, as behind the passcode', async () => {
  const { store, callsTo, settle } = await enter(man);
  const gives = () => callsTo('POST /v1/livecasts/hers/comments').length;
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const front = jest.spyOn(navigationRef, 'getCurrentRoute');
  for (const [key, count] of [
    ['lock', 0],
    ['room', 1],
  ] as const) {
    front.mockReturnValue({ key: 'room', name: 'Live' });
    await fireEvent.press(screen.getByLabelText(`${t('live.beg.GiftCaptionForMale')}, Rose`));
    front.mockReturnValue({ key, name: key });
    await answerAlert(1);
    await act(settle);
    expect(gives()).toBe(count);
  }
  expect(store.getState().live.sending).toEqual([]);
  jest.restoreAllMocks();
});

it('draws a gift’s line from its template, and nothing while nobody knows the gift', async () => {
  const { store } = await enter(man);
  const author = { userId: 9, name: 'Ren' };
  const given = (id: number, liveCastGiftId: number, comment: string) =>
    addCommentRequest({ id, commentType: 'gift', comment, liveCastGiftId, profile: author }, false);
  await act(async () => {
    store.dispatch(given(1, 3, '@@user_name@@ sent @@gift@@'));
    store.dispatch(given(2, 99, '@@user_name@@ lost @@gift@@'));
    store.dispatch(
      addCommentRequest({ id: 3, commentType: 'comment', comment: '@@gift@@', profile: author }, false),
    );
  });
  expect(screen.getByText(' sent ')).toBeOnTheScreen();
  expect(screen.queryByText(' lost ')).toBeNull();
  expect(screen.getByText('@@gift@@')).toBeOnTheScreen();
});
