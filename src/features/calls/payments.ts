import type { BaseInfo, CallType } from './records';

type CallerInfo = BaseInfo['callerInfo'];

/** How many intervals of a call are to be paid after this time, in milliseconds. */
export function paymentsDue(
  elapsedTime: number,
  { preparationTime, chargeIntervalTime }: CallerInfo,
): number {
  const seconds = elapsedTime / 1000;
  return seconds < preparationTime ? 0 : Math.floor((seconds - preparationTime) / chargeIntervalTime + 1);
}

export const coinsPerInterval = ({ voiceCallCoin, videoCallCoin }: CallerInfo, callType: CallType): number =>
  callType === 'voice' ? voiceCallCoin : videoCallCoin;

/** The whole minutes that a balance pays. */
export const minutesAvailable = (coin: number, callerInfo: CallerInfo, callType: CallType): number =>
  Math.floor(((coin / coinsPerInterval(callerInfo, callType)) * callerInfo.chargeIntervalTime) / 60);
