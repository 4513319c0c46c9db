import { turnOffHttpAlerts, turnOnHttpAlerts } from '@/features/errorInterceptor/actions';
import { ErrorInterceptorSaga } from '@/features/errorInterceptor/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Call, type Replies } from '@/store/testStore';

import {
  addMessageRequest,
  changeChatText,
  clearChatMessages,
  deleteChatImageSucceeded,
  fetchChatMessagesRequested,
  postChatMessageRequested,
  setIsChatActive,
} from './actions';
import type { HeldMessage, Post } from './messages';
import { chatSaga } from './saga';
import { chatMessagesSelector, chatRoomSelector, chatTextSelector } from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));

const me = 1;
const partner = 2;
const room = '1+2';
const pages = 'GET /v1/users/messages';
const posts = 'POST /v3/users/message_handler';

const message = (id: number, content: string | null, from = partner, type = 'text') => ({
  id,
  room_id: room,
  sender_user_id: from,
  receiver_user_id: from === me ? partner : me,
  type,
  content,
  created_at: '2026-01-05T10:00:00.000+09:00',
  deleted_at: null,
  is_read: false,
  is_blur: false,
  option_id: null,
  gift_id: null,
});
const page = (response: object[], loaded_page_index = 1) => ({
  body: { result: true, message: '', response, loaded_page_index },
});
const stored = (message_id: number, image_url = '') => ({
  body: { result: true, message: '', image_url, point: 0, message_id, gift_id: null, coin: 5 },
});
const refused = (error_code: number, text = 'No') => ({
  status: 422,
  body: { result: false, message: text, error_code },
});
/** What a broken connection leaves behind. */
const silence = { status: 502, body: '' };

type Answer = { status?: number; body: unknown };
/** An answer that comes when the test says so. */
function later() {
  let arrive: (answer: Answer) => void = () => {};
  const answer = new Promise<Answer>((resolve) => (arrive = resolve));
  return { answer, arrive };
}
/** One answer after the other; the last one stays. */
const inOrder = (...answers: (Answer | Promise<Answer>)[]) => {
  let place = 0;
  return () => answers[Math.min(place++, answers.length - 1)]!;
};

const text = (words: string, roomId = room): Post => ({
  messageType: 'text',
  roomId,
  targetUserId: partner,
  message: words,
});

async function inRoom(replies: Replies) {
  jest.mocked(showAlert).mockClear();
  const test = testStore([chatSaga, ErrorInterceptorSaga], {
    [pages]: page([message(10, 'Hi')]),
    ...replies,
  });
  const { store, settle } = test;
  store.dispatch(loginSucceeded('T', { id: me, name: 'Aoi' } as PersonalInfo));
  store.dispatch(turnOffHttpAlerts());
  store.dispatch(setIsChatActive(room));
  store.dispatch(fetchChatMessagesRequested({ roomId: room }));
  await settle();
  return {
    ...test,
    send: (words: string) => store.dispatch(postChatMessageRequested(text(words))),
    /** Newest first; "…" marks what is on its way. */
    shown: (roomId = room) =>
      chatMessagesSelector(roomId)(store.getState()).map(
        ({ id, content, sending }) => `${sending ? '…' : id} ${content}`,
      ),
    input: () => chatTextSelector(room)(store.getState()),
    refresh: () => store.dispatch(fetchChatMessagesRequested({ roomId: room })),
  };
}

/** The titles and buttons of all alerts so far. */
const alerts = () =>
  jest.mocked(showAlert).mock.calls.map(([title, , buttons = []]) => [title, ...buttons.map((b) => b.text)]);
const press = (name: string) =>
  jest
    .mocked(showAlert)
    .mock.lastCall?.[2]?.find((button) => button.text === name)
    ?.onPress?.();
const button = (name: string) => t(`chat.alert.buttonLabel.${name}`);
const notSent = t('chat.alert.notSent.Title');

it('shows a text at once, sends several in order, and names each by its own reply', async () => {
  const [first, second] = [later(), later()];
  const { send, shown, callsTo, settle } = await inRoom({ [posts]: inOrder(first.answer, second.answer) });
  send('one');
  send('two');
  await settle();
  expect(shown()).toEqual(['… two', '… one', '10 Hi']);
  expect(callsTo(posts)).toHaveLength(1);
  first.arrive(stored(11));
  await settle();
  expect(shown()).toEqual(['… two', '11 one', '10 Hi']);
  second.arrive(stored(12));
  await settle();
  expect(shown()).toEqual(['12 two', '11 one', '10 Hi']);
  expect(callsTo(posts)[0]?.body).toEqual({
    auth_token: 'T',
    message_type: 'text',
    room_id: room,
    message: 'one',
    force_send: 0,
    saveFirebase: 1,
  });
});

it('holds every message once and in order, whichever way it comes first', async () => {
  const [reply, newest] = [later(), later()];
  const { store, send, shown, settle, refresh } = await inRoom({
    [pages]: inOrder(page([message(10, 'Hi')]), newest.answer),
    [posts]: reply.answer,
  });
  const pushed = { ...message(12, 'You?'), createdAt: 0 } as HeldMessage;
  send('Fine');
  refresh();
  store.dispatch(addMessageRequest(room, pushed));
  newest.arrive(page([message(11, 'Fine', me), message(10, 'Hi')]));
  await settle();
  store.dispatch(addMessageRequest(room, pushed));
  expect(shown()).toEqual(['12 You?', '11 Fine', '10 Hi']);
  reply.arrive(stored(11));
  await settle();
  expect(shown()).toEqual(['12 You?', '11 Fine', '10 Hi']);
});

it('leaves late replies in the room that they belong to', async () => {
  const [slow, reply] = [later(), later()];
  const { store, send, shown, settle, refresh } = await inRoom({
    [pages]: ({ query }: Call) => (query.room_id === room ? slow.answer : page([message(20, 'Other')])),
    [posts]: reply.answer,
  });
  refresh();
  send('Bye');
  store.dispatch(clearChatMessages(room));
  store.dispatch(setIsChatActive('1+3'));
  store.dispatch(fetchChatMessagesRequested({ roomId: '1+3' }));
  slow.arrive(page([message(10, 'Hi')]));
  reply.arrive(stored(11));
  await settle();
  expect(shown('1+3')).toEqual(['20 Other']);
  expect(shown()).toEqual(['11 Bye', '10 Hi']);
});

it('gives a refused text back in front of what has been typed since, and drops no other message', async () => {
  const [first, second] = [later(), later()];
  const { store, send, shown, input, settle } = await inRoom({
    [posts]: inOrder(first.answer, second.answer),
  });
  store.dispatch(changeChatText(room, 'one'));
  send('one');
  expect(input()).toBe('');
  send('two');
  store.dispatch(changeChatText(room, 'three'));
  first.arrive({ body: { result: false, message: 'Too long', error_code: 3 } });
  await settle();
  expect([shown(), input()]).toEqual([['… two', '10 Hi'], 'one\nthree']);
  second.arrive(refused(7));
  await settle();
  expect([shown(), input()]).toEqual([['10 Hi'], 'one\ntwo\nthree']);
  expect(alerts()[0]?.[0]).toBe(notSent);
});

describe('without an answer', () => {
  it('keeps a message that the room shows all the same', async () => {
    const { send, shown, input, settle } = await inRoom({
      [pages]: inOrder(page([message(10, 'Hi')]), page([message(11, 'Fine', me), message(10, 'Hi')])),
      [posts]: silence,
    });
    send('Fine');
    await settle();
    expect([shown(), input(), alerts()]).toEqual([['11 Fine', '10 Hi'], '', []]);
  });

  it('takes the text back out of the input when the message turns up later', async () => {
    const { send, shown, input, settle, refresh } = await inRoom({
      [pages]: inOrder(page([message(10, 'Hi')]), silence, page([message(11, 'Fine', me)])),
      [posts]: silence,
    });
    send('Fine');
    await settle();
    expect([shown(), input(), alerts()]).toEqual([['10 Hi'], 'Fine', [[notSent, t('common.OK')]]]);
    refresh();
    await settle();
    expect([shown(), input()]).toEqual([['11 Fine', '10 Hi'], '']);
  });

  it('looks into the room before the member sends the same text again', async () => {
    const { send, shown, input, settle, callsTo } = await inRoom({
      [pages]: inOrder(
        page([message(10, 'Hi')]),
        silence,
        page([message(11, 'Fine', me), message(10, 'Hi')]),
      ),
      [posts]: silence,
    });
    send('Fine');
    await settle();
    send('Fine');
    await settle();
    expect([shown(), input()]).toEqual([['11 Fine', '10 Hi'], '']);
    expect(callsTo(posts)).toHaveLength(1);
  });

  it('finds out what became of a text that was written before the messages were there', async () => {
    const first = later();
    const { send, shown, input, settle } = await inRoom({
      [pages]: inOrder(first.answer, page([message(10, 'Fine', me)]), page([message(11, 'Fine', me)])),
      [posts]: silence,
    });
    send('Fine');
    await settle();
    expect([shown(), input(), alerts()]).toEqual([['11 Fine', '10 Fine'], '', []]);
  });

  it('looks into the room before a gift goes out, and is paid, a second time', async () => {
    const gift = { ...message(11, null, me, 'gift'), gift_id: 3 };
    const { store, shown, callsTo, settle } = await inRoom({
      [pages]: inOrder(page([message(10, 'Hi')]), silence, page([gift, message(10, 'Hi')])),
      [posts]: silence,
    });
    store.dispatch(
      postChatMessageRequested({ messageType: 'gift', roomId: room, targetUserId: partner, giftId: 3 }),
    );
    await settle();
    expect(alerts()).toEqual([[notSent, button('Cancel'), button('Retry')]]);
    press(button('Retry'));
    await settle();
    expect(shown()).toEqual(['11 null', '10 Hi']);
    expect(callsTo(posts)).toHaveLength(1);
  });
});

it.each([
  ['sent before', true],
  ['never sent', false],
])('of a gift that is refused for lack of coins, finds out that it was %s', async (_, wasSent) => {
  const gift = { ...message(11, null, me, 'gift'), gift_id: 3 };
  const { store, shown, settle } = await inRoom({
    [pages]: inOrder(page([message(10, 'Hi')]), page([...(wasSent ? [gift] : []), message(10, 'Hi')])),
    [posts]: refused(8, 'Not enough coins'),
  });
  store.dispatch(
    postChatMessageRequested({ messageType: 'gift', roomId: room, targetUserId: partner, giftId: 3 }),
  );
  await settle();
  expect(shown()).toEqual(wasSent ? ['11 null', '10 Hi'] : ['10 Hi']);
  expect(alerts().map(([title]) => title)).toEqual(wasSent ? [] : [t('chat.alert.lackCoin.Title')]);
});

it.each([
  [10, 'Send', 'force'],
  [11, 'Cancel', 'input'],
] as const)('lets the member decide about words with code %i: %s', async (code, answer, outcome) => {
  const { send, input, callsTo, settle } = await inRoom({
    [posts]: ({ body }: Call) => {
      const { message: words, force_send } = body as Record<string, unknown>;
      return words === 'rude' && !force_send ? refused(code) : stored(11);
    },
  });
  send('rude');
  send('kind');
  await settle();
  expect(alerts()).toEqual([[expect.any(String), button('Cancel'), button('Send')]]);
  expect(input()).toBe('');
  press(button(answer));
  await settle();
  const sent = callsTo(posts).map(({ body }) => body as Record<string, unknown>);
  const forced = sent.filter(({ force_send }) => force_send === 1).map((body) => body.message);
  expect([forced, input()]).toEqual(outcome === 'force' ? [['rude'], ''] : [[], 'rude']);
});

it.each([
  ['Not enough coins', true],
  ['Koin tidak cukup', true],
  ['コインが足りません', true],
  ['Not enough points', false],
])('offers coins when the service says "%s": %s', async (words, isOffered) => {
  const { send, settle } = await inRoom({ [posts]: refused(8, words) });
  send('Hello');
  await settle();
  expect(alerts()[0]?.[0]).toBe(isOffered ? t('chat.alert.lackCoin.Title') : notSent);
});

it.each([
  ['text', { messageType: 'text', message: 'Hello' }],
  ['photo', { messageType: 'photo', image: 'data:image/png;base64,AA' }],
] as const)('says once why a %s was refused, also to a member who has left the room', async (_, post) => {
  const { store, settle } = await inRoom({ [posts]: refused(7, 'Too late') });
  store.dispatch(setIsChatActive(undefined));
  store.dispatch(turnOnHttpAlerts());
  store.dispatch(postChatMessageRequested({ ...post, roomId: room, targetUserId: partner }));
  await settle();
  expect(jest.mocked(showAlert).mock.calls.map(([title, text]) => [title, text])).toEqual([
    [notSent, 'Too late'],
  ]);
});

describe('of a long conversation', () => {
  const hundred = (from: number) => Array.from({ length: 100 }, (_, place) => message(from - place, 'x'));

  it('goes on where the held messages end, though new ones have moved the pages', async () => {
    const { store, callsTo, settle } = await inRoom({
      [pages]: ({ query }: Call) =>
        query.page === '1' ? page(hundred(300)) : page(hundred(203).slice(0, 99), 2),
    });
    for (const id of [301, 302, 303]) {
      store.dispatch(addMessageRequest(room, { ...message(id, 'new'), createdAt: 0 } as HeldMessage));
    }
    store.dispatch(fetchChatMessagesRequested({ roomId: room, isOlder: true }));
    await settle();
    const { messages, isFinishedPaging } = chatRoomSelector(room)(store.getState());
    expect(messages.map(({ id }) => id)).toEqual(Array.from({ length: 199 }, (_, place) => 303 - place));
    expect(isFinishedPaging).toBe(true);
    expect(callsTo(pages).map(({ query }) => query.page)).toEqual(['1', '2']);
  });

  it('starts anew where more was written meanwhile than a page holds', async () => {
    const { store, settle, refresh } = await inRoom({
      [pages]: inOrder(page(hundred(300)), page(hundred(500))),
    });
    store.dispatch(addMessageRequest(room, { ...message(501, 'new'), createdAt: 0 } as HeldMessage));
    refresh();
    await settle();
    const { messages, pageNumber, isFinishedPaging } = chatRoomSelector(room)(store.getState());
    expect([messages.length, messages.at(-1)?.id]).toEqual([101, 401]);
    expect([pageNumber, isFinishedPaging]).toEqual([2, false]);
  });
});

it('leaves out a message that can’t be read, not the page', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { shown } = await inRoom({
    [pages]: page([message(11, 'x', partner, 'hologram'), message(10, 'Hi')]),
  });
  expect(shown()).toEqual(['10 Hi']);
  complaints.mockRestore();
});

it('keeps a photo deleted when an older page arrives', async () => {
  const photo = message(11, 'https://x/1.jpg', me, 'photo');
  const { store, shown, settle, refresh } = await inRoom({ [pages]: page([photo]) });
  store.dispatch(deleteChatImageSucceeded({ roomId: room, messageId: 11, successMessage: 'Gone' }));
  refresh();
  await settle();
  expect(shown()).toEqual(['11 Gone']);
});

it('asks whether to try again when the messages don’t come, in the room only', async () => {
  const { store, settle, shown, refresh } = await inRoom({
    [pages]: inOrder(silence, page([message(10, 'Hi')])),
  });
  expect(alerts()).toEqual([[t('chat.alert.networkError.Title'), button('Retry'), button('Close')]]);
  press(button('Retry'));
  await settle();
  expect(shown()).toEqual(['10 Hi']);
  store.dispatch(setIsChatActive(undefined));
  refresh();
  await settle();
  expect(alerts()).toHaveLength(1);
});
