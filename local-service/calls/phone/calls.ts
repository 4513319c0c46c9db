import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { mainPicture } from '../../records/pictures.ts';
import { answerCall, endCall, placeCall } from '../../world/calling.ts';
import type { Call, CallType } from '../../world/calls.ts';
import { reachable } from '../target.ts';

const baseInfo = memberCall('GET', '/v2/calls/base_info', 'query', ({ world }) => {
  const { times, coins } = world.calls;
  return ok({
    result: true,
    message: '',
    agora: { appid: 'local' },
    caller_info: {
      preparation_time: times.preparation,
      charge_interval_time: times.interval,
      voice_call_coin: coins.voice,
      video_call_coin: coins.video,
    },
  });
});

interface CallReply {
  result: true;
  message: string;
  call_object: {
    id: number;
    user_id: number;
    target_user_id: number;
    call_type: CallType;
    unique_key: string;
    start_at: string;
    end_at: string;
    opposite_user_name: string;
    opposite_user_profile_image: string;
  };
  call_connection: { id: number; role: 'publisher' | 'subscriber'; app_id: string; token: string };
}

/** The call as one of the two sees it, with their way into its channel. */
function callReply({ world, me, origin }: MemberRequest, call: Call) {
  const isCaller = call.from === me.id;
  const other = world.account(isCaller ? call.to : call.from)!;
  return ok<CallReply>({
    result: true,
    message: '',
    call_object: {
      id: call.id,
      user_id: call.from,
      target_user_id: call.to,
      call_type: call.type,
      unique_key: call.key,
      start_at: call.at,
      end_at: '',
      opposite_user_name: other.name,
      opposite_user_profile_image: mainPicture(other, origin) ?? '',
    },
    call_connection: {
      id: call.id,
      role: isCaller ? 'publisher' : 'subscriber',
      app_id: 'local',
      token: call.tokens.get(me.id)!,
    },
  });
}

const place = memberCall('POST', '/v2/calls', 'body', (request) => {
  const { world, me, body } = request;
  const type = body.text('call_type');
  if (type !== 'voice' && type !== 'video') throw new Refusal('missing', errorCode.lackRequestParam);
  const other = reachable(request, body.number('target_user_id'));
  if (!world.bonds.matched(me.id, other.id)) throw new Refusal('callsNotMatched', errorCode.denied);
  if (!other[`${type}CallAllow`]) throw new Refusal('takesNoCalls', errorCode.denied);
  const others = world.calls.of(other.id);
  // Calling anew ends the call that one has placed. The other's own rings on: of two who call each other, one answers.
  if (others && others.from !== me.id) throw new Refusal('isInCall', errorCode.denied);
  return callReply(request, placeCall(request, me, other, type));
});

/** The call that the address names, as long as the member is in it and it goes on. */
function ownCall({ world, me, query }: MemberRequest): Call {
  const call = world.calls.get(query.text('key'));
  if (!call || !call.tokens.has(me.id)) throw new Refusal('callIsOver', errorCode.denied);
  return call;
}

/** The member hears the other one already: another window of theirs comes too late. */
const isTaken = ({ me, rooms }: MemberRequest, { key }: Call) =>
  rooms.engine.present(key).some(({ user_id }) => user_id === me.id);

const answer = memberCall('POST', '/v1/calls/:key/answer', 'body', (request) => {
  const call = ownCall(request);
  // Clients may ask again when the first answer is lost.
  if (call.to !== request.me.id || isTaken(request, call)) throw new Refusal('callIsOver', errorCode.denied);
  if (!call.isAnswered) answerCall(request, call);
  return callReply(request, call);
});

/** For whoever isn't in the call; to leave it is to leave its channel. */
const end = memberCall('POST', '/v2/calls/:key/end', 'body', (request) => {
  const call = ownCall(request);
  if (isTaken(request, call)) throw new Refusal('callIsOver', errorCode.denied);
  endCall(request, call);
  return done();
});

const pay = memberCall('POST', '/v2/calls/:key/pay', 'body', (request) => {
  const { me, world } = request;
  const call = ownCall(request);
  const coins = world.calls.coins[call.type];
  if (call.metAt === undefined) throw new Refusal('callIsOver', errorCode.denied);
  if (me.coins < coins) throw new Refusal('lackCoins', errorCode.lackPoint);
  me.coins -= coins;
  call.coins += coins;
  return ok({
    result: true,
    message: '',
    next_to_end: me.coins < coins,
    purchasable: true,
    current_charge_coin: coins,
    total_charge_coin: call.coins,
  });
});

export const phoneCalls = [baseInfo, place, answer, end, pay];
