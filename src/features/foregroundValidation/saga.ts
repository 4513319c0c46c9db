import { call, put } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { Karte } from '@/features/karte/karte';
import { setFirstLike } from '@/features/likes/actions';
import { attribution } from '@/platform/attribution/attribution';
import { crashReports } from '@/platform/crashReports/crashReports';
import { device } from '@/platform/device/device';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  foregroundValidateFailed,
  foregroundValidateRequested,
  foregroundValidateSucceeded,
  newsFlashRequested,
} from './actions';
import {
  getNewsFlash,
  parseForegroundValidateSuccessResponse,
  parseNewsFlashSuccessResponse,
  postForegroundValidation,
} from './api';
import type { ForegroundValidateSuccess } from './records';

/** Tells the marketing service where the member came from. Its troubles are none of the validation's. */
async function trackForegroundIdentify({ isPear }: ForegroundValidateSuccess): Promise<void> {
  try {
    const { networkName, trackerToken } = await attribution.details();
    await Karte.Track.Event.trackIdentify({
      is_pear: isPear ? 1 : 0,
      campaign_name: networkName,
      registered_channel: trackerToken,
    });
  } catch (error) {
    crashReports.report(error, { service: 'marketing' });
  }
}

/** The identifiers by which the service knows this device; those that the device doesn't give are left out. */
async function deviceFields(): Promise<Record<string, string>> {
  const [{ idfa, idfv, adid, androidId }, adjustId] = await Promise.all([
    device.advertisingIds(),
    attribution.attributionId(),
  ]);
  const isIos = device.platformType === 'ios';
  const fields: [string, string][] = [
    ['version', device.appVersion],
    ['access_source', device.platformType],
    ['idfa', isIos ? idfa : ''],
    ['idfv', isIos ? idfv : ''],
    ['adid', !isIos && adid !== '0' ? adid : ''],
    ['android_id', isIos ? '' : androidId],
    ['adjust_id', adjustId],
  ];
  return Object.fromEntries(fields.filter(([name, value]) => value !== '' || name === 'version'));
}

export function* ForegroundValidateRequestedSaga() {
  const fields = yield* call(deviceFields);
  const reply = yield* call(postForegroundValidation, fields);
  const validation = parseForegroundValidateSuccessResponse(reply);
  yield* put(foregroundValidateSucceeded(validation));
  yield* call(trackForegroundIdentify, validation);
  if (validation.newsFlash) yield* put(newsFlashRequested());
}

export function* NewsFlashRequestedSaga() {
  const news = parseNewsFlashSuccessResponse(yield* call(getNewsFlash));
  const firstLike = news.response.find(({ newsType }) => newsType === 'got_first_like');
  if (firstLike) yield* put(setFirstLike(firstLike.profile));
}

const validationOptions = { failed: (error: unknown) => foregroundValidateFailed(refusalOf(error)) };

export function* ForegroundValidationSaga() {
  yield* onLatest(ActionType.ForegroundValidateRequest, ForegroundValidateRequestedSaga, validationOptions);
  yield* onLatest(ActionType.NewsFlashRequest, NewsFlashRequestedSaga);
  yield* put(foregroundValidateRequested());
}
