/*
 * Builds the agreement dialog from two demands, the privacy policy and the terms of service, of
 * which one or both may be set. Demands, dates and request states come from the store, while the
 * ticks are local. The ticks and the demands still open decide whether the button works, and
 * pressing it requests only what is still open. Following a link hides the dialog through the
 * store, and focus returning to the screen shows it again.
 */
import { useFocusEffect } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useCallback, useState } from 'react';

import check from '@assets/icons/profile-detail/check.webp';

import { FadeModal } from '@/components/FadeModal/FadeModal';
import { LinkText } from '@/components/LinkText/LinkText';
import { Text } from '@/components/Text/Text';
import { wait } from '@/components/wait';
import {
  agreePrivacyPolicyRequested,
  agreeTermsOfServiceRequested,
  changeAgreementsModalVisible,
} from '@/features/agreements/actions';
import {
  agreementsVisibleSelector,
  privacyPolicyRequestingSelector,
  privacyPolicySucceededSelector,
  termsOfServiceRequestingSelector,
  termsOfServiceSucceededSelector,
} from '@/features/agreements/selectors';
import {
  forcePrivacyPolicyDateSelector,
  forceTermsOfServiceDateSelector,
  isForcePrivacyPolicySelector,
  isForceTermsOfServiceSelector,
} from '@/features/foregroundValidation/selectors';
import { currentLocale } from '@/localization/currentLocale';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { unasked } from '@/routes/unasked';
import { WebPageDictionary, type WebPage } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  StyledBody,
  StyledButton,
  StyledCard,
  StyledCheckBox,
  StyledCheckMark,
  StyledMargin,
  StyledRow,
  StyledTitle,
} from './styles';

const texts = 'startUpModal.agreements';

/**
 * For 2026-03-05 this gives 2026年3月5日 in Japanese, without leading zeros, and 2026/03/05 in any
 * other locale.
 */
const dateText = (date: string) =>
  dayjs(date).format(currentLocale() === 'ja' ? 'YYYY年M月D日' : 'YYYY/MM/DD');

interface RowProps {
  isChecked: boolean;
  onToggle: () => void;
  linkKey: string;
  page: WebPage;
}

/**
 * One line with a box and a link. The tick belongs to the parent, and the row only reports a
 * press, so the parent can weigh both rows together.
 */
function AgreementRow({ isChecked, onToggle, linkKey, page }: RowProps) {
  const dispatch = useAppDispatch();
  const link = t(linkKey);
  // The modal lies over every screen, so it goes away before the page can be read.
  const open = async () => {
    // The order matters: hide, wait half a second for the modal to go, then navigate. Navigating
    // at once would open the page while the modal is still leaving.
    dispatch(changeAgreementsModalVisible(false));
    await wait(500);
    // Only the way back from it brings the question up again.
    unasked(() => navigateTo(RouteName.WebPage, { webPage: page }));
  };
  // The box has no text of its own, so its label joins the link's name with the agreement wording
  // for screen readers.
  return (
    <StyledRow>
      <StyledCheckBox
        $checked={isChecked}
        accessibilityRole="checkbox"
        accessibilityLabel={`${link}${t(`${texts}.Agreement`)}`}
        aria-checked={isChecked}
        hitSlop={11}
        onPress={onToggle}
      >
        {isChecked && <StyledCheckMark source={check} />}
      </StyledCheckBox>
      <LinkText onPress={() => void open()}>{link}</LinkText>
      <Text>{t(`${texts}.Agreement`)}</Text>
    </StyledRow>
  );
}

/** Asks for agreement to texts that have changed; the client can't be used without it. */
export function Agreements() {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(agreementsVisibleSelector);
  // It went away for the page that it leads to, and is back with the member.
  useFocusEffect(useCallback(() => void dispatch(changeAgreementsModalVisible(true)), [dispatch]));
  // The selectors are hooks called inside object literals. They must stay unconditional and in
  // this order, even for a text that isn't demanded.
  const privacyPolicy = {
    isDemanded: useAppSelector(isForcePrivacyPolicySelector),
    date: dateText(useAppSelector(forcePrivacyPolicyDateSelector)),
    isRequesting: useAppSelector(privacyPolicyRequestingSelector),
    hasSucceeded: useAppSelector(privacyPolicySucceededSelector),
  };
  const terms = {
    isDemanded: useAppSelector(isForceTermsOfServiceSelector),
    date: dateText(useAppSelector(forceTermsOfServiceDateSelector)),
    isRequesting: useAppSelector(termsOfServiceRequestingSelector),
    hasSucceeded: useAppSelector(termsOfServiceSucceededSelector),
  };
  // The ticks live here and not inside FadeModal, so hiding the modal to read a page doesn't clear
  // them.
  const [agreesToPolicy, setAgreesToPolicy] = useState(false);
  const [agreesToTerms, setAgreesToTerms] = useState(false);

  // One request under way is enough to show the button as loading. isReady doesn't look at this,
  // so the loading state is what stops a second press.
  const isRequesting = privacyPolicy.isRequesting || terms.isRequesting;
  // A demand stays set after its request has succeeded, so success has to be checked as well to
  // tell what is left to send.
  const isOpen = (demand: typeof terms) => demand.isDemanded && !demand.hasSucceeded;
  // Something must still be open, and each demanded text must be ticked. With both demanded and
  // only the policy ticked, the last line is false and the button stays disabled. Once both have
  // succeeded, the first line is false.
  const isReady =
    (isOpen(privacyPolicy) || isOpen(terms)) &&
    (!privacyPolicy.isDemanded || agreesToPolicy) &&
    (!terms.isDemanded || agreesToTerms);

  // If the policy went through and the terms failed, another press sends the terms alone.
  const agree = () => {
    if (isOpen(privacyPolicy)) dispatch(agreePrivacyPolicyRequested());
    if (isOpen(terms)) dispatch(agreeTermsOfServiceRequested());
  };

  // With both demanded, the title key becomes
  // startUpModal.agreements.privacyPolicyAndTermsOfService.Title. With one, the middle part is
  // privacyPolicy or termsOfService.
  const both = privacyPolicy.isDemanded && terms.isDemanded;
  const demand = both
    ? `${texts}.privacyPolicyAndTermsOfService`
    : `${texts}.${privacyPolicy.isDemanded ? 'privacyPolicy' : 'termsOfService'}`;
  // The placeholders differ with the text: the joint body takes date1 for the policy and date2 for
  // the terms, a single one takes date.
  const dates = both
    ? { date1: privacyPolicy.date, date2: terms.date }
    : { date: privacyPolicy.isDemanded ? privacyPolicy.date : terms.date };

  return (
    <FadeModal name={t(`${demand}.Title`)} isVisible={isVisible}>
      <StyledMargin>
        <StyledCard>
          <StyledTitle>{t(`${demand}.Title`)}</StyledTitle>
          <StyledBody>{t(`${demand}.Body`, dates)}</StyledBody>
          {privacyPolicy.isDemanded && (
            <AgreementRow
              isChecked={agreesToPolicy}
              onToggle={() => setAgreesToPolicy(!agreesToPolicy)}
              linkKey={`${texts}.PrivacyPolicy`}
              page={WebPageDictionary.PrivacyPolicy}
            />
          )}
          {terms.isDemanded && (
            <AgreementRow
              isChecked={agreesToTerms}
              onToggle={() => setAgreesToTerms(!agreesToTerms)}
              linkKey={`${texts}.TermsOfService`}
              page={WebPageDictionary.Rule}
            />
          )}
          <StyledButton disabled={!isReady} loading={isRequesting} onPress={agree}>
            {t(`${texts}.Button`)}
          </StyledButton>
        </StyledCard>
      </StyledMargin>
    </FadeModal>
  );
}
