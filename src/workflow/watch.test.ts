import { applyMiddleware, createStore, type UnknownAction } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { call, fork, put } from 'typed-redux-saga';

import { attachStore } from '@/store/instance';

import { afterQuiet, inTurn, onEvery, onFirst, onLatest } from './watch';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

interface Ask extends UnknownAction {
  type: 'ask';
  of: string;
  reply: Promise<string>;
}

/** A store whose one workflow answers "ask" with "answered", under the rules of the given helper. */
function service(watch: typeof onLatest, options: Parameters<typeof onLatest<Ask>>[2] = {}) {
  const answers: unknown[] = [];
  const sagas = createSagaMiddleware();
  const store = createStore(
    (state: { login: { token?: string } } = { login: { token: 'aoi' } }, action: UnknownAction) => {
      if (action.type === 'answered' || action.type === 'failed') answers.push(action.text);
      return action.type === 'login' ? { login: { token: action.token as string | undefined } } : state;
    },
    applyMiddleware(sagas),
  );
  attachStore(store as never);
  sagas.run(function* () {
    yield* fork(function* () {
      yield* watch<Ask>(
        'ask',
        function* (action) {
          const text = yield* call(() => action.reply);
          yield* put({ type: 'answered', text });
        },
        {
          failed: (error, action) => ({ type: 'failed', text: `${action.of}: ${(error as Error).message}` }),
          ...options,
        },
      );
    });
  });
  return { store, answers };
}

/** A reply that comes when the test says so. */
function later() {
  let arrive: (text: string) => void = () => {};
  let fail: (error: Error) => void = () => {};
  const reply = new Promise<string>((resolve, reject) => {
    arrive = resolve;
    fail = reject;
  });
  return { reply, arrive, fail };
}

const settled = () => new Promise((resolve) => setTimeout(resolve, 0));
const ask = (of: string, reply: Promise<string>): Ask => ({ type: 'ask', of, reply });

it.each([
  ['signed out', undefined],
  ['signed in as somebody else', 'ren'],
])('drops a reply that arrives after the member has %s', async (_, token) => {
  const { store, answers } = service(onEvery);
  const profile = later();
  store.dispatch(ask('profile', profile.reply));
  store.dispatch({ type: 'login', token });
  profile.arrive('profile of aoi');
  await settled();
  expect(answers).toEqual([]);
});

it('drops a failure of an earlier login too', async () => {
  const { store, answers } = service(onEvery);
  const profile = later();
  store.dispatch(ask('profile', profile.reply));
  store.dispatch({ type: 'login' });
  profile.fail(new Error('refused'));
  await settled();
  expect(answers).toEqual([]);
});

it('replaces an older reading of the same target only', async () => {
  const { store, answers } = service(onLatest, { key: (action) => action.of });
  const [old, room, fresh] = [later(), later(), later()];
  store.dispatch(ask('list', old.reply));
  store.dispatch(ask('room', room.reply));
  store.dispatch(ask('list', fresh.reply));
  fresh.arrive('new list');
  old.arrive('old list');
  room.arrive('room');
  await settled();
  expect(answers).toEqual(['new list', 'room']);
});

it('never sends twice what must happen once', async () => {
  const { store, answers } = service(onFirst);
  const [first, second] = [later(), later()];
  store.dispatch(ask('purchase', first.reply));
  store.dispatch(ask('purchase', second.reply));
  first.arrive('bought');
  second.arrive('bought again');
  await settled();
  expect(answers).toEqual(['bought']);
});

it('sends in order what belongs to one target, after a failure too', async () => {
  const { store, answers } = service(inTurn, { key: (action) => action.of });
  const [first, other] = [later(), later()];
  store.dispatch(ask('room', first.reply));
  store.dispatch(ask('room', Promise.resolve('second')));
  store.dispatch(ask('other room', other.reply));
  other.arrive('other');
  await settled();
  expect(answers).toEqual(['other']);
  first.fail(new Error('refused'));
  await settled();
  expect(answers).toEqual(['other', 'room: refused', 'second']);
});

it('turns an error into the failure action and goes on', async () => {
  const { store, answers } = service(onEvery);
  store.dispatch(ask('list', Promise.reject(new Error('gone'))));
  await settled();
  store.dispatch(ask('list', Promise.resolve('list')));
  await settled();
  expect(answers).toEqual(['list: gone', 'list']);
});

it('answers a burst once', async () => {
  const { store, answers } = service((types, worker, options) => afterQuiet(5, types, worker, options));
  for (const text of ['a', 'ab', 'abc']) store.dispatch(ask('search', Promise.resolve(text)));
  await new Promise((resolve) => setTimeout(resolve, 30));
  expect(answers).toEqual(['abc']);
});
