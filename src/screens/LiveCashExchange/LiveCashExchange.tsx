import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { CardModal } from '@/components/CardModal/CardModal';
import { GeneralPurposeModal } from '@/components/GeneralPurposeModal/GeneralPurposeModal';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { NextButton } from '@/components/NextButton/NextButton';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { TextButton } from '@/components/TextButton/TextButton';
import { fetchBankAccountRequested, selectBankSetting } from '@/features/editBank/actions';
import { bankAccountSelector } from '@/features/editBank/selectors';
import {
  fetchCashTransferRequested,
  fetchLiveInfoRequested,
  leaveCashExchange,
} from '@/features/liveCashExchange/actions';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary, type WebPage } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { Balance } from './Balance';
import { BankBox } from './BankBox';
import {
  StyledLine,
  StyledLink,
  StyledLinks,
  StyledNote,
  StyledRule,
  StyledSchedule,
  StyledScreen,
  StyledTitle,
} from './styles';
import { Terms } from './Terms';

/** For the note on what may go wrong; what a request costs is among the service's terms. */
const CashExchangeLimitDate = 180;
const CashExchangeReassemblyFee = 1100;

const opener = (webPage: WebPage) => () => navigateTo(RouteName.WebPage, { webPage });

/** A woman's earnings, and the way to her bank account. */
export function LiveCashExchange() {
  const dispatch = useAppDispatch();
  const isProved = Boolean(useAppSelector(myProfileSelector)?.selfConfirmedAt);
  const hasAccount = Boolean(useAppSelector(bankAccountSelector));
  const [modal, setModal] = useState<'schedule' | 'identity'>();
  const close = () => setModal(undefined);

  useEffect(() => {
    dispatch(fetchLiveInfoRequested());
    dispatch(fetchBankAccountRequested());
    // With her balance, they end a doubt that she has left with: My Page brings only that.
    dispatch(fetchCashTransferRequested());
    // An account that she was about to enter stays until she has left.
    dispatch(selectBankSetting());
    return () => void dispatch(leaveCashExchange());
  }, [dispatch]);
  useFocusEffect(
    useCallback(() => {
      // Her identity may have been accepted meanwhile.
      dispatch(fetchMyProfileRequested());
    }, [dispatch]),
  );

  return (
    <>
      <StyledScreen>
        <Balance>
          <Terms>
            {({ amountLowerLimit }) => (
              <StyledNote>
                {t('liveCash.ExchangeLimitMinCash', { limitMinCash: amountLowerLimit })}
              </StyledNote>
            )}
          </Terms>
        </Balance>
        <StyledTitle>{t('liveCash.DepositTo')}</StyledTitle>
        <BankBox />
        <NextButton
          disabled={!hasAccount}
          onPress={() => (isProved ? navigateTo(RouteName.LiveCashExchangeInput) : setModal('identity'))}
        >
          {t('liveCash.Submit')}
        </NextButton>
        <TextButton text={t('liveCash.CheckDepositSchedule')} onPress={() => setModal('schedule')} />
        <StyledRule />
        <StyledTitle>{t('liveCash.Caution')}</StyledTitle>
        <StyledNote>
          {t('liveCash.Note', { limitDate: CashExchangeLimitDate, fee: CashExchangeReassemblyFee })}
        </StyledNote>
        <StyledLinks>
          <StyledLink onPress={opener(WebPageDictionary.PrivacyPolicy)}>
            {t('liveCash.PrivacyPolicy')}
          </StyledLink>
          <StyledLink onPress={opener(WebPageDictionary.Rule)}>{t('liveCash.TermsOfUse')}</StyledLink>
        </StyledLinks>
        <FootSpace />
      </StyledScreen>
      <CardModal
        name={t('liveCash.DepositSchedule')}
        isVisible={modal === 'schedule'}
        backdropOpacity={0.5}
        onDismiss={close}
        onPressCloseButton={close}
      >
        <StyledSchedule>
          <StyledTitle>{t('liveCash.DepositSchedule')}</StyledTitle>
          <Terms>{({ transferSchedule }) => <StyledLine>{transferSchedule}</StyledLine>}</Terms>
        </StyledSchedule>
      </CardModal>
      <GeneralPurposeModal
        visible={modal === 'identity'}
        title={t('liveCash.selfCertificationModal.Title')}
        description={t('liveCash.selfCertificationModal.Description')}
        submitLabel={t('liveCash.selfCertificationModal.SubmitLabel')}
        onClose={close}
        onSubmit={() => {
          close();
          navigateTo(RouteName.SelfCertificationFemaleNavigator);
        }}
      />
    </>
  );
}

export const LiveCashExchangeOptions = settingsFormOptions('liveCash.ScreenHeaderName');
