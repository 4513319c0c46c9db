import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import question from '@assets/icons/meet-up-post/question.webp';

import { Gender } from '@/api/gender';
import { CountryCode } from '@/api/servers';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { NavigationHeaderIcon } from '@/components/NavigationHeaderIcon/NavigationHeaderIcon';
import { NextButton } from '@/components/NextButton/NextButton';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { useNews } from '@/components/useNews';
import { draftOf, useKeepDraft } from '@/features/drafts/useKeepDraft';
import { KarteView } from '@/features/karte/views';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import {
  fetchInstantDateMeRequested,
  fetchInstantDatePaymentInfoRequested,
  postInstantDateRequested,
} from '@/features/meetUp/instantDates/actions';
import {
  fetchInstantDateMeFailedSelector,
  fetchInstantDateMeRequestingSelector,
  fetchInstantDatePaymentInfoRequestingSelector,
  instantDateMeSelector,
  instantDatePaymentInfoSelector,
  postInstantDateRequestingSelector,
  postInstantDateSucceededSelector,
} from '@/features/meetUp/instantDates/selectors';
import { hasEnded } from '@/features/meetUp/instantDates/timeLeft';
import { t } from '@/localization/translate';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';
import { DateAreaList } from '@/widgets/DateAreaList/DateAreaList';
import { DateTerms, type Terms } from '@/widgets/DateForm/DateTerms';
import { FormSelect } from '@/widgets/DateForm/FormSelect';
import { HideMatchedRow } from '@/widgets/DateForm/HideMatchedRow';
import {
  StyledDivider,
  StyledForm,
  StyledNote,
  StyledNotesTitle,
  StyledTitle,
} from '@/widgets/DateForm/styles';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';

import { wayOfOffer } from './gate';
import { InstantPurchaseModal } from './InstantPurchaseModal';

const styles = StyleSheet.create({
  screen: { flex: 1 },
  field: { marginTop: 8 * unit },
  price: { marginTop: 0, marginBottom: 5 * unit },
});

/** Fetches how he stands each time that he comes back: he may have bought a ticket meanwhile. */
function useStanding() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const ask = useCallback(() => {
    dispatch(fetchInstantDateMeRequested());
    dispatch(fetchInstantDatePaymentInfoRequested());
  }, [dispatch]);
  useEffect(() => {
    if (isFocused) ask();
  }, [ask, isFocused]);
  const me = useAppSelector(instantDateMeSelector);
  const paymentInfo = useAppSelector(instantDatePaymentInfoSelector);
  const isMeComing = useAppSelector(fetchInstantDateMeRequestingSelector);
  const hasMeFailed = useAppSelector(fetchInstantDateMeFailedSelector);
  const isPaymentInfoComing = useAppSelector(fetchInstantDatePaymentInfoRequestingSelector);
  return {
    me,
    paymentInfo,
    isLoading: isMeComing || isPaymentInfoComing,
    isUpToDate: !isMeComing && !hasMeFailed,
    ask,
  };
}

interface Choices extends Terms {
  area?: { id: number; name: string };
  hideMatched: boolean;
}

/** Where a man offers a date for right now. */
export function InstantDatePost() {
  const dispatch = useAppDispatch();
  const isIndonesian = useUserCountry() === CountryCode.ID;
  const isWoman = useAppSelector(myProfileGenderSelector) === Gender.Woman;
  const isSending = useAppSelector(postInstantDateRequestingSelector);
  const hasSent = useNews(useAppSelector(postInstantDateSucceededSelector));
  const { me, paymentInfo, isLoading, isUpToDate, ask } = useStanding();
  const isPear = useAppSelector((state) => state.foregroundValidation.isPear ?? false);
  const way = me && paymentInfo && wayOfOffer({ me, paymentInfo, isIndonesian, isPear });
  const [choices, setChoices] = useState(
    () => draftOf<Choices>('instantDate') ?? { manCount: 1, womanCount: 1, hideMatched: false },
  );
  useKeepDraft<Choices>(
    'instantDate',
    () => (hasSent ? undefined : choices),
    postInstantDateRequestingSelector,
  );
  const change = (news: Partial<Choices>) => setChoices((last) => ({ ...last, ...news }));
  const [isChoosingArea, setChoosingArea] = useState(false);
  const [isTicketModalOpen, setTicketModalOpen] = useState(false);
  useKarteTracking(KarteView.instantDatePost);

  const hasOffer = useAppSelector((state) => {
    const offer = instantDateMeSelector(state)?.instantDate;
    return offer ? !hasEnded(offer, Date.now()) : false;
  });
  useEffect(() => {
    // Women get offers, and make none; a man has one at a time, and buys nothing for a second one.
    if (hasSent || isWoman || hasOffer) goBackFrom(RouteName.InstantDatePost);
  }, [hasSent, isWoman, hasOffer]);

  const { area, planId, budgetId, ...others } = choices;
  const isComplete = area !== undefined && planId !== undefined && budgetId !== undefined;
  const send = () => {
    if (!isComplete) return;
    if (way === 'ticket') setTicketModalOpen(true);
    else if (way === 'plan') navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.InstantDatePlan });
    else {
      dispatch(
        postInstantDateRequested({
          ...others,
          dateAreaId: area.id,
          datePlanId: planId,
          dateBudgetId: budgetId,
          isIndonesia: isIndonesian,
        }),
      );
    }
  };

  return (
    <View style={styles.screen}>
      <StyledForm>
        <StyledTitle>{t('instantDatePost.Area')}</StyledTitle>
        <View style={styles.field}>
          <FormSelect
            name={t('instantDatePost.Area')}
            value={area?.name}
            onPress={() => setChoosingArea(true)}
          />
        </View>
        <StyledDivider />
        <DateTerms terms={choices} onChange={change} />
        <StyledDivider />
        <HideMatchedRow
          text={t('instantDatePost.HideMatch')}
          isOn={choices.hideMatched}
          onChange={(hideMatched) => change({ hideMatched })}
        />
        <StyledDivider />
        {/* Above the button, which may be all that is in sight of what follows. */}
        {isIndonesian && <StyledNote style={styles.price}>{t('instantDate.Need10Point')}</StyledNote>}
        {/* What he has just bought isn't sold again while nobody knows of it yet. */}
        {way === 'post' || (way && isUpToDate) ? (
          <NextButton onPress={send} disabled={!isComplete} loading={isSending}>
            {t('meetUpPost.SubmitButtonMainText')}
          </NextButton>
        ) : (
          <MissingOptions isLoading={isLoading} onRetry={ask} />
        )}
        <StyledNotesTitle>{t('meetUpPost.NotesTitle')}</StyledNotesTitle>
        <StyledNote>{t('meetUpPost.InstantDateNotes')}</StyledNote>
      </StyledForm>
      <DateAreaList
        dataType={SelectableListDataType.InstantDatePost}
        isModalVisible={isChoosingArea}
        menuTitle={t('instantDate.SelectArea')}
        onCancelModalHandler={() => setChoosingArea(false)}
        onValueChange={(chosen) => {
          change({ area: chosen });
          setChoosingArea(false);
        }}
      />
      <DarkIndicator loading={isSending} />
      <InstantPurchaseModal isVisible={isTicketModalOpen} onClose={() => setTicketModalOpen(false)} />
    </View>
  );
}

export const InstantDatePostOptions = () => ({
  title: t('instantDatePost.ScreenHeaderName'),
  headerRight: () => (
    <NavigationHeaderIcon
      iconSource={question}
      accessibilityLabel={WebPageDictionary.InstantDateForMale.title}
      onPress={() => navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.InstantDateForMale })}
    />
  ),
});
