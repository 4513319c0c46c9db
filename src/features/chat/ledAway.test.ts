import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { changeStatusRequested, PasscodeStatus } from '@/features/numberScreen/actions';
import { askedHere } from '@/platform/alert/askedHere';
import { showAlert } from '@/platform/alert/alert';
import { windowLayers } from '@/platform/hosts/windowLayers';
import { goBackFrom } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import {
  inOrder,
  inRoom,
  button,
  me,
  page,
  pages,
  message,
  partner,
  posts,
  room,
  showInFront,
  silence,
  stored,
} from '@/testing/chatRoom';
import { resetStore } from '@/workflow/resetStore';

import { postChatMessageRequested, setIsChatActive } from './actions';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));
jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn(), navigateTo: jest.fn() }));

type Store = Awaited<ReturnType<typeof inRoom>>['store'];

let answers: ReturnType<typeof askedHere>;
const tryAgainElsewhere = () => {
  windowLayers.leave();
  // In browsers, the Enter key takes the other one.
  expect(answers?.find(({ style }) => style !== 'cancel')?.text).toBe(button('Retry'));
  answers?.find(({ text }) => text === button('Retry'))?.onPress?.();
};
beforeEach(() => {
  jest.mocked(showAlert).mockClear();
  jest
    .mocked(showAlert)
    .mockImplementation((_, __, buttons, options) => void (answers = askedHere(buttons, options)));
});

it('sends a photo again for who says so, though a link or the lock has led away from the question', async () => {
  const { store, callsTo, settle, shown } = await inRoom({
    [pages]: page([message(10, 'Hi')]),
    [posts]: inOrder(silence, stored(11, 'https://quorel.example/photo')),
  });
  store.dispatch(
    postChatMessageRequested({ messageType: 'photo', image: 'data:', roomId: room, targetUserId: partner }),
  );
  await settle();
  tryAgainElsewhere();
  await settle();
  expect([callsTo(posts).length, shown()]).toEqual([2, ['11 https://quorel.example/photo', '10 Hi']]);
});

it('fetches the room again, and doesn’t close it, where a link has led to the same one', async () => {
  const { settle, shown } = await inRoom({ [pages]: inOrder(silence, page([message(10, 'Hi')])) });
  tryAgainElsewhere();
  await settle();
  expect(shown()).toEqual(['10 Hi']);
  expect(goBackFrom).not.toHaveBeenCalled();
});

it.each([
  ['to another room', (store: Store) => void store.dispatch(setIsChatActive('1+3'))],
  ['to a screen above the room', () => showInFront(RouteName.Notification)],
])('fetches nothing, which would be taken for read, where a push has led %s', async (_, leadAway) => {
  const { store, callsTo, settle } = await inRoom({ [pages]: inOrder(silence, page([message(10, 'Hi')])) });
  leadAway(store);
  tryAgainElsewhere();
  await settle();
  expect(callsTo(pages)).toHaveLength(1);
});

it('asks again after the passcode where somebody presses it over the lock', async () => {
  const { store, callsTo, settle } = await inRoom({
    [pages]: page([message(10, 'Hi')]),
    [posts]: inOrder(silence, stored(11, 'https://quorel.example/photo')),
  });
  store.dispatch(
    postChatMessageRequested({ messageType: 'gift', giftId: 3, roomId: room, targetUserId: partner }),
  );
  await settle();
  store.dispatch(changeStatusRequested(PasscodeStatus.Locked));
  tryAgainElsewhere();
  await settle();
  expect(callsTo(posts)).toHaveLength(1);
  store.dispatch(changeStatusRequested(PasscodeStatus.Unlocked));
  await settle();
  expect(showAlert).toHaveBeenCalledTimes(2);
  tryAgainElsewhere();
  await settle();
  expect(callsTo(posts)).toHaveLength(2);
});

it('sends nothing for whoever signs in while the question still stands there', async () => {
  const { store, callsTo, settle } = await inRoom({ [pages]: page([message(10, 'Hi')]), [posts]: silence });
  store.dispatch(
    postChatMessageRequested({ messageType: 'gift', giftId: 3, roomId: room, targetUserId: partner }),
  );
  await settle();
  store.dispatch(resetStore());
  store.dispatch(loginSucceeded('another', { id: 9 } as PersonalInfo));
  store.dispatch(changeStatusRequested(PasscodeStatus.Unset));
  tryAgainElsewhere();
  await settle();
  expect(callsTo(posts)).toHaveLength(1);
});

it('doesn’t offer to send a gift again that has turned up while the phone was locked', async () => {
  const gift = { ...message(11, null, me, 'gift'), gift_id: 3 };
  const { store, shown, refresh, settle } = await inRoom({
    [pages]: inOrder(page([message(10, 'Hi')]), silence, page([gift, message(10, 'Hi')])),
    [posts]: silence,
  });
  store.dispatch(
    postChatMessageRequested({ messageType: 'gift', giftId: 3, roomId: room, targetUserId: partner }),
  );
  store.dispatch(changeStatusRequested(PasscodeStatus.Locked));
  await settle();
  refresh();
  await settle();
  expect(shown()).toEqual(['11 null', '10 Hi']);
  store.dispatch(changeStatusRequested(PasscodeStatus.Unlocked));
  await settle();
  expect(showAlert).not.toHaveBeenCalled();
});
