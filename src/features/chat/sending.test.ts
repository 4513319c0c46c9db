import { turnOnHttpAlerts } from '@/features/errorInterceptor/actions';
import { fetchMessagesRequested, fetchMessagesSucceeded } from '@/features/messages/actions';
import { changeStatusRequested, PasscodeStatus } from '@/features/numberScreen/actions';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { Call } from '@/store/testStore';
import {
  me,
  partner,
  room,
  pages,
  posts,
  message,
  page,
  stored,
  refused,
  silence,
  later,
  inOrder,
  inRoom,
  alerts,
  press,
  button,
  notSent,
} from '@/testing/chatRoom';
import { overloaded } from '@/testing/lostAnswer';
import { conversation } from '@/testing/talk';

import {
  changeChatText,
  clearChatMessages,
  fetchChatMessagesRequested,
  postChatMessageRequested,
  setIsChatActive,
} from './actions';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));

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

  it('leaves the partner’s answer to it in the lists of conversations', async () => {
    const answered = page([message(12, 'Me, too', partner), message(11, 'Fine', me), message(10, 'Hi')]);
    const { store, send, settle } = await inRoom({
      [pages]: inOrder(page([message(10, 'Hi')]), answered),
      [posts]: silence,
    });
    const filterType = 'unread';
    const rows = [conversation(partner, { room_id: room, message: 'Me, too' })];
    const list = { rows, sent: 1, pageSize: 3 };
    store.dispatch(fetchMessagesRequested({ filterType }));
    store.dispatch(fetchMessagesSucceeded({ fetchMessagesSucceeded: list, filterType, pinned: false }));
    send('Fine');
    await settle();
    const { messages } = store.getState().messages.dataSet[filterType];
    expect(messages.map(({ match }) => match.message)).toEqual(['Me, too']);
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

  it('takes out only what has arrived of several texts, and the others when they turn up', async () => {
    const { store, send, input, settle, refresh } = await inRoom({
      [pages]: inOrder(
        page([message(10, 'Hi')]),
        silence,
        silence,
        page([message(11, 'two', me)]),
        page([message(12, 'one', me)]),
      ),
      [posts]: overloaded,
    });
    send('one');
    send('two');
    await settle();
    store.dispatch(changeChatText(room, `${input()}\nthree`));
    expect(alerts()).toHaveLength(1);
    expect(input()).toBe('one\ntwo\nthree');
    refresh();
    await settle();
    expect(input()).toBe('one\nthree');
    refresh();
    await settle();
    expect(input()).toBe('three');
  });

  it('knows which of two photos was lost', async () => {
    const photo = (id: number) => message(id, `https://quorel.example/${id}.jpg`, me, 'photo');
    const first = later();
    const { store, shown, callsTo, settle } = await inRoom({
      [pages]: inOrder(...[1, 2, 3].map(() => page([message(10, 'Hi')])), page([photo(11)])),
      [posts]: inOrder(first.answer, silence),
    });
    for (const image of ['data:image/png;base64,AA', 'data:image/png;base64,BB']) {
      store.dispatch(
        postChatMessageRequested({ messageType: 'photo', roomId: room, targetUserId: partner, image }),
      );
    }
    await settle();
    expect(callsTo(posts)).toHaveLength(1);
    first.arrive(silence);
    await settle();
    expect(shown()).toEqual(['11 https://quorel.example/11.jpg', '10 Hi']);
    press(button('Retry'));
    await settle();
    const sent = callsTo(posts).map(({ body }) => JSON.stringify(body));
    expect(sent).toHaveLength(3);
    expect(sent[2]).toBe(sent[0]);
    expect(sent[1]).not.toBe(sent[0]);
  });

  it('sends a photo no second time that was stored only after the room had been looked at', async () => {
    const photo = message(11, 'https://quorel.example/11.jpg', me, 'photo');
    const { store, shown, callsTo, settle } = await inRoom({
      [pages]: inOrder(
        page([message(10, 'Hi')]),
        page([message(10, 'Hi')]),
        page([photo, message(10, 'Hi')]),
      ),
      [posts]: silence,
    });
    const image = 'data:image/png;base64,AA';
    store.dispatch(
      postChatMessageRequested({ messageType: 'photo', roomId: room, targetUserId: partner, image }),
    );
    await settle();
    press(button('Retry'));
    await settle();
    expect(callsTo(posts)).toHaveLength(1);
    expect(shown()).toEqual(['11 https://quorel.example/11.jpg', '10 Hi']);
  });

  it('counts a gift as sent that the room has shown meanwhile, though the room can’t be had any more', async () => {
    const gift = { ...message(11, null, me, 'gift'), gift_id: 3 };
    const answer = later();
    const { store, shown, settle, refresh } = await inRoom({
      [pages]: inOrder(page([message(10, 'Hi')]), page([gift, message(10, 'Hi')]), silence),
      [posts]: answer.answer,
    });
    store.dispatch(
      postChatMessageRequested({ messageType: 'gift', roomId: room, targetUserId: partner, giftId: 3 }),
    );
    refresh();
    await settle();
    answer.arrive(silence);
    await settle();
    expect([shown(), alerts()]).toEqual([['11 null', '10 Hi'], []]);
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

  it('looks into the room before a gift goes out, and is paid, a second time; nobody can ask for it past the passcode', async () => {
    const gift = { ...message(11, null, me, 'gift'), gift_id: 3 };
    const { store, shown, callsTo, settle } = await inRoom({
      [pages]: inOrder(page([message(10, 'Hi')]), silence, page([gift, message(10, 'Hi')])),
      [posts]: silence,
    });
    store.dispatch(
      postChatMessageRequested({ messageType: 'gift', roomId: room, targetUserId: partner, giftId: 3 }),
    );
    store.dispatch(changeStatusRequested(PasscodeStatus.Checking));
    await settle();
    store.dispatch(changeStatusRequested(PasscodeStatus.Locked));
    expect(alerts()).toEqual([]);
    store.dispatch(changeStatusRequested(PasscodeStatus.Unlocked));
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
