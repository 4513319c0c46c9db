import type { ReactNode } from 'react';

import arrow from '@assets/icons/arrow/arrow-angle-down-icon.webp';

import { ToggleSwitcher } from '@/components/ToggleSwitcher/ToggleSwitcher';
import { t } from '@/localization/translate';

import { StyledArrow, StyledRow, StyledTitle, StyledTitleArea, StyledValue, StyledValueArea } from './styles';

interface RowProps {
  name: string;
  /** Beside the name, such as the plan that it takes. */
  badge?: ReactNode;
  /** The member lacks what it takes. */
  isFaint?: boolean;
}

interface SwitchFilterRowProps extends RowProps {
  id: string;
  isOn: boolean;
  onToggle: () => void;
  /** Makes the whole row answer, where the switch only explains itself. */
  onPress?: () => void;
}

/** A filter that is on or off. */
export const SwitchFilterRow = ({
  name,
  badge,
  isFaint,
  id,
  isOn,
  onToggle,
  onPress,
}: SwitchFilterRowProps) => (
  <StyledRow accessible={false} onPress={onPress}>
    <StyledTitleArea style={{ flex: 1 }}>
      <StyledTitle $isFaint={isFaint}>{name}</StyledTitle>
      {badge}
    </StyledTitleArea>
    <ToggleSwitcher id={id} isEnabled={isOn} accessibilityLabel={name} onToggleSwitchHandler={onToggle} />
  </StyledRow>
);

interface ChoiceFilterRowProps extends RowProps {
  /** What was chosen; without it the row invites to choose. */
  value?: string;
  /** Shows each of the values, which commas part, in a line of its own. */
  isInLines?: boolean;
  onPress: () => void;
  testID?: string;
}

/** A filter whose options open at a press. */
export function ChoiceFilterRow({
  name,
  badge,
  isFaint,
  value: chosen,
  isInLines = false,
  onPress,
  testID,
}: ChoiceFilterRowProps) {
  const isChosen = chosen !== undefined;
  const value = chosen ?? t('searchFilter.other.Select');
  return (
    <StyledRow accessibilityRole="button" accessibilityLabel={`${name}: ${value}`} onPress={onPress}>
      <StyledTitleArea style={isChosen ? { maxWidth: '60%' } : { flexShrink: 1 }}>
        <StyledTitle $isFaint={isFaint}>{name}</StyledTitle>
        {badge}
      </StyledTitleArea>
      <StyledValueArea $isChosen={isChosen} testID={testID}>
        <StyledValue $isChosen={isChosen} numberOfLines={isInLines ? undefined : 2}>
          {isInLines ? value.replaceAll(',', '\n') : value}
        </StyledValue>
        <StyledArrow source={arrow} />
      </StyledValueArea>
    </StyledRow>
  );
}
