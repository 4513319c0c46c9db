import { t } from '@/localization/translate';
import { goBackFrom } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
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
  silence,
  later,
  inOrder,
  inRoom,
  alerts,
  press,
  button,
} from '@/testing/chatRoom';

import {
  addMessageRequest,
  deleteChatImageSucceeded,
  fetchChatMessagesRequested,
  setIsChatActive,
} from './actions';
import type { HeldMessage } from './messages';
import { chatRoomSelector } from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));
jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn(), navigateTo: jest.fn() }));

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

it('closes no other room to which a link has led from the question', async () => {
  const { store } = await inRoom({ [pages]: silence });
  store.dispatch(setIsChatActive('101+103'));
  press(button('Close'));
  expect(goBackFrom).not.toHaveBeenCalled();
  store.dispatch(setIsChatActive(room));
  press(button('Close'));
  expect(goBackFrom).toHaveBeenCalledWith(RouteName.Chat);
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
