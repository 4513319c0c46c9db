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
const StyledLeave = styled(Pressable)`
  min-height: ${unit * 22}px;
  justify-content: center;
  margin-top: ${unit * 5}px;
  padding: 0 ${unit * 15}px;
`;
const StyledLeaveText = styled.Text`
  font-size: ${theme.fontSizes.medium.pixels}px;
  color: ${theme.colors.greyText.hex};
`;

interface Props {
  /** Trying again didn't help. */
  isAfresh?: boolean;
  onRestart: () => void;
  onLeave?: () => void;
}

/** Stands in for what failed to draw. */
export const CrashMessage = ({ isAfresh = false, onRestart, onLeave }: Props) => (
  <StyledContainer>
    <StyledMessage accessibilityRole="alert">
      {t(isAfresh ? 'common.crash.AfreshMessage' : 'common.crash.Message')}
    </StyledMessage>
    <StyledButton onPress={onRestart}>
      <StyledButtonText>{t(isAfresh ? 'common.crash.Afresh' : 'common.crash.Restart')}</StyledButtonText>
    </StyledButton>
    {onLeave && (
      <StyledLeave onPress={onLeave}>
        <StyledLeaveText>{t('common.Return')}</StyledLeaveText>
      </StyledLeave>
    )}
  </StyledContainer>
);
