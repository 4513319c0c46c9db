import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { addMessageRequest } from '@/features/chat/actions';
import type { HeldMessage } from '@/features/chat/messages';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { fetchProfileFailed } from '@/features/profileDetail/actions';
import { fetchActiveScheduleRequested } from '@/features/schedule/actions';
import { ScheduleSaga } from '@/features/schedule/saga';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore, type Replies } from '@/store/testStore';
import { appointment, userAppointment } from '@/testing/dates';
import type { Partner } from '@/widgets/ChatHeader/openPartner';

import { MessageBody } from './messages/MessageBody';
import { RoomContext } from './Room';
import { ScheduleBanner } from './ScheduleBanner';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const roomId = '7+9';
const noDate = userAppointment(null);

interface Given {
  reply?: Replies[string];
  partner?: Partner;
  viewer?: Partial<MyProfile>;
  isEmpty?: boolean;
  isGone?: boolean;
}

async function open({ reply = noDate, partner = { userId: 9 }, viewer = {}, isEmpty, isGone }: Given) {
  const { store, settle } = testStore([ScheduleSaga], { 'GET /v3/users/appointments/active': reply });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess(viewer as MyProfile));
  if (!isEmpty) store.dispatch(addMessageRequest(roomId, { id: 1 } as HeldMessage));
  if (isGone) store.dispatch(fetchProfileFailed(9, { result: false, errorCode: 404, message: 'Gone' }));
  store.dispatch(fetchActiveScheduleRequested(9));
  const room = { roomId, partner, showImage: jest.fn(), offerPlan: jest.fn() };
  await render(
    <Provider store={store}>
      <RoomContext value={room}>
        <ScheduleBanner />
      </RoomContext>
    </Provider>,
  );
  await act(settle);
}

it.each<[string, Given, boolean]>([
  ['without a date', {}, true],
  ['with a date', { reply: userAppointment(appointment()) }, false],
  ['while nobody knows', { reply: { status: 500, body: {} } }, false],
  ['with nobody having written', { isEmpty: true }, false],
  ['with somebody who has left', { isGone: true }, false],
  ['with the service itself', { partner: { userId: 9, isOfficialUser: true } }, false],
  ['with somebody else than was asked about', { partner: { userId: 12 } }, false],
])('proposes a date in a room %s: %j', async (_, given, isShown) => {
  await open(given);
  expect(screen.queryByText('Ready to meet?') !== null).toBe(isShown);
});

it('leads a woman to the date, and a man without a plan to the plan', async () => {
  await open({ viewer: { gender: Gender.Woman, noChargingMember: true } });
  await fireEvent.press(screen.getByRole('button', { name: 'Arrange a date' }));
  expect(navigateTo).toHaveBeenCalledWith('Schedule', { targetUserId: 9 });
  jest.mocked(navigateTo).mockClear();
  await open({ viewer: { gender: Gender.Man, noChargingMember: true } });
  await fireEvent.press(screen.getByRole('button', { name: 'Arrange a date' }));
  expect(navigateTo).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('a message about a date opens it for everybody: a man may have made it when he had a plan', async () => {
  await open({ viewer: { gender: Gender.Man, noChargingMember: true } });
  const message = { type: 'appointment', content: 'It is a date', option_id: 5, deleted_at: null };
  await render(<MessageBody message={message as HeldMessage} isMine={false} />);
  await fireEvent.press(screen.getByText('It is a date'));
  expect(navigateTo).toHaveBeenCalledWith('Schedule', { scheduleId: 5 });
  expect(showAlert).not.toHaveBeenCalled();
});
