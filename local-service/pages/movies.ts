import { statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { fileURLToPath } from 'node:url';
import { sendRange } from '../core/clientFiles.ts';

/** All members share one film until more are drawn. */
const film = fileURLToPath(new URL('../../assets/backgrounds/welcome/background_video.mp4', import.meta.url));

/** "/movies/<film>.mp4" */
export function serveMovie(request: IncomingMessage, response: ServerResponse, path: string): void {
  if (!/^\/movies\/\d+\.mp4$/.test(path)) {
    response.writeHead(404).end();
    return;
  }
  response.setHeader('content-type', 'video/mp4');
  response.setHeader('cache-control', 'public, max-age=86400');
  sendRange(request, response, film, statSync(film).size);
}
