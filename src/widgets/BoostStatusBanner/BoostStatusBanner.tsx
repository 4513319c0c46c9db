import { useEffect } from 'react';

import flame from '@assets/icons/boost/white-fire-mypage.webp';

import { changeBoostModalVisible, displayedFinishModalRequested } from '@/features/boost/actions';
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

function ActiveBoostStatusBanner({ boostStatus }: { boostStatus: BoostStatus }) {
  const { isSuperBoost, superBoostRemainSec, normalBoostRemainPercentage, progress } = boostStatus;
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
          {isSuperBoost && superBoostRemainSec > 0 ? (
            // Each answer of the service begins it anew.
            <Countdown status={boostStatus} />
          ) : (
            normalBoostRemainPercentage > 0 && `${normalBoostRemainPercentage}%`
          )}
        </StyledRemain>
      </StyledRemainText>
    </StyledBanner>
  );
}

function FinishedBoostStatusBanner() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(displayedFinishModalRequested()), [dispatch]);
  return (
    <StyledBanner $isFinished style={{ paddingRight: 4 * unit }}>
      <StyledFlame source={flame} resizeMode="contain" />
      <StyledFinishedText>{t('boost.FinishedBoost')}</StyledFinishedText>
      <StyledReboost onPress={() => dispatch(changeBoostModalVisible())}>
        <StyledReboostText>{t('boost.Reboost')}</StyledReboostText>
      </StyledReboost>
    </StyledBanner>
  );
}

/** How the member's boost stands: what is left of it, or once that it is over. */
export function BoostStatusBanner({ boostStatus }: { boostStatus: BoostStatus | null }) {
  if (boostStatus?.isActive) return <ActiveBoostStatusBanner boostStatus={boostStatus} />;
  return boostStatus && !boostStatus.displayedFinishModal ? <FinishedBoostStatusBanner /> : null;
}
