import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import arrow from '@assets/icons/arrow_right_purple.webp';
import heart from '@assets/icons/bottom_tab/heart_gradation.webp';
import like from '@assets/icons/my_page/remain_like.webp';
import point from '@assets/icons/my_page/remain_point.webp';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { PaidProductLabel } from '@/components/PaidProductLabel/PaidProductLabel';
import { exchangeWithPointsRequested } from '@/features/exchangeOfLikes/actions';
import { requestingSelector } from '@/features/exchangeOfLikes/selectors';
import { KarteView } from '@/features/karte/views';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary, type WebPage } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import {
  StyledAmount,
  StyledArrow,
  StyledBalances,
  StyledContent,
  StyledExchange,
  StyledExchangeText,
  StyledFooter,
  StyledHeart,
  StyledHistory,
  StyledLink,
  StyledLinks,
  StyledMessage,
  StyledRow,
  StyledScreen,
  StyledTitle,
} from './styles';
import { TestId } from './testId';

/** So many likes for as many points. */
const ExchangeNumList = [5, 10, 20, 30, 50, 100] as const;

const opener = (webPage: WebPage) => () => navigateTo(RouteName.WebPage, { webPage });

/** Turns points into likes, one for one. */
export function ExchangeOfLikes() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(myProfileSelector);
  const isExchanging = useAppSelector(requestingSelector);
  useKarteTracking(KarteView.likePointChange);
  // Points may have been spent since the balance was last seen.
  useEffect(() => void dispatch(fetchMyProfileRequested()), [dispatch]);

  const exchange = (amount: number) => {
    const tell = () => {
      const after = myProfileSelector(getState())?.remainRelationCount ?? amount;
      showAlert(
        t('exchangeOfLikes.successAlert.Title'),
        t('exchangeOfLikes.successAlert.Body', { before: after - amount, after }),
      );
    };
    dispatch(exchangeWithPointsRequested(amount, tell));
  };
  const confirm = (amount: number) => {
    // After a cut, he reads behind the question what is left.
    dispatch(fetchMyProfileRequested(true));
    showAlert(
      t('common.Comfirm'),
      t('exchangeOfLikes.AlertText', { num: amount }),
      [
        { text: t('common.Cancel'), style: 'cancel' },
        { text: t('common.OK'), onPress: () => exchange(amount) },
      ],
      { cancelable: false },
    );
  };

  return (
    <StyledScreen>
      <ScrollView testID={TestId.ScrollView}>
        <StyledContent testID={TestId.Wrapper}>
          <StyledTitle accessibilityRole="header">{t('exchangeOfLikes.BodyTitle')}</StyledTitle>
          <StyledMessage>{t('exchangeOfLikes.BodyMessage')}</StyledMessage>
          <StyledBalances>
            <PaidProductLabel
              titleIconImage={point}
              titleText={t('exchangeOfLikes.Points')}
              value={profile?.point ?? ''}
            />
            <PaidProductLabel
              titleIconImage={like}
              titleText={t('exchangeOfLikes.Likes')}
              value={profile?.remainRelationCount ?? ''}
            />
          </StyledBalances>
          <StyledHistory>
            <StyledLink
              showUnderline={false}
              testID={TestId.PointHistoryLink}
              onPress={opener(WebPageDictionary.PointHistory)}
            >
              {t('exchangeOfLikes.PointsLog')}
            </StyledLink>
            <StyledArrow source={arrow} resizeMode="contain" />
          </StyledHistory>
          {ExchangeNumList.map((amount) => (
            <StyledRow key={amount}>
              <StyledHeart source={heart} resizeMode="contain" />
              <StyledAmount>{t('exchangeOfLikes.LikeCount', { likeCount: amount })}</StyledAmount>
              <StyledExchange testID={TestId.ExchangeButton} onPress={() => confirm(amount)}>
                <StyledExchangeText>
                  {t('exchangeOfLikes.Exchangewith', { pointNum: amount })}
                </StyledExchangeText>
              </StyledExchange>
            </StyledRow>
          ))}
          <StyledFooter>{t('exchangeOfLikes.Footer')}</StyledFooter>
          <StyledLinks>
            <StyledLink
              showUnderline={false}
              testID={TestId.RuleLink}
              onPress={opener(WebPageDictionary.Rule)}
            >
              {t('exchangeOfLikes.TermOfUse')}
            </StyledLink>
            <StyledLink
              showUnderline={false}
              testID={TestId.PrivacyPolicyLink}
              onPress={opener(WebPageDictionary.PrivacyPolicy)}
            >
              {t('exchangeOfLikes.PrivacyPolicy')}
            </StyledLink>
          </StyledLinks>
        </StyledContent>
      </ScrollView>
      <DarkIndicator loading={isExchanging} />
    </StyledScreen>
  );
}

export const ExchangeOfLikesOptions = (): NativeStackNavigationOptions => ({
  title: t('exchangeOfLikes.ScreenHeaderName'),
  headerBackButtonDisplayMode: 'minimal',
});
