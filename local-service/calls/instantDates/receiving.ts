/*
 * Shows a woman the open offers, lets her skip or answer one, and keeps her setting. openOffers
 * decides what is open and openOffer picks one of these by id, so skip and answer accept nothing
 * that openOffers leaves out. Being in doneBy closes an offer for her alone, not for other women.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { instantDateRecord } from '../../records/instantDate.ts';
import { answerInstantDate } from '../../world/deeds.ts';
import type { InstantDate } from '../../world/instantDates.ts';
import { checkWords } from '../chat/words.ts';
import { reachable } from '../target.ts';
import { keepPhoto, readPicture } from '../uploads.ts';

/** What is still open for her; the client leaves out whom and where she doesn't want to meet. */
const openOffers = ({ me, world }: MemberRequest): InstantDate[] =>
  world.instantDates.running().filter(({ by, doneBy }) => {
    // A poster whose account is gone has no country to compare, so his offers drop out.
    const poster = world.account(by);
    return poster?.country === me.country && !doneBy.has(me.id) && !world.bonds.blocks(by, me.id);
  });

const offers = memberCall('GET', '/v1/instant_dates', 'query', (request) => {
  const { me, world, origin } = request;
  // Runs before the list is built. Worlds without neighbours skip it.
  if (me.offers.enabled) world.neighbours?.awaited(request, me);
  return ok({
    result: true,
    message: '',
    instant_dates:
      me.sex === 'male' ? [] : openOffers(request).map((offer) => instantDateRecord(offer, world, origin)),
  });
});

function openOffer(request: MemberRequest): InstantDate {
  const offer = openOffers(request).find(({ id }) => id === request.query.number('id'));
  if (!offer) throw new Refusal('offerEnded', errorCode.notFound, 404);
  return offer;
}

const skip = memberCall('POST', '/v1/instant_dates/:id/skip', 'body', (request) => {
  // From now on openOffers drops this offer for her, so a second skip ends in offerEnded.
  openOffer(request).doneBy.add(request.me.id);
  return done(say(request.language, 'saved'));
});

const answer = memberCall('POST', '/v1/instant_dates/:id/message', 'body', (request) => {
  const { me, world, body, language } = request;
  const offer = openOffer(request);
  // Its result is not used; a refusal thrown here stops the answer before text or photo are
  // handled.
  reachable(request, offer.by);
  const message = body.text('message');
  if (message === '') throw new Refusal('missing', errorCode.lackRequestParam);
  checkWords(message);
  // Kept after the text has passed, so a refused message stores no photo. Without an image, photo
  // is undefined.
  const photo = body.has('image') ? keepPhoto(world, readPicture(body.text('image'))) : undefined;
  answerInstantDate(request, offer, me, message, photo);
  return done(say(language, 'saved'));
});

const readSetting = memberCall('GET', '/v1/instant_dates/setting', 'query', ({ me }) =>
  ok({
    result: true,
    message: '',
    instant_date_setting: {
      id: me.id,
      enabled: me.offers.enabled,
      hide_matched: me.offers.hideMatched,
      prefecture: me.offers.prefectureId === null ? null : { id: me.offers.prefectureId },
    },
  }),
);

const changeSetting = memberCall('PATCH', '/v1/instant_dates/setting', 'body', (request) => {
  const { me, body, world, language } = request;
  // Fields left out of the body keep their old values.
  if (body.has('enabled')) me.offers.enabled = body.flag('enabled');
  if (body.has('hide_matched')) me.offers.hideMatched = body.flag('hide_matched');
  me.offers.prefectureId = body.number('prefecture_id') ?? me.offers.prefectureId;
  // Comes after the changes, so me already carries the new setting and prefecture.
  if (me.offers.enabled) world.neighbours?.awaited(request, me);
  return done(say(language, 'saved'));
});

const associations = memberCall('GET', '/v1/users/association_user_ids', 'query', ({ me, world }) =>
  ok({
    result: true,
    message: '',
    block_user_ids: world.bonds.blockedBy(me.id),
    match_user_ids: world.bonds.matchesOf(me.id),
  }),
);

/** What women do. */
export const receivingCalls = [offers, skip, answer, readSetting, changeSetting, associations];
