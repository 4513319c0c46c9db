/**
 * A call while it goes on. It is no screen: the passcode lock takes every screen away, and the call stays. It lives as
 * long as the call object does, so whoever ends it only has to reset the calls.
 */
import { buffers, eventChannel } from 'redux-saga';
import { call, delay, put, race, select, take } from 'typed-redux-saga';
import type { Action } from 'redux';

import { Gender } from '@/api/gender';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { crashReports } from '@/platform/crashReports/crashReports';
import { keepAwake } from '@/platform/keepAwake/keepAwake';
import type { RealTimeEngine } from '@/platform/realTimeEngine/contract';
import { createEngine } from '@/platform/realTimeEngine/realTimeEngine';
import { getState } from '@/store/instance';

import {
  ActionType,
  baseInfoRequest,
  callsReset,
  endOfCallReason,
  endOfCallRequest,
  payRequest,
  startOfCall,
  type payFailed,
} from './actions';
import { changeCourse, forgetCourse } from './course';
import { waitForLastWord } from './endOfCall';
import { keepTalking } from './keepTalking';
import { paymentsDue } from './payments';
import type { Calls, EndOfCallReason } from './records';
import { baseInfoSelector, callObjectSelector, callsSelector, rememberedCallSelector } from './selectors';

const tickMs = 500;

const events = ['JoinChannelSuccess', 'UserJoined', 'UserOffline', 'Error'] as const;

const eventsOf = (engine: RealTimeEngine) =>
  eventChannel<(typeof events)[number]>((emit) => {
    const stops = events.map((name) => engine.addListener(name, () => emit(name)));
    return () => stops.forEach((stop) => stop());
  }, buffers.expanding());

async function join(engine: RealTimeEngine, { callObject, callConnection }: Calls): Promise<void> {
  const { callType, userId, targetUserId, uniqueKey } = callObject;
  const isVideo = callType === 'video';
  if (isVideo) await engine.enableVideo();
  await engine.enableAudio();
  await engine.setChannelProfile('Communication');
  changeCourse({ isSpeakerOn: isVideo });
  await engine.setEnableSpeakerphone(isVideo);
  const me = callConnection.role === 'publisher' ? userId : targetUserId;
  await engine.joinChannel(callConnection.token, uniqueKey, null, me);
}

const ofCall = (type: string, uniqueKey: string) => (action: Action) =>
  action.type === type && (action as ReturnType<typeof payFailed>).payload.uniqueKey === uniqueKey;

/** Ends when the connection does: true if the other one has left, false if the line has broken. */
function* stayConnected(engine: RealTimeEngine, calls: Calls, onJoined: () => void) {
  const happened = eventsOf(engine);
  try {
    yield* call(join, engine, calls);
    while (true) {
      const event = yield* take(happened);
      if (event === 'UserOffline' || event === 'Error') return event === 'UserOffline';
      onJoined();
      if (event === 'UserJoined') yield* put(startOfCall());
    }
  } finally {
    happened.close();
  }
}

/** Some locked phones stop all timers, but not the engine. */
const beatsOf = (engine: RealTimeEngine) =>
  eventChannel<true>((emit) => engine.addListener('RtcStats', () => emit(true)), buffers.sliding(1));

/** Tells the time and pays for it. Women never pay, whoever has called. */
function* keepTime(engine: RealTimeEngine, uniqueKey: string) {
  yield* take(ActionType.StartOfCall);
  const beats = beatsOf(engine);
  // The phone's own clock may be set anew meanwhile.
  const start = performance.now();
  let payments = 0;
  while (true) {
    yield* race({ tick: delay(tickMs), beat: take(beats) });
    const elapsedTime = performance.now() - start;
    changeCourse({ elapsedTime });
    const baseInfo = yield* select(baseInfoSelector);
    const isWoman = (yield* select(myProfileGenderSelector)) === Gender.Woman;
    if (!baseInfo || isWoman || paymentsDue(elapsedTime, baseInfo.callerInfo) <= payments) continue;
    payments += 1;
    yield* put(payRequest(uniqueKey));
  }
}

/** Whatever else goes wrong, microphone and camera are off. */
function shut(engine: RealTimeEngine | undefined): void {
  engine?.leaveChannel().catch(() => undefined);
  engine?.destroy().catch((error: unknown) => crashReports.report(error, { workflow: 'call' }));
}

/** Goes on until the call ends. Gives the reason, if neither of the two ended it. */
function* goOn(
  engine: RealTimeEngine,
  calls: Calls,
  onJoined: () => void,
): Generator<unknown, EndOfCallReason | undefined> {
  const { uniqueKey } = calls.callObject;
  const { isHungUp, hasLeft, unpaid } = yield* race({
    isHungUp: take(() => callObjectSelector(getState())?.uniqueKey !== uniqueKey),
    unpaid: take(ofCall(ActionType.PayFailed, uniqueKey)),
    time: call(keepTime, engine, uniqueKey),
    hasLeft: call(stayConnected, engine, calls, onJoined),
  });
  if (isHungUp || hasLeft) return undefined;
  return (unpaid as ReturnType<typeof payFailed> | undefined)?.payload.reason ?? 'lost';
}

export function* CallSession() {
  const calls = yield* select(callsSelector);
  if (!calls) return;
  const { uniqueKey } = calls.callObject;
  const letSleep = keepAwake();
  const letPause = keepTalking('Call');
  let engine: RealTimeEngine | undefined;
  let reason: EndOfCallReason | undefined;
  let hasJoined = false;
  try {
    engine = createEngine(calls.callConnection.appId);
    changeCourse({ engine });
    // Nothing could be paid for without it.
    if (!(yield* select(baseInfoSelector))) yield* put(baseInfoRequest());
    reason = yield* goOn(engine, calls, () => (hasJoined = true));
  } catch (error) {
    crashReports.report(error, { workflow: 'call' });
    reason = 'failed';
  } finally {
    shut(engine);
    letSleep();
    letPause();
    forgetCourse();
    // Nobody has left a channel then, so the service would let it ring on. Unless it had the last word already.
    if (!hasJoined && (yield* select(rememberedCallSelector))) yield* put(endOfCallRequest(uniqueKey));
  }
  // Another call may have begun in its place.
  if ((yield* select(rememberedCallSelector))?.uniqueKey !== uniqueKey) return;
  if (reason) yield* put(endOfCallReason(reason));
  if (yield* select(callObjectSelector)) yield* put(callsReset({ withoutEndOfCall: true }));
  yield* waitForLastWord(uniqueKey);
}
