import { applyMiddleware, createStore, type Action } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { put, take } from 'typed-redux-saga';

import { patientChannel } from './patientChannel';

it('gives late workflows every action since the start once, in order', () => {
  const { channel, release } = patientChannel();
  const workflows = createSagaMiddleware({ channel });
  const store = createStore(
    (reduced: string[] = [], { type }: Action) => [...reduced, type],
    applyMiddleware(workflows),
  );
  const heard: string[] = [];

  store.dispatch({ type: 'early' });
  store.dispatch({ type: 'next' });
  workflows.run(function* listen() {
    for (;;) {
      const { type } = yield* take('*');
      heard.push(type);
      if (type === 'early') yield* put({ type: 'answer' });
    }
  });
  expect(heard).toEqual([]);
  release();
  store.dispatch({ type: 'late' });
  release();

  expect(heard).toEqual(['early', 'next', 'late']);
  expect(store.getState().slice(1)).toEqual(['early', 'next', 'answer', 'late']);
});
