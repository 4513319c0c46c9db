import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore, type Replies } from '@/store/testStore';

import { fetchExampleSentencesRequested, useExampleSentence as chooseExample } from './actions';
import { ExampleSentenceKind } from './records';
import { ExampleSentenceSaga } from './saga';
import { exampleSentencesSelector, useExampleSentenceSelector } from './selectors';

const { Tweeting, SelfIntroduction } = ExampleSentenceKind;

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));

async function fetched(kind: ExampleSentenceKind, replies: Replies) {
  const client = testStore([ExampleSentenceSaga], replies);
  client.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  client.store.dispatch(chooseExample({ exampleSentenceKind: kind, value: 'Earlier' }));
  client.store.dispatch(fetchExampleSentencesRequested(kind));
  await client.settle();
  return client.store.getState();
}

it.each([
  [
    Tweeting,
    'GET /v2/users/tweet/templates',
    { tweet_templates: [{ tweet: 'A' }, { tweet: null }, { tweet: 'B' }] },
  ],
  [
    SelfIntroduction,
    'GET /v1/users/comment/templates',
    { comment_templates: [{ comment: 'A' }, {}, { comment: 'B' }] },
  ],
])('offers the examples for %s that hold a text', async (kind, route, body) => {
  const state = await fetched(kind, { [route]: { body } });
  expect(exampleSentencesSelector(state)).toEqual([{ value: 'A' }, { value: 'B' }]);
  // What was chosen before belongs to an earlier visit.
  expect(useExampleSentenceSelector(state)).toBeUndefined();
});

it.each([
  ['no list', { body: { result: true } }, true],
  [
    'a refusal',
    { status: 400, body: { result: false, message: 'No', error_code: 3 } },
    { result: false, message: 'No', errorCode: 3 },
  ],
])('notes the failure after %s', async (_, reply, error) => {
  const state = await fetched(Tweeting, { 'GET /v2/users/tweet/templates': reply });
  expect(state.exampleSentence).toEqual({ requesting: false, error });
});
