/*
 * Serves the movies of members: it finds the owner by the number in the path, then the movie by
 * the whole path, and hands an upload, a substitute file or a freshly drawn film to `sendRange`.
 */
import { statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { fileURLToPath } from 'node:url';
import { sendRange } from '../core/clientFiles.ts';
import { renderFilm } from '../pictures/index.ts';
import type { Account } from '../world/account.ts';
import type { World } from '../world/world.ts';

/** iPhones play no WebM: they get the film of the client's first screen in place of any other. */
const substitute = fileURLToPath(
  new URL('../../assets/backgrounds/welcome/background_video.mp4', import.meta.url),
);

/** "/movies/<member>/<number>": as the member uploaded it, or drawn on request. */
export async function serveMovie(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
): Promise<void> {
  const match = /^\/movies\/(\d+)\/\d+$/.exec(path);
  const owner = match ? world.account(Number(match[1])) : undefined;
  const movie = owner?.movies.find((candidate) => candidate.path === path);
  if (!owner || !movie) {
    response.writeHead(404).end();
    return;
  }
  // Set only once the movie is found, so that a 404 does not carry it. Headers must be in place
  // before `sendRange` answers.
  response.setHeader('cache-control', 'public, max-age=86400');
  const upload = owner.movieUploads.get(path);
  // Apple's media player names itself AppleCoreMedia. Uploads are exempt and reach it as they are.
  if (!upload && /AppleCoreMedia/.test(String(request.headers['user-agent']))) {
    response.setHeader('content-type', 'video/mp4');
    sendRange(request, response, substitute, statSync(substitute).size);
    return;
  }
  // A film is drawn only if there is no upload.
  const { type, bytes } = upload ?? (await drawn(owner, movie.thumbnail));
  response.setHeader('content-type', type);
  sendRange(request, response, bytes, bytes.length);
}

/**
 * Renames `body` to `bytes`, so that a drawn film has the shape of an upload.
 */
async function drawn(owner: Account, index: number): Promise<{ type: string; bytes: Buffer }> {
  const { type, body } = await renderFilm(owner, index);
  return { type, bytes: body };
}
