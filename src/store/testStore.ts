/**
 * For tests of workflows: the real store and the real HTTP client, with a service that answers from a
 * table. Requests that the table doesn't know fail as an unreachable service would.
 */
import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { applyMiddleware, createStore, type UnknownAction } from 'redux';
import createSagaMiddleware, { type Saga, type Task } from 'redux-saga';

import { http } from '@/api/http';
import { changeStatusRequested, PasscodeStatus } from '@/features/numberScreen/actions';

import { attachStore } from './instance';
import { rootReducer } from './rootReducer';

export interface Call {
  /** Such as "POST /v2/users/login/". */
  route: string;
  query: Record<string, string>;
  body: unknown;
}

type Reply = { status?: number; body: unknown } | Promise<{ status?: number; body: unknown }>;

/** By "METHOD /path"; a function sees the call and may answer each time differently. */
export type Replies = Record<string, Reply | ((call: Call) => Reply)>;

let running: Task[] = [];
/** Ends a call that is still without an answer, and with it the clock that limits it. */
let openCalls: (() => void)[] = [];

afterEach(() => {
  running.forEach((workflow) => workflow.cancel());
  openCalls.forEach((end) => end());
  running = [];
  openCalls = [];
});

const flush = () => new Promise<void>((resolve) => setTimeout(resolve, 0));

function readBody(data: unknown): unknown {
  if (data instanceof FormData) {
    const parts = (data as unknown as { _parts?: [string, unknown][] })._parts;
    return Object.fromEntries(parts ?? [...(data as unknown as Iterable<[string, unknown]>)]);
  }
  if (typeof data !== 'string') return data;
  return data.startsWith('{') ? JSON.parse(data) : Object.fromEntries(new URLSearchParams(data));
}

export function testStore(workflows: Saga[], replies: Replies = {}) {
  const calls: Call[] = [];
  const actions: UnknownAction[] = [];

  http.defaults.adapter = async (config: InternalAxiosRequestConfig): Promise<AxiosResponse> => {
    const [path = '', query = ''] = (config.url ?? '').replace(/^.*?(?=\/v\d+\/)/, '').split('?');
    const call: Call = {
      route: `${config.method?.toUpperCase()} ${path}`,
      query: Object.fromEntries(new URLSearchParams(query)),
      body: readBody(config.data),
    };
    calls.push(call);
    const answer = replies[call.route];
    if (!answer) throw new AxiosError('No connection', AxiosError.ERR_NETWORK, config);
    const over = new Promise<never>((_, reject) =>
      openCalls.push(() => reject(new Error('The test is over'))),
    );
    const { status = 200, body } = await Promise.race([
      typeof answer === 'function' ? answer(call) : answer,
      over,
    ]);
    const response = { status, data: body, headers: {}, config, statusText: '' } as AxiosResponse;
    if (status >= 200 && status < 300) return response;
    throw new AxiosError(`Status ${status}`, AxiosError.ERR_BAD_RESPONSE, config, undefined, response);
  };

  const sagas = createSagaMiddleware();
  const store = createStore(
    rootReducer,
    // Nothing waits for a passcode.
    rootReducer(undefined, changeStatusRequested(PasscodeStatus.Unset)),
    applyMiddleware(sagas, () => (next) => (action) => {
      actions.push(action as UnknownAction);
      return next(action);
    }),
  );
  attachStore(store);
  const run = (workflow: Saga) => void running.push(sagas.run(workflow));
  workflows.forEach(run);

  return {
    store,
    /** Starts a further workflow, for those that begin with work of their own. */
    run,
    /** Every call that reached the service, in order. */
    calls,
    callsTo: (route: string) => calls.filter((call) => call.route === route),
    /** The types of all actions so far, in order. */
    actionTypes: () => actions.map((action) => action.type),
    /** Ends once all that can happen without further replies has happened. */
    async settle() {
      for (let round = 0; round < 10; round += 1) await flush();
    },
  };
}
