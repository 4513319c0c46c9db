import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useState } from 'react';

import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { SceneContainer } from '@/components/SceneContainer/SceneContainer';
import { wait } from '@/components/wait';
import { changeStatusRequested, PasscodeStatus } from '@/features/numberScreen/actions';
import { setPin } from '@/features/numberScreen/pin';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { crashReports } from '@/platform/crashReports/crashReports';
import { goBackFrom } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch } from '@/store/hooks';

import { PinPad } from './PinPad';

const texts = 'settings.passcodeLockSetting';

/** The last dot is seen before the pad is empty for the second entry. */
const fullPadMs = 200;

/** Where a member chooses a passcode, by entering it twice. */
export function PasscodeNumberPad() {
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState<string>();

  async function enter(pin: string): Promise<boolean> {
    if (chosen === undefined) {
      await wait(fullPadMs);
      setChosen(pin);
      return true;
    }
    if (pin !== chosen) {
      setChosen(undefined);
      return false;
    }
    try {
      await setPin(pin);
    } catch (error) {
      crashReports.report(error);
      showAlert(undefined, t('common.crash.Message'));
      return true;
    }
    dispatch(changeStatusRequested(PasscodeStatus.Unlocked));
    showAlert(t(`${texts}.ConfirmDialog.Text`), undefined, [
      { text: t(`${texts}.ConfirmDialog.Button`), onPress: () => goBackFrom(RouteName.PasscodeLock) },
    ]);
    return true;
  }

  return (
    <SceneContainer>
      <PinPad
        title={t(`${texts}.passcodeScreen.${chosen === undefined ? 'TitleChoose' : 'TitleConfirm'}`)}
        failedTitle={t(`${texts}.passcodeScreen.TitleConfirmFailed`)}
        deleteText={t(`${texts}.passcodeScreen.ButtonDeleteText`)}
        onEntered={enter}
      />
    </SceneContainer>
  );
}

export const PasscodeOptions = (): NativeStackNavigationOptions => ({
  title: '',
  headerLeft: () => <GoBackCloseButton testID="CloseButton" />,
});
