import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const StyledContainer = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: ${unit * 15}px;
  background-color: ${theme.colors.generalAppBackground.hex};
`;
const StyledMessage = styled.Text`
  font-size: ${theme.fontSizes.medium.pixels}px;
  color: ${theme.colors.primaryText.hex};
  text-align: center;
`;
const StyledButton = styled(Pressable)`
  min-height: ${unit * 25}px;
  justify-content: center;
  margin-top: ${unit * 10}px;
  padding: 0 ${unit * 15}px;
  border-radius: ${unit * 12.5}px;
  background-color: ${theme.colors.quorelPurple.hex};
`;
const StyledButtonText = styled.Text`
  font-size: ${theme.fontSizes.medium.pixels}px;
  color: ${theme.colors.white.hex};
`;

/** Stands in for screens that failed to draw. */
export const CrashMessage = ({ onRestart }: { onRestart: () => void }) => (
  <StyledContainer>
    <StyledMessage accessibilityRole="alert">{t('common.crash.Message')}</StyledMessage>
    <StyledButton onPress={onRestart}>
      <StyledButtonText>{t('common.crash.Restart')}</StyledButtonText>
    </StyledButton>
  </StyledContainer>
);
