import { statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { fileURLToPath } from 'node:url';
import { sendRange } from '../core/clientFiles.ts';
import type { World } from '../world/world.ts';

/** The invented members share one film. */
const film = fileURLToPath(new URL('../../assets/backgrounds/welcome/background_video.mp4', import.meta.url));

/** "/movies/<film>.mp4", or "/movies/<member>/<number>.mp4" for what a member uploaded. */
export function serveMovie(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
): void {
  response.setHeader('cache-control', 'public, max-age=86400');
  const [, owner] = /^\/movies\/(\d+)\/\d+\.mp4$/.exec(path) ?? [];
  const upload = owner === undefined ? undefined : world.account(Number(owner))?.movieUploads.get(path);
  if (upload) {
    response.setHeader('content-type', upload.type);
    sendRange(request, response, upload.bytes, upload.bytes.length);
  } else if (/^\/movies\/\d+\.mp4$/.test(path)) {
    response.setHeader('content-type', 'video/mp4');
    sendRange(request, response, film, statSync(film).size);
  } else {
    response.writeHead(404).end();
  }
}
