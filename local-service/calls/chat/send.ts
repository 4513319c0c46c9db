/*
 * Checks, charges and stores one message. sendMessage finds the partner, draftOf checks the fields
 * and takes the payment, and writeMessage gets the finished draft. Checks come before charges, and
 * a refusal is thrown, so a message that is turned down is not written. Gifts cost coins and skip
 * payForMessage; texts and photos go through it.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { gifts } from '../../gifts.ts';
import type { Account } from '../../world/account.ts';
import { roomOf } from '../../world/chats.ts';
import type { Draft } from '../../world/chats.ts';
import { writeMessage } from '../../world/deeds.ts';
import { pay } from '../../world/prices.ts';
import { keepPhoto, readPicture } from '../uploads.ts';
import { writablePartner } from './partner.ts';
import { checkWords } from './words.ts';

/**
 * Who may write: everybody needs the age check. A man without a plan writes one message to each woman, and
 * further ones only if he pays for each.
 */
function payForMessage({ me, world }: MemberRequest, other: Account): void {
  // Looks for the member's own messages only: a room with three messages from her and none from
  // him still counts as first. It must run before the new message is stored.
  const isFirst = !world.chats.in(roomOf(me.id, other.id)).some((message) => message.from === me.id);
  if (me.sex === 'male' && !other.isOfficial && me.sendingCondition && !isFirst) {
    pay(me, me.sendingCondition.points);
    return;
  }
  if (me.certification.ageConfirmedAt === null) throw new Refusal('needsAgeCheck', errorCode.denied);
  const { normal, gold, premium, vip } = me.membership;
  if (me.sex === 'female' || other.isOfficial || isFirst || normal || gold || premium || vip) return;
  throw new Refusal('needsPlan', errorCode.denied);
}

function payForGift(me: Account, id: number | undefined): Draft {
  const gift = gifts.find((candidate) => candidate.id === id);
  if (!gift) throw new Refusal('missing', errorCode.lackRequestParam);
  // With 50 coins a gift of 50 passes and leaves 0, one of 51 is refused before anything is taken.
  if (me.coins < gift.coins) throw new Refusal('lackCoins', errorCode.lackPoint);
  me.coins -= gift.coins;
  return { type: 'gift', content: null, giftId: gift.id };
}

/** What is sent, after everything that speaks against it was looked at. */
function draftOf(request: MemberRequest, other: Account): Draft {
  const { me, world, body } = request;
  const type = body.text('message_type');
  if (type === 'gift') return payForGift(me, body.number('gift_id'));
  if (type === 'photo') {
    // Read before the payment and kept after it, so a refused payment stores no photo.
    const photo = readPicture(body.text('image'));
    payForMessage(request, other);
    return { type, content: keepPhoto(world, photo) };
  }
  // As typed: blanks at both ends belong to a message.
  const content = String(body.values['message'] ?? '');
  if (type !== 'text' || content.trim() === '') throw new Refusal('missing', errorCode.lackRequestParam);
  // force_send skips the word check, but not the payment below.
  if (!body.flag('force_send')) checkWords(content);
  payForMessage(request, other);
  return { type, content };
}

interface SentReply {
  result: true;
  message: string;
  /** '' for everything but photos. */
  image_url: string;
  point: number;
  message_id: number;
  gift_id: number | null;
  coin: number;
}

export const sendMessage = memberCall('POST', '/v3/users/message_handler', 'body', (request) => {
  const { me, body, language, origin } = request;
  const other = writablePartner(request, body.text('room_id'));
  // draftOf runs first as an argument, so point and coin in the reply show what is left after
  // payment.
  const stored = writeMessage(request, me, other, draftOf(request, other));
  return ok<SentReply>({
    result: true,
    message: say(language, 'saved'),
    image_url: stored.type === 'photo' ? `${origin}${stored.content}` : '',
    point: me.points,
    message_id: stored.id,
    gift_id: stored.giftId,
    coin: me.coins,
  });
});
