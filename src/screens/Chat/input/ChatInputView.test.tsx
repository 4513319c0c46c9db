import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { getUserSendingMessageConditionSucceeded } from '@/features/chat/actions';
import { chatSaga } from '@/features/chat/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { fetchProfileFailed } from '@/features/profileDetail/actions';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';
import type { Partner } from '@/widgets/ChatHeader/openPartner';

import { ChatInputView } from './ChatInputView';
import { RoomContext } from '../Room';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));
jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn(), navigateTo: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));

const posts = 'POST /v3/users/message_handler';
const conditions = 'PATCH /v1/users/sending_message_condition';
const roomId = '1+2';

async function inRoom(me: Partial<MyProfile>, partner: Partner = {}) {
  let id = 10;
  const { store, callsTo, settle } = testStore([chatSaga], {
    [posts]: () => ({
      body: {
        result: true,
        message: '',
        image_url: '',
        point: 0,
        message_id: (id += 1),
        gift_id: null,
        coin: 5,
      },
    }),
    'GET /v1/users/messages': { body: { result: true, message: '', response: [], loaded_page_index: 1 } },
    [conditions]: { body: { result: true } },
  });
  store.dispatch(loginSucceeded('token', { id: 1 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ images: [], ...me } as unknown as MyProfile));
  const room = { roomId, partner: { userId: 2, ...partner }, showImage: jest.fn(), offerPlan: jest.fn() };
  await render(
    <Provider store={store}>
      <RoomContext value={room}>
        <ChatInputView />
      </RoomContext>
    </Provider>,
  );
  const input = () => screen.getByLabelText(t('chat.TypeYourMessage'));
  return {
    store,
    settle,
    sent: () => callsTo(posts).map(({ body }) => (body as { message: string }).message),
    asked: () => callsTo(conditions).map(({ body }) => (body as { ask_every_time: boolean }).ask_every_time),
    text: () => input().props.value as string,
    async send(text: string) {
      await fireEvent.changeText(input(), text);
      await fireEvent.press(screen.getByTestId('SendButton'));
      await settle();
    },
  };
}

const text = (key: string) => screen.getByText(t(`chat.sendMessageConfirmModal.${key}`));

it('sends once the price is agreed to, and asks no more when the member wants so', async () => {
  const {
    store,
    send,
    sent,
    asked,
    text: input,
    settle,
  } = await inRoom({
    gender: Gender.Man,
    noChargingMember: true,
    ageConfirmedAt: '2026-01-01',
  });
  const condition = { id: 1, userId: 1, point: 3, askEveryTime: true, enabled: true };
  store.dispatch(getUserSendingMessageConditionSucceeded(condition));
  await send('first');
  await send('second');
  expect(sent()).toEqual(['first']);
  await fireEvent.press(text('Later'));
  expect(input()).toBe('second');

  await fireEvent.press(screen.getByTestId('SendButton'));
  await fireEvent.press(text('DoNotDisplay'));
  await fireEvent.press(text('Use'));
  await settle();
  expect([sent(), asked(), input()]).toEqual([['first', 'second'], [false], '']);
});

it('closes the room for the age check, and keeps the text', async () => {
  const { send, sent, text: input } = await inRoom({ gender: Gender.Woman, ageConfirmedAt: null });
  // Below it lies the system's own bar.
  expect(screen.getByTestId('FootSpace')).toBeTruthy();
  await send('Hello');
  await fireEvent.press(screen.getByTestId('DetailButton'));
  await waitFor(() => expect(jest.mocked(goBackFrom).mock.calls).toEqual([['Chat']]));
  expect(jest.mocked(navigateTo).mock.calls).toEqual([['AgeCertificationNavigator']]);
  expect([sent(), input()]).toEqual([[], 'Hello']);
});

it('takes nothing for a partner whom the service no longer shows; a lost line is no reason', async () => {
  const { store } = await inRoom({ gender: Gender.Woman });
  const field = () => screen.queryByLabelText(t('chat.TypeYourMessage'));
  await act(async () => store.dispatch(fetchProfileFailed(2)));
  expect(field()).toBeTruthy();
  await act(async () =>
    store.dispatch(fetchProfileFailed(2, { result: false, errorCode: 404, message: 'Gone' })),
  );
  expect(field()).toBeNull();
});

it.each([
  [{ incomingBlock: true, isDeletedUser: true }, 'chat.alert.isIncomingBlocked.Title'],
  [{ isDeletedUser: true }, 'chat.alert.isDeletedUser.Title'],
])('keeps the text from a partner with %j', async (partner, alert) => {
  const {
    send,
    sent,
    text: input,
  } = await inRoom({ gender: Gender.Woman, ageConfirmedAt: '2026-01-01' }, partner);
  await send('Hello');
  expect(jest.mocked(showAlert).mock.lastCall).toEqual([t(alert)]);
  expect([sent(), input()]).toEqual([[], 'Hello']);
});
