import { refusalOf } from '@/api/envelope';
import { ErrorCode } from '@/api/servers';
import { failureText, tellFailure } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';

/** He stands before a black picture: there is one way, out. */
export const tellFailedJoin = (error: unknown, onReturn: () => void): void =>
  showAlert('', failureText(error), [{ text: t('common.Return'), onPress: onReturn }], { cancelable: false });

const warnings: Readonly<Record<number, string>> = {
  [ErrorCode.ContainDirtyWord]: 'chat.alert.warningWords',
  [ErrorCode.RequestMoneyMessage]: 'chat.alert.remittanceWords',
};

/** One message for each comment or gift that wasn't taken. */
export function tellRefusedPost(error: unknown, showPurchaseCoinAlert?: () => void): void {
  const code = refusalOf(error)?.errorCode;
  const warning = code === undefined ? undefined : warnings[code];
  if (code === ErrorCode.LackPoint && showPurchaseCoinAlert) showPurchaseCoinAlert();
  // Its title asks whether to send the words all the same, which lives don't allow.
  else if (warning) showAlert(undefined, t(`${warning}.Message`), [{ text: t('common.Close') }]);
  else tellFailure(error);
}
