import ban from '@assets/icons/under18/ban.webp';

import { NextButton } from '@/components/NextButton/NextButton';
import { TestId } from '@/features/register/testId';
import { t } from '@/localization/translate';

import {
  StyledAgeRestriction,
  StyledAgeRestrictionButton,
  StyledBan,
  StyledNotAllowed,
  StyledNotAllowedMore,
} from './styles';

/** Turns away who is too young, or still at school. */
export const AgeRestriction = ({ onPress }: { onPress: () => void }) => (
  <StyledAgeRestriction testID={TestId.AgeRestrictionWrapper}>
    <StyledBan source={ban} />
    <StyledNotAllowed>{t('registration.basic1.under18NotAllowed')}</StyledNotAllowed>
    <StyledNotAllowedMore>{t('registration.basic1.serviceNotAllowed')}</StyledNotAllowedMore>
    <StyledAgeRestrictionButton>
      <NextButton testID={TestId.AgeRestrictionCloseButton} onPress={onPress}>
        {t('registration.basic1.top')}
      </NextButton>
    </StyledAgeRestrictionButton>
  </StyledAgeRestriction>
);
