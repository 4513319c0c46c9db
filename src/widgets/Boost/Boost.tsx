/*
 * Draws the boost dialog from the store and asks the service for status and prices whenever it
 * comes into view. The answers come back through selectors, and `content` picks one body from
 * them: a running boost, the offer, a spinner or a retry button. Buying happens in `BoostKinds`,
 * which reads the prices itself. A press on the see-more link closes the dialog first and
 * navigates once `FadeModal` reports it hidden, with a ref carrying that wish across the closing.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import header from '@assets/icons/boost/boost.webp';
import close from '@assets/icons/boost/close.webp';
import rocket from '@assets/icons/boost/rocket.webp';

import { balanced } from '@/components/balanced';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Spinner } from '@/components/Spinner/Spinner';
import {
  boostInfoRequest,
  changeBoostModalVisible,
  checkBoostStatusRequested,
} from '@/features/boost/actions';
import {
  boostInfoSelector,
  boostingSelector,
  impressionBoostStatusSelector,
  requestingInfoSelector,
  showSelector,
} from '@/features/boost/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

import { BoostKinds } from './BoostKinds';
import {
  StyledBoosting,
  StyledBoostingLink,
  StyledBoostingText,
  StyledBoostingTitle,
  StyledCard,
  StyledClose,
  StyledCloseIcon,
  StyledDescription,
  StyledHeader,
  StyledKinds,
  StyledLead,
  StyledLink,
  StyledLinkText,
  StyledRetry,
  StyledRocket,
  StyledWaiting,
} from './styles';
import { TestId } from './testId';

interface OfferProps {
  onSeeMore: () => void;
}

const Offer = ({ onSeeMore }: OfferProps) => (
  <StyledCard testID={TestId.Wrapper}>
    <StyledHeader source={header} />
    <StyledDescription testID={TestId.BoostDescriptionWrapper}>
      <StyledLead {...balanced}>{t('boost.Text1')}</StyledLead>
      <StyledKinds>
        <BoostKinds />
      </StyledKinds>
      <StyledLink testID={TestId.SeeMore} onPress={onSeeMore}>
        <StyledLinkText>{t('boost.SeeMore2')}</StyledLinkText>
      </StyledLink>
    </StyledDescription>
  </StyledCard>
);

const NowBoosting = ({ onSeeMore }: OfferProps) => (
  <StyledBoosting testID={TestId.Wrapper}>
    <StyledRocket source={rocket} resizeMode="contain" />
    <StyledBoostingTitle {...balanced}>{t('boost.NowBoosting')}</StyledBoostingTitle>
    <StyledBoostingText>{t('boost.NoteTitle')}</StyledBoostingText>
    {['Caption5', 'Caption3', 'Caption4'].map((name) => (
      <StyledBoostingText key={name}>{t(`boost.${name}`)}</StyledBoostingText>
    ))}
    <StyledBoostingLink testID={TestId.SeeMore} onPress={onSeeMore}>
      <StyledBoostingText>{t('boost.SeeMore')}</StyledBoostingText>
    </StyledBoostingLink>
  </StyledBoosting>
);

/** Offers to show the member to more people for a while, and tells when that is so already. */
export function Boost() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const show = useAppSelector(showSelector);
  const info = useAppSelector(boostInfoSelector);
  const isRequestingInfo = useAppSelector(requestingInfoSelector);
  const isBoosting = useAppSelector(boostingSelector);
  // Compared inside the selector, so a new status object redraws nothing here as long as there
  // still is one.
  const isBoosted = useAppSelector((state) => impressionBoostStatusSelector(state) !== undefined);
  // Losing focus hides the dialog without touching `show`, so if that still holds on coming back,
  // the dialog opens again and asks anew.
  const isVisible = show && isFocused;
  const hasInfo = info !== undefined;

  useEffect(() => {
    if (!isVisible) return;
    dispatch(checkBoostStatusRequested());
    dispatch(boostInfoRequest());
  }, [dispatch, isVisible]);

  const hide = () => dispatch(changeBoostModalVisible(false));
  // The next screen comes when the dialog has gone.
  const isLeadingOn = useRef(false);
  const seeMore = () => {
    // Set before `hide`, so that it stands when the dialog reports itself hidden; a ref, as
    // nothing drawn depends on it.
    isLeadingOn.current = true;
    hide();
  };
  const leadOn = () => {
    if (isLeadingOn.current) navigateTo(RouteName.BoostLp);
    // Cleared, or the next plain closing would navigate too.
    isLeadingOn.current = false;
  };

  // The order decides: a known boost hides the offer even when prices are there, and while
  // `isBoosting` holds the spinner stands in place of both. Old prices stay on show during a new
  // request, since `hasInfo` is looked at before `isRequestingInfo`.
  const content = () => {
    if (isBoosted && !isBoosting) return <NowBoosting onSeeMore={seeMore} />;
    if (hasInfo && !isBoosting) return <Offer onSeeMore={seeMore} />;
    if (isBoosting || isRequestingInfo) {
      return (
        <StyledWaiting>
          <Spinner size="large" color={theme.colors.white.hex} />
        </StyledWaiting>
      );
    }
    // Left over when there are no prices, none are being asked for and no boost is known, as after
    // a failed request; the button asks for the prices alone.
    return (
      <StyledWaiting>
        <StyledRetry onPress={() => dispatch(boostInfoRequest())}>{t('emptyView.failed.Button')}</StyledRetry>
      </StyledWaiting>
    );
  };

  return (
    <FadeModal name={t('boost.Boost')} isVisible={isVisible} onDismiss={hide} onHidden={leadOn}>
      {content()}
      <StyledClose testID={TestId.CloseButton} accessibilityLabel={t('common.Close')} onPress={hide}>
        <StyledCloseIcon source={close} resizeMode="contain" />
      </StyledClose>
    </FadeModal>
  );
}
