/*
 * Picks a banner by the member's boost status: active, finished but not yet told, or nothing. An
 * active super boost with seconds left runs a `Countdown`, which asks for the profile at its end;
 * otherwise the percentage is shown, and `useEnd` does the asking once that reaches zero. So the
 * two don't ask at the same time. The finished banner reports itself as displayed on mounting.
 */
import { useEffect } from 'react';

import flame from '@assets/icons/boost/white-fire-mypage.webp';

import { changeBoostModalVisible, displayedFinishModalRequested } from '@/features/boost/actions';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { Countdown } from './Countdown';
import {
  StyledBanner,
  StyledBar,
  StyledFinishedText,
  StyledFlame,
  StyledProgress,
  StyledReboost,
  StyledReboostText,
  StyledRemain,
  StyledRemainText,
  StyledTitle,
} from './styles';

type BoostStatus = NonNullable<MyProfile['boostStatus']>;

/**
 * A limit, so a status that stays at zero isn't asked about without end.
 */
const mostQuestions = 5;

/** The service may let a boost run a moment longer than the phone: it is asked again until it says what comes then. */
function useEnd(isOver: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isOver) return;
    // Lives as long as the effect: answers that leave `isOver` true don't restart it, so questions
    // go out at seconds 1 to 5 and then stop.
    let asked = 0;
    const timer = setInterval(() => {
      dispatch(fetchMyProfileRequested());
      asked += 1;
      if (asked === mostQuestions) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [dispatch, isOver]);
}

function ActiveBoostStatusBanner({ boostStatus }: { boostStatus: BoostStatus }) {
  const { isSuperBoost, superBoostRemainSec, normalBoostRemainPercentage, progress } = boostStatus;
  // With 65 seconds left it is counted; a super boost at 0 seconds falls back to the percentage,
  // and is over only if that is 0 too.
  const isCounted = isSuperBoost && superBoostRemainSec > 0;
  useEnd(!isCounted && normalBoostRemainPercentage <= 0);
  return (
    <StyledBanner>
      <StyledFlame source={flame} resizeMode="contain" />
      <StyledProgress>
        <StyledTitle numberOfLines={1}>
          {t(isSuperBoost ? 'boost.ActiveSuperBoost' : 'boost.ActiveBoost')}
        </StyledTitle>
        <StyledBar
          progress={progress}
          height={7}
          borderRadius={3}
          color={theme.colors.white.hex}
          unfilledColor={theme.colors.white.rgba(0.35)}
        />
      </StyledProgress>
      <StyledRemainText>
        {t('boost.Remain')}{' '}
        <StyledRemain>
          {isCounted ? (
            // Each answer of the service begins it anew.
            <Countdown status={boostStatus} />
          ) : (
            `${normalBoostRemainPercentage}%`
          )}
        </StyledRemain>
      </StyledRemainText>
    </StyledBanner>
  );
}

function FinishedBoostStatusBanner() {
  const dispatch = useAppDispatch();
  // `void` keeps the result of the dispatch from being returned, as React would take a returned
  // value for a cleanup function.
  useEffect(() => void dispatch(displayedFinishModalRequested()), [dispatch]);
  return (
    <StyledBanner $isFinished style={{ paddingRight: 4 * unit }}>
      <StyledFlame source={flame} resizeMode="contain" />
      <StyledFinishedText>{t('boost.FinishedBoost')}</StyledFinishedText>
      <StyledReboost onPress={() => dispatch(changeBoostModalVisible(true))}>
        <StyledReboostText>{t('boost.Reboost')}</StyledReboostText>
      </StyledReboost>
    </StyledBanner>
  );
}

/** How the member's boost stands: what is left of it, or once that it is over. */
export function BoostStatusBanner({ boostStatus }: { boostStatus: BoostStatus | null }) {
  if (boostStatus?.isActive) return <ActiveBoostStatusBanner boostStatus={boostStatus} />;
  // A null status, or an end already told, draws nothing.
  return boostStatus && !boostStatus.displayedFinishModal ? <FinishedBoostStatusBanner /> : null;
}
