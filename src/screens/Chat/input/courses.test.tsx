/**
 * A man pays for each message, and is asked each time. He types, sends, agrees or not, leaves and comes back, while the
 * line loses answers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { fetchChatMessagesRequested } from '@/features/chat/actions';
import type { ChatMessage } from '@/features/chat/records';
import { chatSaga } from '@/features/chat/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { testStore } from '@/store/testStore';
import { button, me, message, partner, posts, room as roomId } from '@/testing/chatRoom';
import { itGoesWell } from '@/testing/courses';
import { chancesOf, keepingRoom } from '@/testing/keepingRoom';

import { ChatInputView } from './ChatInputView';
import { RoomContext } from '../Room';
import { useVisit } from '../useVisit';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));
jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn(), navigateTo: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));
// No course waits for a movement.
jest.mock('@/components/Overlay/Overlay', () => ({
  Overlay: ({ isVisible, children }: { isVisible: boolean; children: ReactNode }) => isVisible && children,
}));

const room = { roomId, partner: { userId: partner }, showImage: jest.fn(), offerPlan: jest.fn() };
function Room() {
  useVisit(roomId, partner);
  return <ChatInputView />;
}

const nextTurn = () => act(() => new Promise<void>((resolve) => setImmediate(resolve)));

function start(seed: number) {
  const chances = chancesOf(seed);
  const service = keepingRoom(chances);
  // The first message costs nothing.
  service.kept.push(message(9, 'Hello', me) as ChatMessage);
  const { store, callsTo } = testStore([chatSaga], service.replies);
  store.dispatch(loginSucceeded('T', { id: me } as PersonalInfo));
  const man = { gender: Gender.Man, ageConfirmedAt: '2026-01-01', images: [] };
  store.dispatch(fetchMyProfileSuccess(man as unknown as MyProfile));

  const course: string[] = [];
  const typed: string[] = [];
  let agreed = 0;
  const alerts: { text?: string; onPress?: () => void }[][] = [];
  jest
    .mocked(showAlert)
    .mockImplementation((_, __, buttons = [{ text: 'OK' }]) => void alerts.push([...buttons]));

  const field = () => screen.queryByLabelText(t('chat.TypeYourMessage'));
  const input = () => field()!.props.value as string;
  const sendButton = () => screen.queryByTestId('SendButton');
  const question = (answer: 'Use' | 'Later') =>
    screen.queryByText(t(`chat.sendMessageConfirmModal.${answer}`));

  const enter = () =>
    render(
      <Provider store={store}>
        <RoomContext value={room}>
          <Room />
        </RoomContext>
      </Provider>,
    );
  const leave = () => screen.unmount();

  const does = {
    enter,
    leave,
    async write() {
      const word = chances.one(['Yes', 'No', `word ${typed.length}`]);
      typed.push(word);
      await fireEvent.changeText(field()!, input() ? `${input()}\n${word}` : word);
    },
    send: () => fireEvent.press(sendButton()!),
    async say() {
      await does.write();
      if (sendButton()) await does.send();
    },
    async agree() {
      agreed += 1;
      await fireEvent.press(question('Use')!);
    },
    refuse: () => fireEvent.press(question('Later')!),
    /** Presses one of the buttons `among`, or any. */
    async answer(among: readonly string[] = []) {
      const buttons = alerts.shift()!;
      const { text, onPress } = buttons.find((other) => among.includes(other.text!)) ?? chances.one(buttons);
      course.push(`"${text}"`);
      // Warned of his words, he sends them all the same.
      if (text === button('Send')) agreed += 1;
      await act(async () => onPress?.());
      if (text === button('Close')) await leave();
    },
  };
  const refresh = () =>
    field() && act(async () => void store.dispatch(fetchChatMessagesRequested({ roomId, isQuiet: true })));
  const happens: Record<string, () => unknown> = {
    refresh,
    bring: service.bring,
    bringAnother: service.bring,
    /** For a moment: it takes the answers along. */
    cut() {
      service.cut();
      service.join();
    },
  };
  function can(): (keyof typeof does)[] {
    if (alerts.length > 0) return ['answer'];
    if (!field()) return ['enter'];
    if (question('Use')) return ['agree', 'agree', 'agree', 'refuse'];
    return ['say', 'say', 'write', 'leave', ...(sendButton() && input() ? (['send'] as const) : [])];
  }
  async function go(name: keyof typeof does) {
    course.push(name === 'agree' ? `agree to "${input()}"` : name);
    await does[name]();
  }

  return {
    service,
    course,
    typed,
    agreed: () => agreed,
    posted: () => callsTo(posts).length,
    enter,
    leave,
    async goOn() {
      if (chances.is(50)) return go(chances.one(can()));
      const name = chances.one(Object.keys(happens));
      course.push(name);
      return act(async () => void (await happens[name]!()));
    },
    /** Whatever wasn't sent goes out again. */
    async finish() {
      if (alerts.length > 0) await does.answer([button('Retry'), button('Send')]);
      else if (!field()) await go('enter');
      else if (question('Use')) await go('agree');
      else if (input() && sendButton()) await go('send');
      else await refresh();
    },
  };
}

async function faultsOf(seed: number) {
  const man = start(seed);
  man.service.heal();
  await man.enter();
  await nextTurn();
  man.service.worsen();
  for (let step = 0; step < 30; step += 1) {
    await man.goOn();
    // Else it happens in the same moment as the next step.
    if (step % 3 > 0) await nextTurn();
  }
  await act(async () => man.service.heal());
  for (let step = 0; step < 12; step += 1) {
    await nextTurn();
    await man.finish();
  }
  await nextTurn();

  const own = man.service.kept.filter(({ id, sender_user_id }) => sender_user_id === me && id > 9);
  const words = own.flatMap(({ content }) => content!.split('\n'));
  await man.leave();
  return [
    words.toSorted().join() !== man.typed.toSorted().join() &&
      `"${man.typed.join()}" became "${words.join()}"`,
    man.posted() > man.agreed() && `sends ${man.posted()} messages, and agreed to ${man.agreed()}`,
  ].flatMap((fault) => (fault ? [`${fault} (seed ${seed}: ${man.course.join(', ')})`] : []));
}

itGoesWell('sends every word of a man who pays for messages, each at a price that he has agreed to', {
  faultsOf,
  count: 50,
});
