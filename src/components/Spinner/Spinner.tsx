// oxlint-disable-next-line no-restricted-imports -- The kit's stands on it.
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

type SpinnerProps = Pick<ActivityIndicatorProps, 'color' | 'size' | 'style' | 'testID'>;

/** Turns while something is under way, and says so to reading voices. */
export const Spinner = ({ color = theme.colors.quorelPurple.hex, ...props }: SpinnerProps) => (
  <ActivityIndicator accessibilityLabel={t('common.Loading')} color={color} {...props} />
);
