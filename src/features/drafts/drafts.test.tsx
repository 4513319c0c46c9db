import { CommonActions, StackActions } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import type { UnknownAction } from 'redux';

import { sendBulkMessagesSucceeded } from '@/features/bulkMessage/actions';
import { likeSucceeded } from '@/features/like/actions';
import { lookAtMeSucceeded, lookAtMeSummarySucceeded } from '@/features/lookAtMe/actions';
import { postInstantDateSucceeded } from '@/features/meetUp/instantDates/actions';
import { deleteMeetUpSucceeded, postMeetUpSucceeded } from '@/features/meetUpPost/actions';
import { fetchMemoRequested, saveMemoRequested, saveMemoSucceeded } from '@/features/memo/actions';
import { requestingSelector } from '@/features/memo/selectors';
import { insertMessageTemplateRequestSucceeded } from '@/features/messageTemplate/actions';
import { draftKeyOf, saveScheduleSucceeded } from '@/features/schedulePost/actions';
import { uploadSucceeded } from '@/features/selfCertification/actions';
import { submitViolationSucceeded } from '@/features/violationSubmission/actions';
import { testStore } from '@/store/testStore';
import { openForm } from '@/testing/openForm';
import { resetStore } from '@/workflow/resetStore';

import { keepDraft, type DraftKey } from './actions';
import { draftOf, useKeepDraft } from './useKeepDraft';

function Form() {
  const [text, setText] = useState(() => draftOf<string>('memo/8') ?? 'As it was');
  useKeepDraft('memo/8', () => text, requestingSelector);
  return <TextInput accessibilityLabel="Memo" value={text} onChangeText={setText} />;
}

async function write(text?: string) {
  const form = await openForm(Form);
  if (text !== undefined) await fireEvent.changeText(screen.getByLabelText('Memo'), text);
  return form;
}
type Written = Awaited<ReturnType<typeof write>>;

it.each<[string, string | undefined, (form: Written) => unknown, string | undefined]>([
  ['the lock takes', 'Likes tea', ({ lock }) => lock(), 'Likes tea'],
  ['the lock takes untouched', undefined, ({ lock }) => lock(), undefined],
  [
    'a link takes',
    'Likes tea',
    ({ move }) => move(CommonActions.navigate('Home', {}, { pop: true })),
    'Likes tea',
  ],
  ['the member leaves', 'Likes tea', ({ move }) => move(CommonActions.goBack()), undefined],
  ['the member swipes away', 'Likes tea', ({ move }) => move(StackActions.pop()), undefined],
  [
    'the member leaves while it is being saved',
    'Likes tea',
    ({ store, move }) => {
      store.dispatch(fetchMemoRequested(8));
      store.dispatch(saveMemoRequested({ saveType: 'create', userId: 8, body: 'Likes tea' }));
      return move(CommonActions.goBack());
    },
    'Likes tea',
  ],
  [
    'a sign-out takes',
    'Likes tea',
    async ({ store, lock }) => {
      store.dispatch(resetStore());
      await lock();
    },
    undefined,
  ],
])('keeps or forgets what is entered in a form that %s', async (_, text, leave, left) => {
  const form = await write(text);
  await leave(form);
  expect(draftOf('memo/8')).toBe(left);
});

it('what was left stands there at the next opening, until the member gives it up', async () => {
  const { move } = await write('Likes tea');
  await move(CommonActions.navigate('Home', {}, { pop: true }));
  await move(CommonActions.navigate('Forms'));
  expect(screen.getByDisplayValue('Likes tea')).toBeTruthy();
  await move(CommonActions.navigate('Home', {}, { pop: true }));
  await move(CommonActions.navigate('Forms'));
  expect(screen.getByDisplayValue('Likes tea')).toBeTruthy();
  await move(CommonActions.goBack());
  await move(CommonActions.navigate('Forms'));
  expect(screen.getByDisplayValue('As it was')).toBeTruthy();
});

it.each<[DraftKey, DraftKey | undefined, UnknownAction]>([
  ['memo/8', 'memo/9', saveMemoSucceeded(8)],
  ['report/8', 'report/9', submitViolationSucceeded(8)],
  ['likeWithMessage/8', 'likeWithMessage/9', likeSucceeded(undefined, 8)],
  ['lookAtMeForm/8', 'lookAtMeForm', lookAtMeSucceeded(8)],
  ['lookAtMeForm', 'lookAtMeForm/8', lookAtMeSummarySucceeded()],
  ['bulkMessage', undefined, sendBulkMessagesSucceeded()],
  ['messageTemplates', undefined, insertMessageTemplateRequestSucceeded()],
  ['meetUpPost', undefined, postMeetUpSucceeded()],
  ['meetUpPost', undefined, deleteMeetUpSucceeded()],
  ['instantDate', undefined, postInstantDateSucceeded()],
  ['identity', undefined, uploadSucceeded()],
  ['schedule/5', 'newSchedule/5', saveScheduleSucceeded('Edit', draftKeyOf({ scheduleId: 5 }))],
  ['newSchedule/5', 'schedule/5', saveScheduleSucceeded('Offer', draftKeyOf({ targetUserId: 5 }))],
])('forgets %s, and not %s, once it has been saved after all', (saved, other, success) => {
  const { store } = testStore([]);
  store.dispatch(keepDraft(saved, 'Hello'));
  if (other) store.dispatch(keepDraft(other, 'Hello'));
  store.dispatch(success);
  expect(Object.keys(store.getState().drafts.entries)).toEqual(other ? [other] : []);
});
