import { ActivityIndicator } from 'react-native';

import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { StyledMissing, StyledNote } from './styles';

interface MissingOptionsProps {
  isLoading: boolean;
  onRetry: () => void;
}

/** Stands where there is nothing to choose from yet: without it, a lost request would end the registration. */
export const MissingOptions = ({ isLoading, onRetry }: MissingOptionsProps) => (
  <StyledMissing>
    {isLoading ? (
      <ActivityIndicator color={theme.colors.quorelPurple.hex} />
    ) : (
      <>
        <StyledNote>{t('profileRegistration.OptionsMissing')}</StyledNote>
        <TextButton
          text={t('profileRegistration.Retry')}
          textColor={theme.colors.quorelPurple.hex}
          onPress={onRetry}
        />
      </>
    )}
  </StyledMissing>
);
