import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { UnknownAction } from 'redux';

import { Gender } from '@/api/gender';
import { sendBulkMessagesSucceeded } from '@/features/bulkMessage/actions';
import { BulkMessageSaga } from '@/features/bulkMessage/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { fetchMessageTemplateRequestSucceeded } from '@/features/messageTemplate/actions';
import { goBackFrom } from '@/routes/navigateTo';
import { testStore, type Replies } from '@/store/testStore';
import { conversation } from '@/testing/talk';

import { SendBulkMessage } from './SendBulkMessage';

jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn() }));
jest.mock('@/components/List/List', () => jest.requireActual('@/testing/wholeList'));

const sending = 'POST /v1/users/send_bulk_messages';

async function open(replies: Replies = {}, before: readonly UnknownAction[] = []) {
  let arrive = () => {};
  const list = new Promise<void>((resolve) => (arrive = resolve));
  const matchs = [
    conversation(3),
    conversation(4),
    conversation(5),
    conversation(6, {}, { blacklist_ages: [30] }),
  ];
  const { store, settle, callsTo, actionTypes } = testStore([BulkMessageSaga], {
    'GET /v1/users/new_matching_list': list.then(() => ({ body: { result: true, matchs } })),
    [sending]: { body: { result: true, message: '' } },
    ...replies,
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ gender: Gender.Woman, age: 30 } as MyProfile));
  store.dispatch(
    fetchMessageTemplateRequestSucceeded({ defaultMessage: ' Hello\nthere　', defaultMessageEnable: true }),
  );
  before.forEach((action) => store.dispatch(action));
  await render(
    <Provider store={store}>
      <SendBulkMessage />
    </Provider>,
  );
  await act(settle);
  const send = () => screen.getByRole('button', { name: 'Send' });
  return {
    send,
    actionTypes,
    sent: () => callsTo(sending).map(({ body }) => body),
    async arrives() {
      arrive();
      await act(settle);
    },
    async presses() {
      await fireEvent.press(send());
      await act(settle);
    },
  };
}

const row = (id: number) => screen.getByRole('checkbox', { name: new RegExp(`^Member ${id} `) });

it('waits for the list of this visit, then writes to whoever is ticked, once', async () => {
  const { arrives, presses, send, sent } = await open();
  await presses();
  expect(sent()).toEqual([]);
  await arrives();
  expect(screen.queryByText(/Member 6/)).toBeNull();
  await fireEvent.press(row(4));
  expect(row(4)).not.toBeChecked();
  await presses();
  await presses();
  expect(sent()).toEqual([expect.objectContaining({ target_user_ids: '3,5', message: 'Hello\nthere' })]);
  expect(screen.getByText('Sent')).toBeTruthy();
  expect(send()).toBeDisabled();
  // Once the word of it has faded.
  await waitFor(() => expect(goBackFrom).toHaveBeenCalledWith('SendBulkMessage'), { timeout: 10_000 });
});

it('begins anew when the last message went out after its screen had closed', async () => {
  const { arrives, send } = await open({}, [sendBulkMessagesSucceeded()]);
  expect(screen.queryByText('Sent')).toBeNull();
  await arrives();
  expect(send()).toBeEnabled();
});

it('can’t be sent to nobody, nor without a word', async () => {
  const { arrives, send } = await open();
  await arrives();
  await fireEvent.changeText(screen.getByLabelText('Write a message'), ' \n　');
  expect(send()).toBeDisabled();
  await fireEvent.changeText(screen.getByLabelText('Write a message'), 'Hi');
  expect(send()).toBeEnabled();
  for (const id of [3, 4, 5]) await fireEvent.press(row(id));
  expect(send()).toBeDisabled();
});

it('keeps the message and the choice when the service refuses', async () => {
  const { arrives, presses, send, sent } = await open({
    [sending]: { status: 403, body: { result: false, message: 'Too many', error_code: 1 } },
  });
  await arrives();
  await fireEvent.press(row(3));
  await presses();
  expect(send()).toBeEnabled();
  await presses();
  expect(sent().map((body) => (body as { target_user_ids: string }).target_user_ids)).toEqual(['4,5', '4,5']);
});

it('can’t be sent again before it is known who got it', async () => {
  const lost = { status: 504, body: '' };
  const lists = [{ body: { result: true, matchs: [conversation(3), conversation(4)] } }, lost];
  const { actionTypes, presses, send, sent } = await open({
    'GET /v1/users/new_matching_list': () =>
      lists.shift() ?? { body: { result: true, matchs: [conversation(9)] } },
    [sending]: lost,
  });
  await presses();
  expect(screen.queryByText(/Member 3/)).toBeNull();
  expect(send()).toBeDisabled();
  // Talk shows it as soon as it can.
  expect(actionTypes()).toContain('RefreshMessageList');
  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(row(9)).toBeChecked());
  expect(send()).toBeEnabled();
  expect(sent()).toHaveLength(1);
});
