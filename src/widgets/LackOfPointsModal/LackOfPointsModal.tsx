import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import close from '@assets/icons/boost/close.webp';
import face from '@assets/images/lack_of_point_modal/disappointed_face.webp';
import pointIcon from '@assets/icons/my_page/remain_point.webp';

import { Gender } from '@/api/gender';
import { CountryCode } from '@/api/servers';
import { balanced } from '@/components/balanced';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { OneAtATime } from '@/components/Overlay/OneAtATime';
import {
  fetchAutoChargeSettingRequest,
  setVisibleLackOfPointsModal,
  updateAutoChargeSettingRequest,
} from '@/features/billing/actions';
import { LackOfPoints as fewPoints } from '@/features/billing/lackOfPoints';
import { autoChargeSettingSelector, isVisibleLackOfPointsModal } from '@/features/billing/selectors';
import { KarteView } from '@/features/karte/views';
import { refreshMyProfile } from '@/features/mainUserProfile/actions';
import { myProfileGenderSelector, myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { BillingWebPageDictionary } from '@/routes/billingPages';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';
import { PointPassMode } from '@/widgets/PointPassMode/PointPassMode';

import {
  StyledBox,
  StyledClose,
  StyledCloseIcon,
  StyledDetail,
  StyledDetailText,
  StyledFace,
  StyledLabel,
  StyledPointIcon,
  StyledPurchase,
  StyledPurchaseText,
  StyledTitle,
} from './styles';

const text = (name: string) => t(`lackOfPointsModal.${name}`);

const packs = [
  { points: 30, webPage: WebPageDictionary.PurchasePoints30 },
  { points: 50, webPage: WebPageDictionary.PurchasePoints50 },
  { points: 100, webPage: WebPageDictionary.PurchasePoints100 },
];

/**
 * Offers points to a man who has hardly any left. It stands beside the main screens, so that a purchase page covers
 * it, and goes by itself once he has enough.
 */
function LackOfPointsModal() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isVisible = useAppSelector(isVisibleLackOfPointsModal);
  const setting = useAppSelector(autoChargeSettingSelector);
  const hasEnough = useAppSelector((state) => (myProfileSelector(state)?.point ?? 0) > fewPoints);
  useKarteTracking(KarteView.lackOfPointsModal, isVisible);

  // What he bought, or the card that he registered, on the page that lay over the main screens.
  useEffect(() => {
    if (!isFocused) return;
    dispatch(refreshMyProfile());
    dispatch(fetchAutoChargeSettingRequest());
  }, [dispatch, isFocused]);
  // Wherever it was switched on, without a card it can't work. One that can't be switched off is tried next time.
  const hasTried = useRef(false);
  useEffect(() => {
    if (!isFocused) hasTried.current = false;
    else if (setting?.enabled && !setting.creditCardRegistration && !hasTried.current) {
      hasTried.current = true;
      dispatch(updateAutoChargeSettingRequest(false, true));
    }
  }, [dispatch, isFocused, setting]);
  useEffect(() => {
    if (isVisible && hasEnough) dispatch(setVisibleLackOfPointsModal(false));
  }, [dispatch, hasEnough, isVisible]);

  return (
    <FadeModal place="stack" isVisible={isVisible} name={text('Title')}>
      <StyledBox>
        <StyledTitle {...balanced}>{text('Title')}</StyledTitle>
        <StyledFace source={face} />
        <PointPassMode tintColor={theme.colors.white.hex}>
          <StyledLabel>{text('PointPassMode')}</StyledLabel>
        </PointPassMode>
        {packs.map(({ points, webPage }) => (
          <StyledPurchase key={points} onPress={() => navigateTo(RouteName.WebPage, { webPage })}>
            <StyledPointIcon source={pointIcon} />
            <StyledPurchaseText>
              {points}
              {text('Point')}
            </StyledPurchaseText>
          </StyledPurchase>
        ))}
        <StyledDetail
          onPress={() =>
            navigateTo(RouteName.Billing, { billingWebPage: BillingWebPageDictionary.PurchasePointsLtModal })
          }
        >
          <StyledDetailText>{text('Detail')}</StyledDetailText>
        </StyledDetail>
      </StyledBox>
      <StyledClose
        accessibilityLabel={t('common.Close')}
        onPress={() => dispatch(setVisibleLackOfPointsModal(false))}
      >
        <StyledCloseIcon source={close} resizeMode="contain" />
      </StyledClose>
    </FadeModal>
  );
}

/** Only men outside Indonesia are offered points this way. */
export function LackOfPoints() {
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const isIndonesian = useUserCountry() === CountryCode.ID;
  if (!isMan || isIndonesian) return null;
  return (
    <OneAtATime>
      <LackOfPointsModal />
    </OneAtATime>
  );
}
