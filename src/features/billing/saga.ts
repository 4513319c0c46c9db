import { call, put, select, take } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { tellFailure, Unsure } from '@/features/errorInterceptor/tellFailure';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { askForMyProfile } from '@/features/mainUserProfile/askForMyProfile';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { loadRoute } from '@/routes/knownRoutes';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { tabsInFront } from '@/routes/tabsInFront';
import { unasked } from '@/routes/unasked';
import type { RootState } from '@/store/rootReducer';
import { upToDate } from '@/workflow/upToDate';
import { afterQuiet, onFirst } from '@/workflow/watch';

import {
  ActionType,
  autoChargeFailed,
  autoChargeRequest,
  autoChargeSucceeded,
  fetchAutoChargeSettingFailed,
  fetchAutoChargeSettingSucceeded,
  setIsNeedCheckLackOfPoints,
  setVisibleLackOfPointsModal,
  updateAutoChargeSettingFailed,
  updateAutoChargeSettingSucceeded,
  type updateAutoChargeSettingRequest,
} from './actions';
import {
  getAutoChargeSetting,
  parseAutoChargeResponse,
  parseAutoChargeSettingResponse,
  postAutoCharge,
  postAutoChargeSetting,
} from './api';
import { LackOfPoints } from './lackOfPoints';
import {
  isAutoChargeChangingSelector,
  isAutoChargeOnSelector,
  lackOfPointsModalTypeSelector,
} from './selectors';

/** The ends of a change of the setting. */
const ends = [ActionType.UpdateAutoChargeSettingSucceeded, ActionType.UpdateAutoChargeSettingFailed];

/** Screens ask as they come to the front, and several do at once. */
const quietMs = 100;

export function* FetchAutoChargeSettingRequestedSaga() {
  const setting = parseAutoChargeSettingResponse(yield* upToDate(ends, getAutoChargeSetting));
  yield* put(fetchAutoChargeSettingSucceeded(setting));
  return setting;
}

export function* UpdateAutoChargeSettingRequestedSaga({
  enabled: wanted,
}: ReturnType<typeof updateAutoChargeSettingRequest>) {
  const { enabled } = yield* makeSure(
    function* () {
      return parseAutoChargeSettingResponse(yield* call(postAutoChargeSetting, wanted));
    },
    function* () {
      const held = yield* FetchAutoChargeSettingRequestedSaga();
      return held.enabled === wanted ? held : undefined;
    },
    { where: t('unsure.where.Setting') },
  );
  yield* put(updateAutoChargeSettingSucceeded(enabled));
}

export function* AutoChargeRequestedSaga() {
  try {
    const { stripeUrl } = parseAutoChargeResponse(yield* call(postAutoCharge));
    yield* put(autoChargeSucceeded(stripeUrl));
  } finally {
    // Also without an answer the card may have been charged.
    yield* put(fetchMyProfileRequested(true));
  }
}

const hasFewPoints = (state: RootState) =>
  (myProfileSelector(state)?.point ?? Infinity) <= LackOfPoints && state.foregroundValidation.isPear !== true;

/** Brings the setting, then the balance. A change that begins or ends meanwhile may be the member's "no" to a charge. */
function* askForConsent() {
  yield* upToDate([ActionType.UpdateAutoChargeSettingRequested, ...ends], function* () {
    if (yield* select(isAutoChargeChangingSelector)) yield* take(ends);
    yield* call(FetchAutoChargeSettingRequestedSaga);
    // The member may have bought some meanwhile, and a card is charged by no balance but the newest.
    if (yield* select(isAutoChargeOnSelector)) yield* askForMyProfile({ quiet: true });
  });
}

/** Judges the balance after a spend, never an old one, nor by an old consent to charge a card. */
function* CheckLackOfPointsSaga() {
  yield* askForMyProfile({ quiet: true });
  const isLacking = yield* select(hasFewPoints);
  if (isLacking) yield* askForConsent();
  yield* put(setIsNeedCheckLackOfPoints((yield* select(lackOfPointsModalTypeSelector)) ?? '', false));
  if (!isLacking || !(yield* select(hasFewPoints))) return;
  if (!(yield* select(isAutoChargeOnSelector))) {
    yield* call(tabsInFront);
    if (yield* select(hasFewPoints)) yield* put(setVisibleLackOfPointsModal(true));
    return;
  }
  yield* put(autoChargeRequest());
  // Until the card has been charged and confirmed, the balance says nothing to a further check.
  const { confirmationUrl: url } = (yield* take([
    ActionType.AutoChargeSucceeded,
    ActionType.AutoChargeFailed,
  ])) as Partial<ReturnType<typeof autoChargeSucceeded>>;
  if (!url) return;
  yield* call(async () => loadRoute(RouteName.WebPage)?.catch(() => undefined));
  yield* call(tabsInFront);
  unasked(() => navigateTo(RouteName.WebPage, { url }));
}

export function* BillingSaga() {
  yield* afterQuiet(
    quietMs,
    ActionType.FetchAutoChargeSettingRequested,
    FetchAutoChargeSettingRequestedSaga,
    { failed: fetchAutoChargeSettingFailed },
  );
  yield* onFirst(ActionType.UpdateAutoChargeSettingRequested, UpdateAutoChargeSettingRequestedSaga, {
    failed: (error, { isUnasked }) => {
      if (!isUnasked) tellFailure(error);
      return updateAutoChargeSettingFailed(error instanceof Unsure);
    },
  });
  yield* onFirst(ActionType.AutoChargeRequested, AutoChargeRequestedSaga, { failed: autoChargeFailed });
  // After a failure it is made up for at the next visit of a list.
  yield* onFirst(ActionType.CheckLackOfPoints, CheckLackOfPointsSaga);
}
