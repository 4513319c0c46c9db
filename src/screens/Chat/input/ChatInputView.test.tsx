import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { Gender } from '@/api/gender';
import {
  getUserSendingMessageConditionSucceeded,
  setIsChatActive,
  setVisibleChatAttachButtons,
} from '@/features/chat/actions';
import { fetchGeneralGiftsFailed } from '@/features/giftModal/actions';
import { fetchListMessageTemplateRequestSucceeded } from '@/features/messageTemplate/actions';
import { fetchProfileRequested } from '@/features/profileDetail/actions';
import { ProfileDetailSaga } from '@/features/profileDetail/saga';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { inRoom, payer, writtenBefore } from '@/testing/chatInput';
import {
  inOrder,
  later,
  me,
  message,
  page,
  pages,
  posts,
  refused,
  room as roomId,
  silence,
  stored,
} from '@/testing/chatRoom';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/imagePicker/imagePicker', () => ({ imagePicker: { openPicker: jest.fn() } }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));
jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn(), navigateTo: jest.fn() }));
let mockIsFocused = true;
beforeEach(() => (mockIsFocused = true));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));

const emptyPage = page([]);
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
  await act(settle);
  expect([sent(), asked(), input()]).toEqual([['first', 'second'], [false], '']);
});

const asksEach = { id: 1, user_id: 1, point: 3, ask_every_time: true, enabled: true };

it('keeps a man’s message until it is known what it costs, and whether he wants to be asked', async () => {
  const slow = later();
  const {
    send,
    sent,
    text: input,
    settle,
  } = await inRoom(
    payer,
    {},
    {
      [pages]: slow.answer,
      'GET /v1/users/sending_message_condition': {
        body: { result: true, message: '', user_sending_message_condition: asksEach },
      },
    },
  );
  await send('Hello');
  expect([sent(), input()]).toEqual([[], 'Hello']);
  expect(screen.queryByTestId('SendButton')).toBeNull();
  await fireEvent.changeText(screen.getByLabelText(t('chat.TypeYourMessage')), 'Hello');
  slow.arrive(writtenBefore);
  await act(settle);
  expect(sent()).toEqual([]);
  await fireEvent.press(text('Use'));
  await act(settle);
  expect([sent(), input()]).toEqual([['Hello'], '']);
});

it.each([
  ['has arrived', silence, page([message(6, 'Hello', me), message(5, 'Hi', me)]), 'Are you free?'],
  ['arrived late', writtenBefore, page([message(6, 'Hello', me), message(5, 'Hi', me)]), 'Are you free?'],
  ['never arrived', silence, writtenBefore, 'Hello\nAre you free?'],
])(
  'asks a man for the price of one message, and sends one, where the words before it %s',
  async (_, firstLook, found, last) => {
    const slow = later();
    const {
      store,
      send,
      sent,
      text: input,
      settle,
    } = await inRoom(
      payer,
      {},
      {
        [pages]: inOrder(writtenBefore, firstLook, slow.answer),
        [posts]: inOrder(silence, stored(7)),
        'GET /v1/users/sending_message_condition': {
          body: { result: true, message: '', user_sending_message_condition: asksEach },
        },
      },
    );
    await send('Hello');
    await fireEvent.press(text('Use'));
    await act(settle);
    expect(input()).toBe('Hello');
    await send('Hello\nAre you free?');
    await act(() => {
      slow.arrive(found);
      return settle();
    });
    expect(sent()).toEqual(['Hello']);
    await fireEvent.press(text('Use'));
    await act(settle);
    expect([sent(), input()]).toEqual([['Hello', last], '']);
    expect(store.getState().chat.rooms[roomId]?.messages[0]?.content).toBe(last);
  },
);

it('sends what a man saw as he pressed, not the template that the room brings in meanwhile', async () => {
  const slow = later();
  const {
    store,
    sent,
    text: input,
    settle,
  } = await inRoom(
    { ...payer, ageConfirmedAt: '2026-01-01' },
    { transitionSource: TransitionSource.MeetUp },
    {
      [pages]: slow.answer,
      'GET /v1/users/sending_message_condition': {
        body: { result: true, message: '', user_sending_message_condition: null },
      },
    },
  );
  const template = { id: 1, title: '', body: 'Call me at home', isAutoApplied: true };
  await act(async () => void store.dispatch(fetchListMessageTemplateRequestSucceeded([template])));
  const seen = input();
  await fireEvent.press(screen.getByTestId('SendButton'));
  slow.arrive(emptyPage);
  await act(settle);
  expect(sent()).toEqual([seen]);
});

it('sends nothing for a man who has left the room before it is known what it costs', async () => {
  const slow = later();
  const { send, sent, settle } = await inRoom(
    { ...payer, noChargingMember: false, ageConfirmedAt: '2026-01-05' },
    {},
    {
      [pages]: slow.answer,
      'GET /v1/users/sending_message_condition': { body: { result: true, message: '' } },
    },
  );
  await send('Hello');
  await screen.unmount();
  slow.arrive(emptyPage);
  await settle();
  expect(sent()).toEqual([]);
});

it.each([
  ['the room', { [pages]: silence }],
  ['how he pays', { [pages]: writtenBefore }],
])('tells a man that %s can’t be had, and sends nothing', async (_, replies) => {
  jest.mocked(showAlert).mockClear();
  const { store, send, sent, text: input } = await inRoom(payer, {}, replies);
  store.dispatch(setIsChatActive(roomId));
  await send('Hello');
  expect([sent(), input()]).toEqual([[], 'Hello']);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('SendButton')).toBeTruthy();
});

it('fetches the gifts again that couldn’t be had', async () => {
  const { store } = await inRoom({ gender: Gender.Man });
  const isAsked = () => store.getState().giftModal.requesting;
  await act(async () => store.dispatch(fetchGeneralGiftsFailed()));
  await fireEvent.press(screen.getByLabelText(t('chat.Gift')));
  expect(isAsked()).toBe(false);
  await fireEvent.press(screen.getByText(t('emptyView.failed.Button')));
  expect(isAsked()).toBe(true);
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

it('takes nothing for a partner whom the service no longer shows; trouble of its own is no reason', async () => {
  const answer = { status: 503, body: { result: false, message: 'Busy', error_code: 6 } };
  const replies = { 'GET /v2/users/2/profile': () => answer };
  const { store, run, settle } = await inRoom({ gender: Gender.Woman }, {}, replies);
  run(ProfileDetailSaga);
  const isOpenAfter = async (status: number) => {
    answer.status = status;
    store.dispatch(fetchProfileRequested(2));
    await act(settle);
    return screen.queryByLabelText(t('chat.TypeYourMessage')) !== null;
  };
  expect(await isOpenAfter(503)).toBe(true);
  expect(await isOpenAfter(404)).toBe(false);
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

it('asks no man for the price of a message while a link has led him to another screen', async () => {
  const condition = { body: { result: true, message: '', user_sending_message_condition: asksEach } };
  const replies = { [pages]: writtenBefore, 'GET /v1/users/sending_message_condition': condition };
  const { store, send, sent, text: input, settle } = await inRoom(payer, {}, replies);
  await send('Hello');
  for (const isFocused of [false, true]) {
    mockIsFocused = isFocused;
    await act(async () => void store.dispatch(setVisibleChatAttachButtons(!isFocused)));
    await fireEvent.press(text('Use'));
    await act(settle);
    expect([sent(), input()]).toEqual(isFocused ? [['Hello'], ''] : [[], 'Hello']);
  }
});

it('loses no words that come back while he is asked whether to pay for the next ones', async () => {
  const first = later();
  const condition = { result: true, message: '', user_sending_message_condition: asksEach };
  const { send, sent, settle } = await inRoom(
    payer,
    {},
    {
      [pages]: writtenBefore,
      'GET /v1/users/sending_message_condition': { body: condition },
      [posts]: inOrder(first.answer, stored(30)),
    },
  );
  await send('first');
  await fireEvent.press(text('Use'));
  await send('second');
  first.arrive(refused(7));
  await act(settle);
  await fireEvent.press(text('Use'));
  await act(settle);
  expect(sent()).toEqual(['first', 'first\nsecond']);
});
