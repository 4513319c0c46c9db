import type { IncomingMessage, ServerResponse } from 'node:http';
import { readBody } from '../core/api.ts';
import { readFault } from '../core/faults.ts';
import { bodyFields } from '../core/fields.ts';
import type { Running } from '../service.ts';
import { applySituation, namedMember, situations } from '../world/situations/index.ts';
import { World } from '../world/world.ts';
import { codesPage, passwordPage } from './codesPage.ts';

const prefer = (value: unknown): unknown[] =>
  value === undefined || value === null ? [] : Array.isArray(value) ? value : [value];

function json(response: ServerResponse, status: number, body: unknown): void {
  response.writeHead(status, {
    'content-type': 'application/json; charset=utf-8',
    'cache-control': 'no-store',
  });
  response.end(JSON.stringify(body, null, 2));
}

function html(response: ServerResponse, text: string): void {
  response.writeHead(200, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' });
  response.end(text);
}

interface SituationWish {
  /** One name or several, put on top of a fresh state. */
  situation?: string | string[];
  /** Whom it is about: ids or names of ready members; all ready members when left out. */
  members?: (string | number)[];
  /** True builds on the present state instead of a fresh one. */
  keep?: boolean;
  /** Faults for chosen calls; alone they leave the state as it is. */
  faults?: unknown[];
  /** Breaks every socket connection once. */
  cutSockets?: boolean;
  /** Breaks the line over which this member is heard and seen in calls and lives. */
  cutEngine?: string | number;
}

function changeSituation(running: Running, wish: SituationWish): void {
  const names = prefer(wish.situation).map(String);
  const faults = prefer(wish.faults).map(readFault);
  const members = prefer(wish.members) as (string | number)[];
  // All is prepared on the side first, so that a mistake in the request changes nothing.
  const startsOver = names.length > 0 && wish.keep !== true;
  const world = startsOver ? new World() : running.world();
  for (const name of names) applySituation(world, name, members);
  if (startsOver) {
    running.replaceWorld(world);
    running.faults.clear();
    running.log.clear();
  }
  for (const fault of faults) running.faults.add(fault);
  if (wish.cutSockets === true) running.rooms.cut();
  if (wish.cutEngine !== undefined) running.rooms.engine.cut(namedMember(world, wish.cutEngine).id);
}

/** The few facts about a member that a journey compares with what the screen says. */
function memberState(world: World, name: string): object {
  const { uploads, password: _, ...account } = namedMember(world, name);
  const { bonds } = world;
  return {
    ...account,
    uploadCount: uploads.size,
    likesFrom: bonds.likesFrom(account.id),
    likesTo: bonds.likesTo(account.id),
    matches: bonds.matchesOf(account.id),
  };
}

/** What exists only here: situations, the request log, the codes that were "sent". */
export async function serveLocal(
  running: Running,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  query: URLSearchParams,
): Promise<void> {
  const name = `${request.method} ${path.slice('/__local/'.length)}`;
  const world = running.world();
  try {
    if (name === 'POST situation') {
      changeSituation(running, JSON.parse((await readBody(request)).toString('utf8')) as SituationWish);
      json(response, 200, { ok: true });
    } else if (name === 'GET situation') {
      json(
        response,
        200,
        Object.fromEntries(Object.entries(situations).map(([title, { about }]) => [title, about])),
      );
    } else if (name === 'GET log') {
      json(response, 200, running.log.read(query.get('path') ?? ''));
    } else if (name === 'GET codes' && String(request.headers.accept).includes('text/html')) {
      html(response, codesPage(world));
    } else if (name === 'GET codes') {
      json(response, 200, world.sentCodes.toReversed());
    } else if (name === 'POST password') {
      const form = await bodyFields(String(request.headers['content-type']), await readBody(request));
      html(response, passwordPage(world, form.text('code'), form.text('password')));
    } else if (name === 'GET state') {
      const member = query.get('member');
      json(
        response,
        200,
        member === null
          ? { members: world.accounts.size, switches: world.switches, sentCodes: world.sentCodes.length }
          : memberState(world, member),
      );
    } else {
      json(response, 404, { error: 'Here are: situation, log, codes, state.' });
    }
  } catch (error) {
    json(response, 400, { error: error instanceof Error ? error.message : String(error) });
  }
}
