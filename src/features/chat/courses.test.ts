/** A member writes, sends gifts and photos, and answers what they are asked, while the line loses answers. */
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { goBackFrom } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';
import { button, me, notSent, partner, room } from '@/testing/chatRoom';
import { itGoesWell } from '@/testing/courses';
import { chancesOf, keepingRoom } from '@/testing/keepingRoom';

import {
  addMessageRequest,
  changeChatText,
  clearChatMessages,
  fetchChatMessagesRequested,
  postChatMessageRequested,
  sendingTermsRequested,
  setIsChatActive,
} from './actions';
import type { HeldMessage, Post } from './messages';
import { chatSaga } from './saga';
import {
  chatMessagesSelector,
  chatTextSelector,
  isRoomUnsureSelector,
  openRoomIdSelector,
} from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));
jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn(), navigateTo: jest.fn() }));

const nextTurn = () => new Promise<void>((resolve) => setImmediate(resolve));

/** A gift or photo in the room, by the name that it has in a course. */
const nameOf = ({ type, content, gift_id }: Pick<HeldMessage, 'type' | 'content' | 'gift_id'>) =>
  type === 'gift' ? `gift ${gift_id}` : content?.replace('https://quorel.example/', '');

function start(seed: number) {
  const chances = chancesOf(seed);
  const service = keepingRoom(chances);
  const { store } = testStore([chatSaga], service.replies);
  const { dispatch, getState } = store;
  const course: string[] = [];
  const alerts: [title: string | undefined, buttons: { text?: string; onPress?: () => void }[]][] = [];
  jest
    .mocked(showAlert)
    .mockImplementation((title, _, buttons = [{ text: '' }]) => void alerts.push([title, [...buttons]]));

  const shown = () => chatMessagesSelector(room)(getState());
  const input = () => chatTextSelector(room)(getState()) ?? '';
  const isInside = () => openRoomIdSelector(getState()) === room;
  const refresh = () => isInside() && dispatch(fetchChatMessagesRequested({ roomId: room, isQuiet: true }));
  function enter() {
    dispatch(setIsChatActive(room));
    dispatch(fetchChatMessagesRequested({ roomId: room }));
  }
  function leave() {
    dispatch(clearChatMessages(room));
    dispatch(setIsChatActive(undefined));
  }
  jest.mocked(goBackFrom).mockImplementation(leave);

  const typed: string[] = [];
  /** Gifts and photos that were chosen, each of them another one, and how many the member has given up. */
  const chosen: string[] = [];
  let givenUp = 0;
  const isMissing = (name: string) => !shown().some((message) => nameOf(message) === name);
  const post = (content: Pick<Post, 'messageType' | 'message' | 'image' | 'giftId'>) =>
    dispatch(postChatMessageRequested({ ...content, roomId: room, targetUserId: partner }));
  /** "Send" was pressed, and nothing typed since. */
  let isWaiting = false;
  function sendInput() {
    isWaiting = isRoomUnsureSelector(room)(getState());
    if (!isWaiting) return input() && post({ messageType: 'text', message: input() });
    const onEnd = (areKnown: boolean) => {
      const goesOn = isWaiting && areKnown && isInside();
      isWaiting = false;
      if (goesOn) sendInput();
    };
    return dispatch(sendingTermsRequested({ roomId: room, onEnd }));
  }
  const choose = (name: string) =>
    name.startsWith('gift')
      ? post({ messageType: 'gift', giftId: Number(name.slice(5)) })
      : post({ messageType: 'photo', image: name });

  /** Presses one of the buttons `among`, or any. */
  function answer(among: readonly string[] = []) {
    const [title, buttons] = alerts.shift()!;
    const { text, onPress } = buttons.find((other) => among.includes(other.text!)) ?? chances.one(buttons);
    if (title === notSent && text === button('Cancel')) givenUp += 1;
    course.push(`"${title}": "${text}"`);
    onPress?.();
  }

  const does: Record<string, () => unknown> = {
    enter,
    leave,
    answer,
    write() {
      const word = chances.one(['Yes', 'No', `word ${typed.length}`]);
      typed.push(word);
      isWaiting = false;
      dispatch(changeChatText(room, input() ? `${input()}\n${word}` : word));
    },
    send: sendInput,
    choose() {
      chosen.push(`${chances.one(['gift', 'photo'])} ${chosen.length + 1}`);
      choose(chosen.at(-1)!);
    },
    chooseAgain() {
      givenUp -= 1;
      choose(chosen.find(isMissing)!);
    },
  };
  const happens: Record<string, () => unknown> = {
    refresh,
    bring: service.bring,
    cut: service.cut,
    join() {
      service.join();
      refresh();
    },
    hear() {
      const { created_at: _, ...message } = service.hears('Yes');
      if (isInside() && chances.is(50)) dispatch(addMessageRequest(room, { ...message, createdAt: 0 }));
    },
  };
  function can(): string[] {
    if (alerts.length > 0) return ['answer'];
    if (!isInside()) return ['enter'];
    const more = [
      ...(input() && !isWaiting ? ['send', 'send'] : []),
      ...(chosen.some(isMissing) ? ['chooseAgain'] : []),
    ];
    return ['write', 'write', 'choose', 'choose', 'leave', ...more];
  }

  return {
    service,
    shown,
    typed,
    chosen,
    course,
    givenUp: () => givenUp,
    begin() {
      dispatch(loginSucceeded('T', { id: me, name: 'Aoi' } as PersonalInfo));
      enter();
    },
    goOn() {
      const all = chances.is(50) ? { ...happens, bringAnother: service.bring } : does;
      const name = chances.one(all === does ? can() : Object.keys(all));
      course.push(name);
      all[name]!();
    },
    /** Whatever wasn't sent goes out again. */
    finish() {
      if (alerts.length > 0) answer([button('Retry'), button('Send')]);
      else if (!isInside()) enter();
      else if (input() && !isWaiting) sendInput();
      else refresh();
    },
  };
}

async function faultsOf(seed: number) {
  const member = start(seed);
  member.begin();
  for (let step = 0; step < 40; step += 1) {
    member.goOn();
    // Else it happens in the same moment as the next step.
    if (step % 3 > 0) await nextTurn();
  }
  const { service, course, shown, typed, chosen, givenUp } = member;
  service.heal();
  for (let step = 0; step < 20; step += 1) {
    await nextTurn();
    member.finish();
  }
  await nextTurn();

  const own = service.kept.filter(({ sender_user_id }) => sender_user_id === me);
  const words = own.flatMap(({ type, content }) => (type === 'text' ? content!.split('\n') : []));
  const others = own.flatMap((message) => (message.type === 'text' ? [] : nameOf(message)));
  const ids = (messages: readonly { id: number }[]) => messages.map(({ id }) => id).join(' ');
  return [
    words.toSorted().join() !== typed.toSorted().join() && `"${typed.join()}" became "${words.join()}"`,
    new Set(others).size < others.length && `paid twice: ${others.join()}`,
    chosen.length - others.length > givenUp() && `never sent: of ${chosen.join()} only ${others.join()}`,
    ids(shown()) !== ids(service.kept) && `${ids(service.kept)} shows as ${ids(shown())}`,
  ].flatMap((fault) => (fault ? [`${fault} (seed ${seed}: ${course.join(', ')})`] : []));
}

itGoesWell('keeps every word, and pays for everything once, whatever the line does', {
  faultsOf,
  count: 100,
  rare: [199, 300_705, 402_510],
});
