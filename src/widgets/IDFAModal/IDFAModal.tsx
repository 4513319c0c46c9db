import { useState } from 'react';
import styled from 'styled-components/native';

import picture from '@assets/backgrounds/IDFA/app_track_background.webp';

import { FadeModal } from '@/components/FadeModal/FadeModal';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { showFriendInvitation } from '@/features/friendInvitation/actions';
import { checkableAppTracking, visibleCheckAppTrackingModal } from '@/features/register/actions';
import { visibleAppTrackingModalSelector } from '@/features/register/selectors';
import { t } from '@/localization/translate';
import { permissions } from '@/platform/permissions/permissions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const StyledCard = styled.View`
  width: 80%;
  max-width: ${unit * 170}px;
  padding: ${unit * 5}px ${unit * 10}px ${unit * 10}px;
  border-radius: ${unit * 8}px;
  background-color: ${colors.white.hex};
`;
const StyledPicture = styled.Image.attrs({ resizeMode: 'contain' })`
  width: 100%;
  height: auto;
  aspect-ratio: 1.5;
`;
const StyledTitle = styled(Text)`
  margin: ${unit * 3}px 0 ${unit * 5}px;
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;
const StyledDescription = styled(Text)`
  margin-bottom: ${unit * 5}px;
  color: ${colors.secondaryText.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${fontSizes.small.pixels * 1.5}px;
`;

/** Tells a new member what their iPhone is about to ask, and lets it ask. */
export function IDFAModal() {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(visibleAppTrackingModalSelector);
  const [isAsking, setAsking] = useState(false);
  const ask = async () => {
    setAsking(true);
    // Whatever the answer, and also without one, the member goes on.
    await permissions.request('tracking').catch(() => undefined);
    setAsking(false);
    dispatch(checkableAppTracking(false));
    dispatch(visibleCheckAppTrackingModal(false));
    dispatch(showFriendInvitation());
  };
  return (
    <FadeModal name={t('registration.idfaModal.title')} isVisible={isVisible}>
      <StyledCard>
        <StyledPicture source={picture} />
        <StyledTitle>{t('registration.idfaModal.title')}</StyledTitle>
        <StyledDescription>{t('registration.idfaModal.descriptionFirst')}</StyledDescription>
        <StyledDescription>{t('registration.idfaModal.descriptionSecond')}</StyledDescription>
        <NextButton testID="NextButton" loading={isAsking} onPress={() => void ask()}>
          {t('common.next')}
        </NextButton>
      </StyledCard>
    </FadeModal>
  );
}
