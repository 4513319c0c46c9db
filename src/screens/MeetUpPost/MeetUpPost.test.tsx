import { act, fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMeetUpYourOwnPostRequested } from '@/features/meetUp/ownPost/actions';
import { MeetUpSaga } from '@/features/meetUp/saga';
import { postMeetUpSucceeded } from '@/features/meetUpPost/actions';
import { MeetUpPostSaga } from '@/features/meetUpPost/saga';
import { filtersFetchSucceeded } from '@/features/searchFilter/actions';
import { SearchFilterOptionsId } from '@/features/searchFilter/filters';
import { goBackFrom } from '@/routes/navigateTo';
import { testStore, type Replies } from '@/store/testStore';
import { wirePost } from '@/testing/wirePost';

import { MeetUpPost } from './MeetUpPost';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn() }));
beforeEach(() => jest.clearAllMocks());

const readOwn = 'GET /v4/users/bulletin_boards/edit';
const write = 'POST /v2/users/bulletin_boards';
const master = (name: string) => ({
  body: {
    result: true,
    contents: [{ id: 3, name, enabled: true, sort_order: 1, non_selected: false }],
  },
});

/** A second before midnight, as a rule. */
let now = dayjs('2026-12-31T23:59:59');
beforeEach(() => (now = dayjs('2026-12-31T23:59:59')));
const clock = () => now;

async function open(replies: Replies = {}) {
  const service = testStore([MeetUpSaga, MeetUpPostSaga], {
    [readOwn]: { body: { result: true, response: null } },
    'GET /v1/profile_masters/date_plan': master('Walk'),
    'GET /v1/profile_masters/date_budget': master('Up to 3,000'),
    [write]: { body: { result: true, message: '' } },
    [`${write}/edit`]: { body: { result: true, message: '' } },
    ...replies,
  });
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.store.dispatch(
    filtersFetchSucceeded({ [SearchFilterOptionsId.LivesIn]: { 13: { id: 13, name: 'Tokyo' } } }),
  );
  await render(
    <Provider store={service.store}>
      <MeetUpPost todayMoment={clock} />
    </Provider>,
  );
  const settle = () => act(() => service.settle());
  await settle();
  return { ...service, settle };
}

const tap = (text: string) => fireEvent.press(screen.getByText(text));
const submit = () => screen.getByTestId('MeetUpPostSubmitButton');
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);

async function fillIn(day: string) {
  await tap(day);
  await tap('Any time');
  await tap('Walk');
  await fireEvent.press(screen.getByLabelText('Date Budget: Not selected'));
  await tap('Up to 3,000');
}

it('sends once all that it needs is there, with the day as the board reads it', async () => {
  const { settle, callsTo } = await open();
  await fillIn('Tomorrow 1/1(Fri)');
  await type('Your message', '   ');
  expect(submit()).toBeDisabled();
  await type('Your message', ' A walk? ');
  expect(submit()).toBeEnabled();
  await fireEvent.press(submit());
  await settle();
  expect(callsTo(write)[0]?.body).toMatchObject({
    target_date: 'Tomorrow 1/1(Fri)',
    time_slot: '0',
    body: 'A walk?',
  });
  expect(goBackFrom).toHaveBeenCalledWith('MeetUpPost');
});

it('can be sent however late the rest is chosen after the message', async () => {
  await open();
  await type('Your message', 'A walk?');
  await fillIn('Tomorrow 1/1(Fri)');
  expect(submit()).toBeEnabled();
});

it('takes a day that has passed for none, also when midnight comes between the choice and the press', async () => {
  const { settle, callsTo } = await open();
  await fillIn('Today 12/31(Thu)');
  await type('Your message', 'A walk?');
  expect(submit()).toBeEnabled();
  now = now.add(2, 'second');
  await fireEvent.press(submit());
  await settle();
  expect(callsTo(write)).toEqual([]);
  expect(submit()).toBeDisabled();
  await tap('Today 1/1(Fri)');
  await fireEvent.press(submit());
  await settle();
  expect(callsTo(write)[0]?.body).toMatchObject({ target_date: 'Today 1/1(Fri)' });
});

it('fills itself in once, when the post is known, and sends it as an edit', async () => {
  const photo = 'https://pictures.example/1.jpg';
  const own = wirePost({ id: 5, date_plan: { id: 3, name: 'Walk' }, place_text: 'Ueno', image: photo });
  let answer = (_: { body: unknown }) => {};
  let reply: unknown = new Promise<{ body: unknown }>((resolve) => (answer = resolve));
  const { store, settle, callsTo } = await open({ [readOwn]: () => reply as { body: unknown } });
  expect(screen.queryByTestId('MeetUpPostSubmitButton')).toBeNull();
  answer({ body: { result: true, response: own } });
  await settle();
  expect(screen.getByLabelText('Your message')).toHaveProp('value', own.body);
  await type('Your message', 'Mine');
  // A later answer changes nothing under the member's hands.
  reply = { body: { result: true, response: { ...own, body: 'Theirs', man_count: 5 } } };
  await act(async () => void store.dispatch(fetchMeetUpYourOwnPostRequested()));
  await settle();
  // An emptied place is checked anew, too.
  await fireEvent.press(screen.getByLabelText('Reset'));
  await fireEvent.press(submit());
  await settle();
  const { body } = callsTo(`${write}/edit`)[0] ?? {};
  expect(body).toMatchObject({ body: 'Mine', man_count: '1', target_id: '5', remove_image: '0' });
  expect(body).not.toHaveProperty('place_text');
  expect(body).not.toHaveProperty('target_date');
});

it.each([
  ['has ended', wirePost({ id: 5, image: 'hers' }), null, write, { time_slot: '0' }],
  // Its photo stays: she has never seen it.
  [
    'was written',
    null,
    wirePost({ id: 9, image: 'its' }),
    `${write}/edit`,
    { target_id: '9', remove_image: '0' },
  ],
])(
  'what is entered for a post that %s elsewhere can be sent all the same',
  async (_, before, after, route, sent) => {
    let held: object | null = before;
    const refusal = { status: 404, body: { result: false, message: 'Gone', error_code: 7 } };
    const replies = [refusal];
    const answer = () => replies.pop() ?? { body: { result: true, message: '' } };
    const { settle, callsTo } = await open({
      [readOwn]: () => ({ body: { result: true, response: held } }),
      [write]: answer,
      [`${write}/edit`]: answer,
    });
    if (!before) await fillIn('Tomorrow 1/1(Fri)');
    await type('Your message', 'Mine');
    held = after;
    await fireEvent.press(submit());
    await settle();
    expect(screen.getByDisplayValue('Mine')).toBeTruthy();
    expect(screen.queryAllByLabelText('Remove the photo')).toHaveLength(after ? 1 : 0);
    if (!after) await tap('Any time');
    await fireEvent.press(submit());
    await settle();
    expect(callsTo(route).at(-1)?.body).toMatchObject({ body: 'Mine', ...sent });
  },
);

it('never offers an empty form while nobody knows whether there is a post', async () => {
  let reply: { status?: number; body: unknown } = { status: 503, body: '' };
  const { settle } = await open({ [readOwn]: () => reply });
  expect(screen.queryByTestId('MeetUpPostSubmitButton')).toBeNull();
  reply = { body: { result: true, response: wirePost() } };
  await tap('Try again');
  await settle();
  expect(screen.getByText('Save changes')).toBeTruthy();
});

it('stays open when a post was sent before it opened', async () => {
  const service = testStore([]);
  service.store.dispatch(postMeetUpSucceeded());
  await render(
    <Provider store={service.store}>
      <MeetUpPost todayMoment={clock} />
    </Provider>,
  );
  expect(goBackFrom).not.toHaveBeenCalled();
});
