/*
 * Gives the tests their way into a running service. testService starts one, signedIn returns a
 * Client that holds a member's token, local reaches the control calls, and listener waits for
 * messages in a room. HTTP answers come back as a status and a parsed body, so tests can check
 * refusals as easily as successes.
 */
import { io } from 'socket.io-client';
import { readyLogins } from '../ready-members.ts';
import type { ReadyMember } from '../ready-members.ts';
import { startService } from '../service.ts';
import type { Service } from '../service.ts';

/** What a test reads from an answer: each test knows the fields that it asks for. */
// oxlint-disable-next-line typescript/no-explicit-any -- see above
export type Json = any;

export interface Answer {
  status: number;
  body: Json;
}

/**
 * One kind of body is sent per call: form goes before multipart, and multipart before json.
 */
export interface Asking {
  query?: Record<string, string | number>;
  form?: Record<string, string | number>;
  multipart?: Record<string, string>;
  json?: unknown;
  headers?: Record<string, string>;
}

/** Speaks to a running service as a client does. */
export class Client {
  readonly base: string;
  /**
   * Empty until signedIn fills it; ask reads it anew at each call.
   */
  token = '';

  constructor(service: Service, country: 'JP' | 'ID' = 'JP') {
    // The "/id" in front is what makes the service treat a call as Indonesian.
    this.base = `${service.address}${country === 'ID' ? '/id' : ''}/api`;
  }

  /**
   * Sends one request and reads the answer as JSON whatever its status. An answer that is not JSON
   * makes it throw.
   */
  async call(method: string, path: string, asking: Asking = {}): Promise<Answer> {
    const address = new URL(`${this.base}${path}`);
    for (const [name, value] of Object.entries(asking.query ?? {})) {
      address.searchParams.set(name, String(value));
    }
    // The given headers come last, so a test may ask for another language.
    const init: RequestInit = { method, headers: { 'accept-language': 'en', ...asking.headers } };
    if (asking.form) {
      const pairs = Object.entries(asking.form).map(([name, value]) => [name, String(value)]);
      // For this body and for FormData, fetch writes the content type itself; a multipart type set
      // by hand would lack the boundary that parts the fields.
      init.body = new URLSearchParams(pairs as [string, string][]);
    } else if (asking.multipart) {
      const form = new FormData();
      for (const [name, value] of Object.entries(asking.multipart)) form.set(name, value);
      init.body = form;
    } else if (asking.json !== undefined) {
      init.body = JSON.stringify(asking.json);
      // A plain string would otherwise go out as text, so the type has to be named.
      init.headers = { ...init.headers, 'content-type': 'application/json' };
    }
    const response = await fetch(address, init);
    return { status: response.status, body: await response.json() };
  }

  /** A call with the token in the query, as most are. */
  ask(method: string, path: string, asking: Asking = {}): Promise<Answer> {
    // The query of the caller comes after the token and may therefore replace it.
    return this.call(method, path, { ...asking, query: { auth_token: this.token, ...asking.query } });
  }
}

/**
 * Logs in with the ready phone number and password of that member, in the member's own country.
 */
export async function signedIn(service: Service, who: ReadyMember): Promise<Client> {
  const { country, phone, password } = readyLogins[who];
  const client = new Client(service, country);
  const { body } = await client.call('POST', '/v2/users/login/', { form: { mobile_phone: phone, password } });
  client.token = body.auth_token;
  return client;
}

/**
 * Without a body it reads with GET, with one it sends JSON with POST. The path is outside "/api",
 * so no country or token is involved.
 */
export async function local(service: Service, path: string, body?: unknown): Promise<Answer> {
  const response = await fetch(`${service.address}/__local/${path}`, {
    method: body === undefined ? 'GET' : 'POST',
    ...(body === undefined ? {} : { body: JSON.stringify(body) }),
  });
  return { status: response.status, body: await response.json() };
}

/**
 * Port 0 gives each service a free port, so test files can run side by side. The folder does not
 * exist, so no exported client is needed.
 */
export const testService = (): Promise<Service> => startService({ port: 0, clientFolder: 'no-such-folder' });

const patienceMs = 20_000;

/** Joins a room and hands out its messages one by one. */
export async function listener(service: Service, room: string, country: 'JP' | 'ID' = 'JP') {
  const socket = io(service.address, { transports: ['websocket'], query: { country } });
  // Messages and takers meet in two queues, and one of them is empty at any time: a message goes
  // to the longest waiting taker, or is kept until someone asks.
  const waiting: ((message: Json) => void)[] = [];
  const arrived: Json[] = [];
  socket.on('add_message', (text: string) => {
    const take = waiting.shift();
    if (take) take(JSON.parse(text));
    else arrived.push(JSON.parse(text));
  });
  await new Promise<void>((resolve) => socket.on('connect', resolve));
  // The service handles the packets of a connection in order, so its answer means that the room is joined.
  await socket.timeout(2000).emitWithAck('change_current_room', { room });
  return {
    next: () =>
      new Promise<Json>((resolve, reject) => {
        if (arrived.length > 0) resolve(arrived.shift());
        else waiting.push(resolve);
        // Rejecting after the message has come changes nothing, so the timer is not cleared; unref
        // keeps it from holding the process open.
        setTimeout(() => reject(new Error(`Nothing more was said in ${room}.`)), patienceMs).unref();
      }),
    close: () => socket.close(),
  };
}
