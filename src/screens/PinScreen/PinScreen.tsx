import { useRef } from 'react';

import { SceneContainer } from '@/components/SceneContainer/SceneContainer';
import { logoutRequested } from '@/features/login/actions';
import { changeStatusRequested, PasscodeStatus } from '@/features/numberScreen/actions';
import { isPin } from '@/features/numberScreen/pin';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';

import { PinPad } from './PinPad';
import { useOwnerRecognised } from './useOwnerRecognised';

const texts = 'settings.passcodeLockSetting.passcodeScreen';

/** After this many wrong entries, each further one offers to sign out. */
const patience = 2;

/** Keeps everybody out who doesn't know the member's passcode. */
export function PinScreen() {
  const dispatch = useAppDispatch();
  const failures = useRef(0);
  const unlock = () => void dispatch(changeStatusRequested(PasscodeStatus.Unlocked));
  useOwnerRecognised(unlock);

  async function check(pin: string): Promise<boolean> {
    if (await isPin(pin)) {
      unlock();
      return true;
    }
    if (failures.current >= patience) dispatch(logoutRequested());
    failures.current += 1;
    return false;
  }

  return (
    <SceneContainer>
      <PinPad
        title={t(`${texts}.TitleChoose`)}
        failedTitle={t(`${texts}.TitleConfirmFailed`)}
        deleteText={t(`${texts}.ButtonDeleteText`)}
        onEntered={check}
      />
    </SceneContainer>
  );
}
