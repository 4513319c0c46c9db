import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import question from '@assets/icons/meet-up-post/question.webp';

import { Gender } from '@/api/gender';
import { CountryCode } from '@/api/servers';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { NavigationHeaderIcon } from '@/components/NavigationHeaderIcon/NavigationHeaderIcon';
import { NextButton } from '@/components/NextButton/NextButton';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { Text } from '@/components/Text/Text';
import { useNews } from '@/components/useNews';
import { KarteView } from '@/features/karte/views';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import {
  fetchInstantDateMeRequested,
  fetchInstantDatePaymentInfoRequested,
  postInstantDateRequested,
} from '@/features/meetUp/instantDates/actions';
import {
  fetchInstantDateMeRequestingSelector,
  fetchInstantDatePaymentInfoRequestingSelector,
  instantDateMeSelector,
  instantDatePaymentInfoSelector,
  postInstantDateRequestingSelector,
  postInstantDateSucceededSelector,
} from '@/features/meetUp/instantDates/selectors';
import {
  fetchDateBudgetRequested,
  fetchDatePlanRequested,
  fetchInstantDateAreaRequested,
} from '@/features/meetUp/masters/actions';
import { t } from '@/localization/translate';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { theme, unit } from '@/theme/theme';
import { DateAreaList } from '@/widgets/DateAreaList/DateAreaList';
import { DateBudgetSelect } from '@/widgets/DateForm/DateBudgetSelect';
import { DatePlanTags } from '@/widgets/DateForm/DatePlanTags';
import { FormSelect } from '@/widgets/DateForm/FormSelect';
import { HideMatchedRow } from '@/widgets/DateForm/HideMatchedRow';
import { SelectNumberOfPeople } from '@/widgets/DateForm/SelectNumberOfPeople';
import { StyledDivider, StyledSubtitle, StyledTitle } from '@/widgets/DateForm/styles';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';

import { wayOfOffer } from './gate';
import { InstantPurchaseModal } from './InstantPurchaseModal';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white.hex },
  content: { padding: 10 * unit, paddingBottom: 24 * unit },
  field: { marginTop: 6 * unit },
  note: {
    marginTop: 5 * unit,
    color: colors.greyText.hex,
    fontSize: fontSizes.smaller.pixels,
    lineHeight: 9 * unit,
  },
  notesTitle: {
    marginTop: 14 * unit,
    color: colors.secondaryText.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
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
  const isPaymentInfoComing = useAppSelector(fetchInstantDatePaymentInfoRequestingSelector);
  return { me, paymentInfo, isLoading: isMeComing || isPaymentInfoComing, ask };
}

interface Choices {
  area?: { id: number; name: string };
  planId?: number;
  budgetId?: number;
  manCount: number;
  womanCount: number;
  hideMatched: boolean;
}

/** Where a man offers a date for right now. */
export function InstantDatePost() {
  const dispatch = useAppDispatch();
  const isIndonesian = useUserCountry() === CountryCode.ID;
  const isWoman = useAppSelector(myProfileGenderSelector) === Gender.Woman;
  const isSending = useAppSelector(postInstantDateRequestingSelector);
  const hasSent = useNews(useAppSelector(postInstantDateSucceededSelector));
  const { me, paymentInfo, isLoading, ask } = useStanding();
  const [choices, setChoices] = useState<Choices>({ manCount: 1, womanCount: 1, hideMatched: false });
  const change = (news: Partial<Choices>) => setChoices((last) => ({ ...last, ...news }));
  const [isChoosingArea, setChoosingArea] = useState(false);
  const [isTicketModalOpen, setTicketModalOpen] = useState(false);
  useKarteTracking(KarteView.instantDatePost);

  useEffect(() => {
    dispatch(fetchDatePlanRequested());
    dispatch(fetchDateBudgetRequested());
    dispatch(fetchInstantDateAreaRequested());
  }, [dispatch]);
  useEffect(() => {
    // Women get offers, and make none.
    if (hasSent || isWoman) goBackFrom(RouteName.InstantDatePost);
  }, [hasSent, isWoman]);

  const { area, planId, budgetId, ...others } = choices;
  const isComplete = area !== undefined && planId !== undefined && budgetId !== undefined;
  const send = () => {
    if (!isComplete || !me || !paymentInfo) return;
    const isPear = getState().foregroundValidation.isPear ?? false;
    const way = wayOfOffer({ me, paymentInfo, isIndonesian, isPear });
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
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <StyledTitle>{t('instantDatePost.Area')}</StyledTitle>
        <View style={styles.field}>
          <FormSelect
            name={t('instantDatePost.Area')}
            value={area?.name}
            onPress={() => setChoosingArea(true)}
          />
        </View>
        <StyledDivider />
        <StyledTitle>{t('instantDatePost.Overview')}</StyledTitle>
        <View style={styles.field}>
          <DatePlanTags planId={planId} onChange={(id) => change({ planId: id })} />
        </View>
        <SelectNumberOfPeople
          manCount={choices.manCount}
          womanCount={choices.womanCount}
          onChangeValue={({ gender, value }) =>
            change(gender === Gender.Man ? { manCount: value } : { womanCount: value })
          }
        />
        <StyledSubtitle>{t('instantDatePost.Budget')}</StyledSubtitle>
        <DateBudgetSelect budgetId={budgetId} onChange={(id) => change({ budgetId: id })} />
        <StyledDivider />
        <HideMatchedRow
          text={t('instantDatePost.HideMatch')}
          isOn={choices.hideMatched}
          onChange={(hideMatched) => change({ hideMatched })}
        />
        <StyledDivider />
        {me && paymentInfo ? (
          <NextButton onPress={send} disabled={!isComplete} loading={isSending}>
            {t('meetUpPost.SubmitButtonMainText')}
          </NextButton>
        ) : (
          <MissingOptions isLoading={isLoading} onRetry={ask} />
        )}
        {isIndonesian && <Text style={styles.note}>{t('instantDate.Need10Point')}</Text>}
        <Text style={styles.notesTitle}>{t('meetUpPost.NotesTitle')}</Text>
        <Text style={styles.note}>{t('meetUpPost.InstantDateNotes')}</Text>
      </ScrollView>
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
