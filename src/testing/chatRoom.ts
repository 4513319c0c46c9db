import {
  fetchChatMessagesRequested,
  postChatMessageRequested,
  setIsChatActive,
} from '@/features/chat/actions';
import type { Post } from '@/features/chat/messages';
import { chatSaga } from '@/features/chat/saga';
import { chatMessagesSelector, chatTextSelector } from '@/features/chat/selectors';
import { turnOffHttpAlerts } from '@/features/errorInterceptor/actions';
import { ErrorInterceptorSaga } from '@/features/errorInterceptor/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigationRef } from '@/routes/navigationRef';
import { RouteName } from '@/routes/routeName';
import { testStore, type Replies } from '@/store/testStore';

export const me = 1;
export const partner = 2;
export const room = '1+2';
export const pages = 'GET /v1/users/messages';
export const posts = 'POST /v3/users/message_handler';

export const message = (id: number, content: string | null, from = partner, type = 'text') => ({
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
export const page = (response: object[], loaded_page_index = 1) => ({
  body: { result: true, message: '', response, loaded_page_index },
});
export const stored = (message_id: number, image_url = '') => ({
  body: { result: true, message: '', image_url, point: 0, message_id, gift_id: null, coin: 5 },
});
export const refused = (error_code: number, text = 'No') => ({
  status: 422,
  body: { result: false, message: text, error_code },
});
/** What a broken connection leaves behind. */
export const silence = { status: 502, body: '' };

type Answer = { status?: number; body: unknown };
/** An answer that comes when the test says so. */
export function later() {
  let arrive: (answer: Answer) => void = () => {};
  const answer = new Promise<Answer>((resolve) => (arrive = resolve));
  return { answer, arrive };
}
/** One answer after the other; the last one stays. */
export const inOrder = (...answers: (Answer | Promise<Answer>)[]) => {
  let place = 0;
  return () => answers[Math.min(place++, answers.length - 1)]!;
};

const text = (words: string, roomId = room): Post => ({
  messageType: 'text',
  roomId,
  targetUserId: partner,
  message: words,
});

/** Puts a screen before the member's eyes; what was open stays open below it. */
export function showInFront(name: RouteName): void {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: name, name });
}

export async function inRoom(replies: Replies) {
  jest.mocked(showAlert).mockClear();
  const test = testStore([chatSaga, ErrorInterceptorSaga], {
    [pages]: page([message(10, 'Hi')]),
    ...replies,
  });
  const { store, settle } = test;
  store.dispatch(loginSucceeded('T', { id: me, name: 'Aoi' } as PersonalInfo));
  store.dispatch(turnOffHttpAlerts());
  showInFront(RouteName.Chat);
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
export const alerts = () =>
  jest.mocked(showAlert).mock.calls.map(([title, , buttons = []]) => [title, ...buttons.map((b) => b.text)]);
export const press = (name: string) =>
  jest
    .mocked(showAlert)
    .mock.lastCall?.[2]?.find((button) => button.text === name)
    ?.onPress?.();
export const button = (name: string) => t(`chat.alert.buttonLabel.${name}`);
export const notSent = t('chat.alert.notSent.Title');
