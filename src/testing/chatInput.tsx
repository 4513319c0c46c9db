import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { chatSaga } from '@/features/chat/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { t } from '@/localization/translate';
import { ChatInputView } from '@/screens/Chat/input/ChatInputView';
import { RoomContext } from '@/screens/Chat/Room';
import { testStore, type Replies } from '@/store/testStore';
import type { Partner } from '@/widgets/ChatHeader/openPartner';

import { me as myId, message, page, pages, posts, room as roomId, stored } from './chatRoom';

const conditions = 'PATCH /v1/users/sending_message_condition';

/** A man who pays for each message, and a room in which he has written already. */
export const payer = { gender: Gender.Man, noChargingMember: true, ageConfirmedAt: null };
export const writtenBefore = page([message(5, 'Hi', myId)]);

/** The chat's input on the screen, with the service behind it. */
export async function inRoom(me: Partial<MyProfile>, partner: Partner = {}, replies: Replies = {}) {
  let id = 10;
  const { store, run, callsTo, settle } = testStore([chatSaga], {
    [posts]: () => stored((id += 1)),
    [pages]: page([]),
    [conditions]: { body: { result: true } },
    ...replies,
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
    run,
    settle,
    sent: () => callsTo(posts).map(({ body }) => (body as { message: string }).message),
    asked: () => callsTo(conditions).map(({ body }) => (body as { ask_every_time: boolean }).ask_every_time),
    text: () => input().props.value as string,
    async send(text: string) {
      await fireEvent.changeText(input(), text);
      await fireEvent.press(screen.getByTestId('SendButton'));
      await act(settle);
    },
  };
}
