import alert from '@assets/icons/alert/alert.webp';

import { t } from '@/localization/translate';

import { StyledAlertImage, StyledAlertText, StyledAlertWrapper } from './styles';

/** Says how many may be ticked; laid over the right end of the box that holds it. */
export function LimitNotice({ count }: { count: number | undefined }) {
  return (
    <StyledAlertWrapper testID="AlertIcon" accessibilityRole="alert" pointerEvents="none">
      <StyledAlertImage source={alert} resizeMode="contain" />
      <StyledAlertText>{t('common.alert.YouCanSelectUpTo', { count })}</StyledAlertText>
    </StyledAlertWrapper>
  );
}
