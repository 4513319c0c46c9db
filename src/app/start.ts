import type { InitialState } from '@react-navigation/native';

import { Gender } from '@/api/gender';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { isNeedToMigrate, migrate } from '@/features/migration/migrate';
import { changeStatusRequested, PasscodeStatus } from '@/features/numberScreen/actions';
import { hasPin } from '@/features/numberScreen/pin';
import { setI18nConfig } from '@/localization/translate';
import { countrySelector } from '@/features/welcome/selectors';
import { readLaunchLink } from '@/platform/links/links';
import { homeOf } from '@/routes/homes';
import { loadRoute } from '@/routes/knownRoutes';
import { RouteName } from '@/routes/routeName';
import { dispatch, getState } from '@/store/instance';
import { restored, startWorkflows } from '@/store/store';
import { inTime } from '@/workflow/inTime';
import { untilLoaded } from '@/workflow/untilLoaded';

import { storedNavigationState } from './navigationState';
import './screens'; // Without a name taken from it, it runs at once: its routes are known before anybody asks.

export interface Start {
  initialState?: InitialState;
  /** The link that started the client, to be opened once its screens stand. */
  launchLink?: string;
}

async function whereToStart(): Promise<Start> {
  const launchLink = await readLaunchLink();
  return launchLink ? { launchLink } : { initialState: await storedNavigationState() };
}

/** The code of the first screen comes while the rest is still being found out. */
function loadFirstScreen(): Promise<unknown> | undefined {
  const state = getState();
  if (!state.login.token) return loadRoute(RouteName.Welcome);
  // Members wait for the service's answers, so the questions go out before anything is drawn.
  void startWorkflows();
  return loadRoute(homeOf(countrySelector(state), myProfileGenderSelector(state) ?? Gender.Woman));
}

/**
 * Finds out all that the first screen depends on, side by side: the stored state, where the member was,
 * whether a passcode locks them out, and whether they come from the former client.
 */
export async function begin(): Promise<Start> {
  const [start, hasPasscode] = await Promise.all([
    inTime(whereToStart()).catch((): Start => ({})),
    hasPin(),
    restored.then(loadFirstScreen).catch(() => undefined), // Tried again when it is drawn.
    untilLoaded(async () => setI18nConfig()),
  ]);
  // Without a login the passcode stays: the login may only have been too slow to read. Signing in removes it.
  const isLocked = hasPasscode && Boolean(getState().login.token);
  if (isNeedToMigrate()) await inTime(migrate()).catch(() => undefined); // Tried again at the next start.
  dispatch(changeStatusRequested(isLocked ? PasscodeStatus.Locked : PasscodeStatus.Unset));
  return start;
}
