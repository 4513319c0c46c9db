import type { RootState } from '@/store/rootReducer';

import { PasscodeStatus } from './actions';

const closed: readonly PasscodeStatus[] = [PasscodeStatus.Checking, PasscodeStatus.Locked];

export const passcodeStatusSelector = (state: RootState) => state.numberScreen.status;
/** Whether the screens are away: it is known only a moment later whether a passcode is asked for. */
export const isClosedSelector = (state: RootState) => closed.includes(passcodeStatusSelector(state));
