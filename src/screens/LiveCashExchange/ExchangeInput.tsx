import { useEffect, useState } from 'react';

import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { NextButton } from '@/components/NextButton/NextButton';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { resetCashExchangeAmount, setCashExchangeAmount } from '@/features/liveCashExchange/actions';
import { liveInfoTransferRequestSelector, requestingSelector } from '@/features/liveCashExchange/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { amountIn, canRequest, depositOf } from './amount';
import { StyledFoot, StyledNote, StyledScreen } from './styles';
import { Terms } from './Terms';
import { TestId } from './testId';
import { InputRow, ValueRow } from './ValueRow';

const accessoryId = 'inputAccessoryView';
const text = (key: string) => t(`liveCash.requestForCash.${key}`);

/** How much of her earnings the member wants. */
export function ExchangeInput() {
  const dispatch = useAppDispatch();
  const cash = useAppSelector(myProfileSelector)?.cash;
  const terms = useAppSelector(liveInfoTransferRequestSelector);
  // The word that the one before was accepted would count for this one.
  const isRequesting = useAppSelector(requestingSelector);
  const [typed, setTyped] = useState('');
  useEffect(() => void dispatch(resetCashExchangeAmount()), [dispatch, typed]);

  const amount = amountIn(typed);
  const deposit = typed === '' ? undefined : depositOf(amount, terms);
  const confirm = () => {
    if (!canRequest(amount, cash, terms)) return;
    dispatch(setCashExchangeAmount(Math.trunc(amount)));
    navigateTo(RouteName.LiveCashExchangeConfirm);
  };

  return (
    <StyledScreen>
      <ValueRow label={text('label.CurrentCashBalance')} value={String(cash ?? '')} />
      <Terms>
        {({ amountLowerLimit, transactionFee }) => (
          <>
            <InputRow
              label={text('label.CashRequest')}
              testID={TestId.AmountInput}
              value={typed}
              onChangeText={setTyped}
              placeholder={String(amountLowerLimit)}
              keyboardType="number-pad"
              inputAccessoryViewID={accessoryId}
            />
            <StyledNote>
              {t('liveCash.ExchangeLimitMinCash', { limitMinCash: amountLowerLimit.toLocaleString() })}
            </StyledNote>
            <ValueRow label={text('label.Fee')} value={transactionFee === 0 ? '' : `¥${transactionFee}`} />
          </>
        )}
      </Terms>
      <ValueRow
        label={text('label.DepositValue')}
        value={
          deposit === undefined || deposit < 0 ? text('placeholder.DepositValue') : `¥${String(deposit)}`
        }
        isGreat
      />
      <StyledFoot>
        <NextButton disabled={!canRequest(amount, cash, terms)} loading={isRequesting} onPress={confirm}>
          {text('label.Confirm')}
        </NextButton>
        <FootSpace />
      </StyledFoot>
      <KeyboardDoneBar nativeID={accessoryId} />
    </StyledScreen>
  );
}

export const ExchangeInputOptions = settingsFormOptions('liveCash.requestForCash.ScreenHeaderName');
