/*
 * Takes a request to the HTTP API from the raw body to the JSON answer. serveApi finds the call,
 * reads the fields, writes a log entry and asks for a fault to play; `answer` then checks the
 * token and runs the call, and `send` or `spoil` writes the response. A Refusal thrown anywhere in
 * a call becomes a failure reply. The log entry is made early and filled in along the way, so the
 * order of the steps decides what it shows.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Country } from '../masters/index.ts';
import type { World } from '../world/world.ts';
import type { Call, CallRequest, MemberRequest, TokenPlace } from './call.ts';
import type { Fault, Faults } from './faults.ts';
import { bodyFields, Fields, queryFields } from './fields.ts';
import type { LogEntry, RequestLog } from './log.ts';
import { errorCode, failure, Refusal } from './reply.ts';
import type { Reply } from './reply.ts';
import type { Rooms } from './rooms.ts';
import type { Router } from './router.ts';
import { languageOf, say } from './texts.ts';

export interface ApiParts {
  router: Router;
  /**
   * A function, asked again for each request that reaches its call, so the world may be exchanged
   * while the server runs.
   */
  world: () => World;
  rooms: Rooms;
  log: RequestLog;
  faults: Faults;
}

/** A movie of the largest size, as text. */
const largestBody = 300_000_000;

/**
 * The size is checked as the chunks arrive, so a body over the limit is given up before all of it
 * is in memory. serveApi turns the error into a 400.
 */
export async function readBody(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > largestBody) throw new Error('The body is too large.');
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

/**
 * A missing header counts as an empty token. Where both places are allowed, the query wins unless
 * it is empty.
 */
function tokenIn(place: TokenPlace, request: IncomingMessage, query: Fields, body: Fields): string {
  if (place === 'header') return String(request.headers['auth-token'] ?? '');
  if (place === 'query') return query.text('auth_token');
  if (place === 'body') return body.text('auth_token');
  return query.text('auth_token') || body.text('auth_token');
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Finds the call, lets in whom it lets in, and turns whatever happens into an answer. */
async function answer(call: Call, base: CallRequest, token: string, entry: LogEntry): Promise<Reply> {
  const refuse = (status: number, key: Refusal['key'], code: number) =>
    failure(status, say(base.language, key), code);
  // The token is looked up together with the country of the request; an empty one isn't looked up
  // at all.
  const me = token === '' ? undefined : base.world.byToken(token, base.country);
  if (call.token !== null) {
    if (!me) return refuse(401, 'signInAgain', errorCode.unauthenticated);
    // Set before the check for a ban, so the log also names a banned member who was turned away.
    entry.memberId = me.id;
    if (me.banned) return refuse(401, 'banned', errorCode.forcedWithdrawal);
  }
  // The `await` belongs inside the try: without it, a call that fails later would reject past the
  // catch.
  try {
    // An open call is never handed a member, and its type doesn't let it ask for one.
    return await call.answer({ ...base, me } as MemberRequest);
  } catch (error) {
    if (error instanceof Refusal) return refuse(error.status, error.key, error.code);
    // Details go to the console only; the client gets a general text with status 500.
    console.error(`${entry.method} ${entry.path} failed:`, error);
    return refuse(500, 'tryLater', errorCode.serverError);
  }
}

function send(response: ServerResponse, status: number, text: string): void {
  response.writeHead(status, {
    'content-type': 'application/json; charset=utf-8',
    'cache-control': 'no-store',
  });
  response.end(text);
}

/** Spoils an answer as asked. */
function spoil(response: ServerResponse, fault: Fault, reply: Reply): void {
  // "silent" leaves the response open, so the client keeps waiting, while "dropped" cuts the
  // connection. "half" rounds up: of 25 characters, 13 are sent, still under the true status. A
  // fault with only a delay or a status reaches the last branch and sends the reply whole.
  const text = JSON.stringify(reply.body);
  if (fault.reply === 'silent') return;
  if (fault.reply === 'dropped') response.destroy();
  else if (fault.reply === 'malformed') send(response, reply.status, '<html><body>Bad gateway</body></html>');
  else if (fault.reply === 'half') send(response, reply.status, text.slice(0, Math.ceil(text.length / 2)));
  else if (fault.reply === 'empty') send(response, reply.status, '{}');
  else send(response, reply.status, text);
}

/** Answers one request to the HTTP API; `path` stands without the base and without a final slash. */
export async function serveApi(
  parts: ApiParts,
  request: IncomingMessage,
  response: ServerResponse,
  country: Country,
  path: string,
  search: URLSearchParams,
  origin: string,
): Promise<void> {
  const method = request.method ?? 'GET';
  const found = parts.router.find(method, path);
  // Parts taken from the path come last and so win over query fields of the same name.
  const query = new Fields({ ...queryFields(search).values, ...found?.parts });
  const language = languageOf(String(request.headers['accept-language'] ?? ''), country);

  let body = new Fields({});
  let readable = true;
  try {
    body = await bodyFields(String(request.headers['content-type'] ?? ''), await readBody(request));
  } catch {
    // Only noted here, so the request is still logged and can still meet a fault; an unknown path
    // is answered with 404 before this leads to a 400.
    readable = false;
  }
  const entry = parts.log.add({ method, path, country }, query, body);
  const fault = parts.faults.take(method, path);
  if (fault) {
    // The kind of reply goes first, then the status, so a fault with nothing but status 503 is
    // logged as "503".
    entry.fault = fault.reply ?? (fault.status === undefined ? 'delay' : String(fault.status));
    if (fault.delay !== undefined) await wait(fault.delay);
  }

  let reply: Reply;
  // Built only for a fault with a status; texts and codes it doesn't bring are filled with the
  // general ones.
  const refusal =
    fault?.status === undefined
      ? undefined
      : failure(
          fault.status,
          fault.message ?? say(language, 'tryLater'),
          fault.errorCode ?? errorCode.serverError,
        );
  // With `afterwards` the call runs and may change the world before the client is told of a
  // failure. Otherwise a status, "dropped" or "silent" keeps the call from running.
  const strikesFirst = fault !== undefined && fault.afterwards !== true;
  if (strikesFirst && (refusal || fault.reply === 'dropped' || fault.reply === 'silent')) {
    // The empty reply is never sent: without a refusal, only "dropped" and "silent" come here, and
    // spoil writes no body for them.
    reply = refusal ?? { status: 200, body: {} };
  } else if (!found) {
    entry.unknown = true;
    reply = failure(404, `${say(language, 'noSuchCall')} (${method} ${path})`, errorCode.notFound);
  } else if (!readable) {
    reply = failure(400, say(language, 'missing'), errorCode.lackRequestParam);
  } else {
    // For country ID, the site's origin gets "/id" at its end; `origin` itself stays as it is.
    const siteOrigin = country === 'ID' ? `${origin}/id` : origin;
    const base = {
      country,
      query,
      body,
      origin,
      siteOrigin,
      language,
      world: parts.world(),
      rooms: parts.rooms,
    };
    const token = found.call.token === null ? '' : tokenIn(found.call.token, request, query, body);
    reply = await answer(found.call, base, token, entry);
    // A refusal that is still there at this point belongs to a fault with `afterwards`, and
    // replaces the answer of a call that has already run.
    reply = refusal ?? reply;
  }
  if (fault) {
    // When no answer goes out, the entry gets no status.
    if (fault.reply !== 'dropped' && fault.reply !== 'silent') entry.status = reply.status;
    spoil(response, fault, reply);
    return;
  }
  entry.status = reply.status;
  send(response, reply.status, JSON.stringify(reply.body));
}
