import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { NextButton } from '@/components/NextButton/NextButton';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { TextButton } from '@/components/TextButton/TextButton';
import { bankAccountSelector, requestsSelector } from '@/features/editBank/selectors';
import { createCashTransferRequested } from '@/features/liveCashExchange/actions';
import {
  doubtSelector,
  liveInfoTransferRequestSelector,
  requestingSelector,
  transferRequestTempAmountSelector,
} from '@/features/liveCashExchange/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { closeRoute, goBackFrom, navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useDisableHTTPErrorAlerts } from '@/widgets/hooks/useDisableHTTPErrorAlerts';

import { canRequest, depositOf } from './amount';
import { LostRequest } from './LostRequest';
import { StyledFoot, StyledScreen, StyledTitle } from './styles';
import { ValueRow } from './ValueRow';

const text = (key: string) => t(`liveCash.confirmRequestForCash.${key}`);

/** The last look before money is asked for. */
export function ExchangeConfirm() {
  const dispatch = useAppDispatch();
  const cash = useAppSelector(myProfileSelector)?.cash;
  const terms = useAppSelector(liveInfoTransferRequestSelector);
  const account = useAppSelector(bankAccountSelector);
  const isAccountChanging = useAppSelector(requestsSelector).update === 'underWay';
  const isRequesting = useAppSelector(requestingSelector);
  const doubt = useAppSelector(doubtSelector);
  // The store forgets it once it was asked for; it stays in sight until the member leaves.
  const [amount] = useState(useAppSelector(transferRequestTempAmountSelector));
  const isOpen = useAppSelector(transferRequestTempAmountSelector) !== undefined;
  const navigation = useNavigation();
  useDisableHTTPErrorAlerts();

  const leave = () => {
    // The member may have gone on while the request was under way, be it to ask for the next one.
    if (!navigation.isFocused()) return;
    // Whichever screen opened the exchange, nobody comes back to a request that is done.
    closeRoute(RouteName.LiveCashExchangeNavigator);
    navigateTo(RouteName.PreLiveExplanation);
  };

  const isKnown = doubt === undefined || doubt === 'checked';
  // Nobody asks for money without seeing where it goes.
  const canSubmit = account && isOpen && isKnown && !isRequesting && canRequest(amount, cash, terms);
  return (
    <>
      <StyledScreen>
        <StyledTitle>{text('BreakDown')}</StyledTitle>
        <View>
          <ValueRow label={t('liveCash.requestForCash.label.CashRequest')} value={String(amount ?? '')} />
          <ValueRow
            label={t('liveCash.requestForCash.label.Fee')}
            value={`¥${terms?.transactionFee ?? ''}`}
          />
          <ValueRow
            label={t('liveCash.requestForCash.label.DepositValue')}
            value={`¥${depositOf(amount, terms) ?? ''}`}
            isGreat
          />
        </View>
        <StyledTitle>{t('liveCash.DepositTo')}</StyledTitle>
        {account && (
          <View>
            <ValueRow
              label={t('editBank.label.Bank')}
              value={t('liveCash.bank.Bank', { name: account.bankName })}
            />
            <ValueRow
              label={t('editBank.label.Branch')}
              value={`${t('liveCash.bank.Branch', { name: account.branchName })} : ${account.branchCode}`}
            />
            <ValueRow label={t('editBank.label.Account')} value={account.accountName} />
            <ValueRow label={t('editBank.label.Number')} value={account.accountNumber} />
            <ValueRow label={t('editBank.label.LastName')} value={account.lastName} />
            <ValueRow label={t('editBank.label.FirstName')} value={account.firstName} />
          </View>
        )}
        <StyledFoot>
          {doubt && <LostRequest doubt={doubt} />}
          <NextButton
            disabled={!canSubmit}
            loading={isAccountChanging}
            onPress={() => {
              if (canSubmit) dispatch(createCashTransferRequested(amount, leave));
            }}
          >
            {text(doubt ? 'SubmitAgain' : 'Submit')}
          </NextButton>
          <TextButton
            text={t('common.Cancel')}
            textColor={theme.colors.greyText.hex}
            onPress={() => goBackFrom(RouteName.LiveCashExchangeConfirm)}
          />
          <FootSpace />
        </StyledFoot>
      </StyledScreen>
      <DarkIndicator loading={isRequesting} />
    </>
  );
}

export const ExchangeConfirmOptions = settingsFormOptions('liveCash.confirmRequestForCash.ScreenHeaderName');
