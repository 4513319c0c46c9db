import type { ServerResponse } from 'node:http';
import { renderPicture } from '../pictures/index.ts';
import { renderLoginBonus } from '../pictures/loginBonus.ts';
import type { World } from '../world/world.ts';

export const loginBonusPath = '/pictures/login-bonus.png';

/** "/pictures/<member>/<index>.jpg?w=": an uploaded picture as it came, any other drawn on request. */
export async function servePicture(
  world: World,
  response: ServerResponse,
  path: string,
  query: URLSearchParams,
): Promise<void> {
  if (path === loginBonusPath) {
    response.writeHead(200, { 'content-type': 'image/png' }).end(await renderLoginBonus());
    return;
  }
  const match = /^\/pictures\/(\d+)\/(\d+)\.jpg$/.exec(path);
  const account = match ? world.account(Number(match[1])) : undefined;
  const index = Number(match?.[2]);
  if (!account?.pictures.some((picture) => picture.index === index)) {
    response.writeHead(404).end();
    return;
  }
  const upload = account.uploads.get(index);
  const { type, body } = upload
    ? { type: upload.type, body: upload.bytes }
    : await renderPicture(account, index, Number(query.get('w')) || 800);
  response.writeHead(200, {
    'content-type': type,
    'content-length': body.length,
    'cache-control': 'public, max-age=86400',
  });
  response.end(body);
}
