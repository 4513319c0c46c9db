import type { ServerResponse } from 'node:http';
import type { World } from '../world/world.ts';

/** "/pictures/<member>/<index>.jpg?w=": an uploaded picture as it came. */
export async function servePicture(world: World, response: ServerResponse, path: string): Promise<void> {
  const match = /^\/pictures\/(\d+)\/(\d+)\.jpg$/.exec(path);
  const account = match ? world.account(Number(match[1])) : undefined;
  const index = Number(match?.[2]);
  if (!account?.pictures.some((picture) => picture.index === index)) {
    response.writeHead(404).end();
    return;
  }
  const upload = account.uploads.get(index);
  if (!upload) {
    response.writeHead(404).end();
    return;
  }
  response.writeHead(200, {
    'content-type': upload.type,
    'content-length': upload.bytes.length,
    'cache-control': 'public, max-age=86400',
  });
  response.end(upload.bytes);
}
