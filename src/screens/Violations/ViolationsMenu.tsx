import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { violationsSelector } from '@/features/violations/selectors';
import { t } from '@/localization/translate';
import type { ScreenProps } from '@/routes/params';
import { useAppSelector } from '@/store/hooks';

import { getViolationsMenu, navigateToMenu } from './menu';
import { CloseReport, Reasons, Rules } from './parts';
import { content, StyledScene, StyledSubtitle, StyledText } from './styles';

/** Narrows down what is reported. */
export function ViolationsMenu({ route: { params } }: ScreenProps<'ViolationsMenu'>) {
  const { parentId, ...origin } = params;
  const violations = getViolationsMenu(origin.grandparentId, parentId, useAppSelector(violationsSelector));
  return (
    <StyledScene contentContainerStyle={content}>
      <StyledText>{t('violations.Description')}</StyledText>
      <StyledSubtitle accessibilityRole="header">{t('violations.ReasonsTitle')}</StyledSubtitle>
      <Reasons violations={violations} onChoose={(violation) => navigateToMenu(violation, origin)} />
      <Rules />
    </StyledScene>
  );
}

export const ViolationsMenuOptions = () => ({
  ...settingsFormOptions('violations.ReportTitle')(),
  headerRight: () => <CloseReport />,
});
