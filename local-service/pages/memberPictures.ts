/*
 * Answers picture requests by trying one kind after another: login bonus, sent photos, badges,
 * safety center panels, places and finally the pictures of members. The first kind that knows the
 * path sends the response and returns, and what none of them knows ends in a 404. Most kinds go
 * out through `send`, which lets clients keep them for a day.
 */
import type { ServerResponse } from 'node:http';
import type { Country } from '../masters/index.ts';
import { interestKeys } from '../members/types.ts';
import type { InterestKey } from '../members/types.ts';
import { renderPicture, renderPlace } from '../pictures/index.ts';
import { renderLoginBonus } from '../pictures/loginBonus.ts';
import { renderSafetyPanel } from '../pictures/safetyCenter.ts';
import { renderBadge } from './badges.ts';
import type { Account } from '../world/account.ts';
import type { World } from '../world/world.ts';

function send(response: ServerResponse, type: string, body: Buffer): void {
  response.writeHead(200, {
    'content-type': type,
    'content-length': body.length,
    'cache-control': 'public, max-age=86400',
  });
  response.end(body);
}

export const loginBonusPath = '/pictures/login-bonus.png';

/**
 * An index counts if a picture or the thumbnail of a movie uses it; thumbnails need not be among
 * the pictures.
 */
function isShown(account: Account, index: number): boolean {
  return (
    account.pictures.some((picture) => picture.index === index) ||
    account.movies.some((movie) => movie.thumbnail === index)
  );
}

const panelPath = /\/safety_center_(male|female)_(\d\d)\.webp$/;
/** Whom the safety center shows to men and to women: themselves, and then others. */
const onPanels = { male: [102, 10003, 10004, 10005], female: [101, 10135, 10136, 10137] };

/**
 * Built from `interestKeys`, so a new interest gets its path without a change here.
 */
const placePath = new RegExp(`^/pictures/places/(JP|ID)/(${interestKeys.join('|')})\\.jpg$`);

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
  const sent = world.sentPhotos.get(path);
  if (sent) {
    send(response, sent.type, sent.bytes);
    return;
  }
  const badge = await renderBadge(path);
  if (badge) {
    send(response, 'image/png', badge);
    return;
  }
  const [, sex, number] = panelPath.exec(path) ?? [];
  // Without a match `sex` is undefined, and so are `people` and `panel`, which leads on to the
  // next kind. Accounts that do not exist are dropped from the list.
  const people = onPanels[sex as keyof typeof onPanels]?.flatMap((id) => world.account(id) ?? []);
  // Panels are numbered from 01 in the path and from 0 in the renderer.
  const panel = people && (await renderSafetyPanel(sex as 'male' | 'female', Number(number) - 1, people));
  if (panel) {
    send(response, 'image/jpeg', panel);
    return;
  }
  // A width that is missing, zero or no number becomes 800.
  const place = placePath.exec(path);
  if (place) {
    const picture = await renderPlace(
      place[1] as Country,
      place[2] as InterestKey,
      Number(query.get('w')) || 800,
    );
    send(response, picture.type, picture.body);
    return;
  }
  const match = /^\/pictures\/(\d+)\/(\d+)\.jpg$/.exec(path);
  const account = match ? world.account(Number(match[1])) : undefined;
  const index = Number(match?.[2]);
  // This check also covers a path without a match, where `index` is NaN.
  if (!account || !isShown(account, index)) {
    response.writeHead(404).end();
    return;
  }
  // Uploads go out with their own type and size; `w` only matters for drawn pictures.
  const upload = account.uploads.get(index);
  const { type, body } = upload
    ? { type: upload.type, body: upload.bytes }
    : await renderPicture(account, index, Number(query.get('w')) || 800);
  send(response, type, body);
}
