import { ErrorCode } from '@/api/servers';
import { failureText } from '@/features/errorInterceptor/tellFailure';
import { isClosedSelector } from '@/features/numberScreen/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { AlertOptions } from '@/platform/alert/contract';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { goBackFrom } from '@/routes/navigateTo';
import { currentRouteName } from '@/routes/navigationRef';
import { RouteName } from '@/routes/routeName';
import { currentLogin, dispatch, getState } from '@/store/instance';

import {
  fetchChatMessagesRequested,
  postChatMessageRequested,
  takeBackChatText,
  type PageRequest,
  type postChatMessageFailed,
} from './actions';
import { isShownSelector, openRoomIdSelector } from './selectors';

interface Button {
  text: string;
  press?: () => unknown;
  isCancel?: boolean;
}

/** Ends once the member has answered: there is no other way out of it. Whoever signs in meanwhile answers for nobody else. */
const ask = (
  title: string,
  message: string | undefined,
  buttons: readonly Button[],
  options?: AlertOptions,
) =>
  new Promise<void>((resolve) => {
    const login = currentLogin();
    const answers = buttons.map(({ text, press, isCancel }) => ({
      text,
      style: isCancel ? ('cancel' as const) : undefined,
      onPress: () => {
        if (currentLogin() === login) press?.();
        resolve();
      },
    }));
    showAlert(title, message, answers, { cancelable: false, ...options });
  });

const label = (name: 'Retry' | 'Close' | 'Cancel' | 'Send') => t(`chat.alert.buttonLabel.${name}`);

const coinWords = ['coin', 'コイン', 'moeda', 'koin'];

/** The service has one code for every kind of lack; only its words tell of coins. */
export const isLackCoinError = (errorCode?: number, message = ''): boolean =>
  errorCode === ErrorCode.LackPoint && coinWords.some((word) => message.toLowerCase().includes(word));

export const showPurchaseCoinAlert = (): Promise<void> =>
  ask(t('chat.alert.lackCoin.Title'), t('chat.alert.lackCoin.Message'), [
    { text: t('common.Close'), isCancel: true },
    {
      text: t('chat.alert.lackCoin.SeeMore'),
      press: () => openBilling(BillingWebPageDictionary.PurchaseCoin, AccessFrom.MessageSend),
    },
  ]);

/** Words stay in the input, but a photo has to be picked again. */
export const tellDroppedPhoto = (): void =>
  showAlert(t('chat.alert.notSent.Title'), t('chat.alert.notSent.DroppedPhoto'));

/**
 * The room's messages didn't come: the member fetches them again or leaves the room. Neither counts where a link or the
 * passcode lock has led away meanwhile: the service would take for read what is fetched, and it is fetched on coming back.
 */
export const confirmRetrieveMessages = (request: PageRequest): Promise<void> => {
  // An open room may lie below another screen.
  const isThere = () =>
    openRoomIdSelector(getState()) === request.roomId && currentRouteName() === RouteName.Chat;
  return ask(
    t('chat.alert.networkError.Title'),
    undefined,
    [
      { text: label('Retry'), press: () => isThere() && dispatch(fetchChatMessagesRequested(request)) },
      { text: label('Close'), press: () => isThere() && goBackFrom(RouteName.Chat), isCancel: true },
    ],
    { holdsAnywhere: true },
  );
};

const warnings: Readonly<Record<number, string>> = {
  [ErrorCode.ContainDirtyWord]: 'chat.alert.warningWords',
  [ErrorCode.RequestMoneyMessage]: 'chat.alert.remittanceWords',
};

/**
 * One alert for each trouble. What can't be typed anew can be sent again from here. Answers whether somebody has said so over the
 * passcode lock: nobody else pays with the member's phone, who is to be asked again.
 */
export async function tellRefusedPost({
  request,
  postChatMessageFailed: refusal,
  error,
}: ReturnType<typeof postChatMessageFailed>['payload']): Promise<boolean> {
  const { roomId, message } = request;
  let isTooEarly = false;
  const warning = refusal && warnings[refusal.errorCode];
  if (isLackCoinError(refusal?.errorCode, refusal?.message)) await showPurchaseCoinAlert();
  else if (warning) {
    await ask(t(`${warning}.Title`), t(`${warning}.Message`), [
      {
        text: label('Cancel'),
        press: () => message !== undefined && dispatch(takeBackChatText(roomId, message)),
        isCancel: true,
      },
      {
        text: label('Send'),
        press: () => dispatch(postChatMessageRequested({ ...request, forceSend: true })),
      },
    ]);
  } else if (message === undefined) {
    const sendAgain = () => {
      isTooEarly = isClosedSelector(getState());
      if (!isTooEarly && !isShownSelector(request)(getState())) dispatch(postChatMessageRequested(request));
    };
    const buttons = [
      { text: label('Cancel'), isCancel: true },
      { text: label('Retry'), press: sendAgain },
    ];
    await ask(t('chat.alert.notSent.Title'), failureText(error), buttons, { holdsAnywhere: true });
  } else {
    await ask(t('chat.alert.notSent.Title'), failureText(error), [{ text: t('common.OK') }]);
  }
  return isTooEarly;
}
