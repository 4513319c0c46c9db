/*
 * Runs one HTTP server that stands in for the whole backend: API calls, local control calls,
 * pictures, movies, site pages and the files of the browser client. startService builds the state
 * and the shared parts, and listen binds a port. From then on serve takes each request, reads the
 * country from the path and hands the request to the first matching branch. The state is a single
 * World that can be swapped while the service runs, so code asks for it through world() at each
 * use instead of keeping it.
 */
import { createServer } from 'node:http';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { calls } from './calls/index.ts';
import { serveApi } from './core/api.ts';
import type { ApiParts } from './core/api.ts';
import { ClientFiles } from './core/clientFiles.ts';
import { Faults } from './core/faults.ts';
import { Fields } from './core/fields.ts';
import { RequestLog } from './core/log.ts';
import { errorCode, failure } from './core/reply.ts';
import { Rooms } from './core/rooms.ts';
import { Router } from './core/router.ts';
import type { Country } from './masters/index.ts';
import { serveLocal } from './local/serveLocal.ts';
import { clientPicture } from './pages/clientPictures.ts';
import { servePicture } from './pages/memberPictures.ts';
import { serveMovie } from './pages/movies.ts';
import { offerOf } from './pages/purchases.ts';
import { chooseLanguage, isSitePage, pageName, sitePage } from './pages/sitePages.ts';
import { applySituation } from './world/situations/index.ts';
import { World } from './world/world.ts';

interface ServiceOptions {
  /** 0 takes any free port; a taken port gives the next free one. */
  port?: number;
  /** Loopback unless said otherwise: nobody else on the network gets in. */
  host?: string;
  /** The folder of the exported browser client. */
  clientFolder?: string;
  /** The situation to begin with; "fresh" when left out. */
  situation?: string;
  /** What stands before "+" and a member's key in the name of the member's own room. */
  roomPrefix?: string;
}

export interface Service {
  address: string;
  port: number;
  clientPresent: boolean;
  /** The state as it is now; a situation may replace it. */
  readonly world: World;
  rooms: Rooms;
  stop: () => Promise<void>;
}

/** What the parts of the service share. */
export interface Running extends ApiParts {
  replaceWorld: (world: World) => void;
}

/**
 * Tries ports upwards from the wanted one until one is free: with 8080 taken it tries 8081, and so
 * on up to 8180, whose failure is thrown. An error other than a taken port is thrown at once.
 */
async function listen(server: ReturnType<typeof createServer>, port: number, host: string): Promise<number> {
  for (let candidate = port; ; candidate += 1) {
    try {
      await new Promise<void>((resolve, reject) => {
        // A failed bind arrives as an event, not as an exception, so it is turned into a rejection
        // here. After success the handler is taken off again, or a later server error would vanish
        // into a settled promise.
        server.once('error', reject);
        server.listen(candidate, host, () => {
          server.off('error', reject);
          resolve();
        });
      });
      // Read back from the server, because port 0 leaves the choice to the system.
      return (server.address() as AddressInfo).port;
    } catch (error) {
      const taken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
      if (!taken || candidate >= port + 100) throw error;
    }
  }
}

/** The country by the address: the Indonesian service lies below "/id". */
function split(pathname: string): { country: Country; path: string } {
  const path = pathname.replace(/\/{2,}/g, '/');
  // "/id/api/v1" gives ID and "/api/v1", a bare "/id" gives ID and "/", and "/idea" stays a JP
  // path because a slash or the end must follow.
  return /^\/id(\/|$)/.test(path) ? { country: 'ID', path: path.slice(3) || '/' } : { country: 'JP', path };
}

async function serve(
  running: Running,
  files: ClientFiles,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  // Set before any branch runs, so that each later writeHead sends it along.
  response.setHeader('access-control-allow-origin', '*');
  if (request.method === 'OPTIONS') {
    // Browsers ask this way before a cross-origin call with a header such as Auth-Token. The
    // answer has no body and may be remembered for 86400 seconds, one day.
    response.writeHead(204, {
      'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
      'access-control-allow-headers': 'Auth-Token, Content-Type, Accept-Language',
      'access-control-max-age': '86400',
    });
    response.end();
    return;
  }

  const host = request.headers.host ?? 'localhost';
  // Only the path and the query count; a doubled slash in front must not read as another host.
  const [rawPath = '/', search = ''] = (request.url ?? '/').split(/\?(.*)/s);
  // The split above cuts at the first "?" alone: "/a?b=1?c" gives "/a" and "b=1?c".
  const { country, path } = split(rawPath);
  const query = new URLSearchParams(search);
  const origin = `http://${host}`;
  const drawing = clientPicture(path);

  if (drawing !== undefined) {
    response.writeHead(200, { 'content-type': 'image/svg+xml' }).end(drawing);
  } else if (/^\/api(\/|$)/.test(path)) {
    // Takes off "/api" and closing slashes: "/api/v2/users/login/" becomes "/v2/users/login", so
    // both spellings reach the same call.
    const call = path.slice(4).replace(/\/+$/, '');
    await serveApi(running, request, response, country, call, query, origin);
  } else if (path.startsWith('/__local/')) {
    await serveLocal(running, request, response, path, query);
  } else if (/^\/(pictures|quorel_app\/safety_center)\//.test(path)) {
    await servePicture(running.world(), response, path, query);
  } else if (path.startsWith('/movies/')) {
    await serveMovie(running.world(), request, response, path);
  } else if (isSitePage(path)) {
    // The locale in the query goes before the browser's own header.
    const wish = query.get('locale') ?? String(request.headers['accept-language'] ?? '');
    const account = running.world().byToken(query.get('auth_token') ?? '', country);
    response.writeHead(200, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' });
    const offer = offerOf(pageName(path), query.get('product_id') ?? '');
    const isBought = request.method === 'POST';
    // The purchase needs a known member and a POST; a GET just shows the page. It happens before
    // the page is built.
    if (account && isBought) offer?.(account);
    const language = chooseLanguage(wish, country === 'JP' ? 'ja' : 'id');
    response.end(sitePage(path, language, account !== undefined, { sells: offer !== undefined, isBought }));
  } else if (!(await files.serve(request, response, path))) {
    // Browsers ask for this one by themselves.
    if (path === '/favicon.ico') {
      response.writeHead(204).end();
      return;
    }
    // A path that nothing answers is still written to the log, marked as unknown.
    const entry = running.log.add(
      { method: request.method ?? 'GET', path: rawPath, country },
      new Fields({}),
      new Fields({}),
    );
    entry.unknown = true;
    entry.status = 404;
    response.writeHead(404, { 'content-type': 'application/json; charset=utf-8' });
    response.end(JSON.stringify(failure(404, `There is nothing at ${rawPath}.`, errorCode.notFound).body));
  }
}

/**
 * Puts the parts together and resolves once the port is bound, so the address it returns can be
 * used at once.
 */
export async function startService(options: ServiceOptions = {}): Promise<Service> {
  const { port = 0, host = '127.0.0.1', clientFolder = 'dist/web', roomPrefix = 'local' } = options;
  const files = new ClientFiles(clientFolder);
  let world = new World();
  if (options.situation !== undefined) applySituation(world, options.situation, []);

  // The handler names running before it is assigned below. That works because no request can
  // arrive until listen is called, so listen has to stay after it.
  const server = createServer((request, response) => {
    serve(running, files, request, response).catch((error: unknown) => {
      console.error(`${request.method} ${request.url?.split('?')[0]} failed:`, error);
      // Once headers are out the status can no longer change, so the connection is cut and the
      // client sees a broken answer instead of a complete one.
      if (response.headersSent) response.destroy();
      else response.writeHead(500).end();
    });
  });
  // Longer than clients keep an idle connection, or a call now and then meets one that is just closing.
  server.keepAliveTimeout = 120_000;
  const rooms = new Rooms(server, roomPrefix);
  const running: Running = {
    router: new Router(calls),
    world: () => world,
    // The old world is ended and the open call connections are closed before the new one takes its
    // place, so nothing of the old state runs on beside it.
    replaceWorld: (next) => {
      world.end();
      rooms.engine.closeAll();
      world = next;
    },
    rooms,
    log: new RequestLog(),
    faults: new Faults(),
  };

  const taken = await listen(server, port, host);
  return {
    address: `http://${host}:${taken}`,
    port: taken,
    clientPresent: files.present,
    // A getter, since a plain property would go on showing the first world after a swap.
    get world() {
      return world;
    },
    rooms,
    // Idle connections are kept for up to 120 seconds, so they are cut here rather than waited
    // for.
    stop: async () => {
      world.end();
      server.closeAllConnections();
      await rooms.close();
    },
  };
}
