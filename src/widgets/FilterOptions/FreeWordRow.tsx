/*
 * A row with a title, a text field and a disclaimer, for a filter by free text that the parent
 * holds. Without `explain` it is an ordinary field. With `explain` and an empty text it is locked,
 * and the whole row acts as one button. With `explain` and a word left over, the field shows the
 * word and lets it be cleared, while typing runs `explain` instead of changing it.
 */
import styled from 'styled-components/native';

import { FilterGoldMemberBadge } from '@/components/FilterGoldMemberBadge/FilterGoldMemberBadge';
import { StyledTitle, StyledTitleArea } from '@/components/FilterRow/styles';
import { Pressable } from '@/components/Pressable/Pressable';
import {
  SearchTextInput,
  StyledTextInputWrapper,
  StyledUnableTextInput,
} from '@/components/SearchTextInput/SearchTextInput';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const StyledRow = styled(Pressable)`
  padding: ${unit * 6}px ${unit * 10}px ${unit * 8}px;
`;
const StyledBoldTitle = styled(StyledTitle)`
  font-weight: ${fontWeights.bold.numerical};
`;
const StyledField = styled.View`
  margin: ${unit * 5}px 0 ${unit * 4}px;
`;
const StyledDisclaimer = styled(Text)`
  color: ${colors.freeWritingDisclaimerText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${fontSizes.smaller.pixels * 1.5}px;
`;

interface FreeWordRowProps {
  itemName: string;
  text: string;
  /** Whether its field says what belongs there, too. */
  hasPlaceholder?: boolean;
  /** For whoever lacks what it takes: says so, and leads on. */
  explain?: () => void;
  /**
   * Not called while `explain` is given, which takes its place in the field.
   */
  onChangeText: (text: string) => void;
  /**
   * Stays in use even with `explain`, which is what lets an old word be removed.
   */
  onClearText: () => void;
}

/** The free word of a filter. */
export function FreeWordRow({
  itemName,
  text,
  hasPlaceholder = false,
  explain,
  onChangeText,
  onClearText,
}: FreeWordRowProps) {
  // A word from the time of an earlier plan can be taken away, but not changed.
  const isLocked = explain !== undefined && text === '';
  // Only a locked row is one element for screen readers; otherwise the field inside has to be
  // reachable by itself. Without `explain` a press on the row does nothing. When locked,
  // `pointerEvents="none"` lets a press on the empty wrapper reach the row.
  return (
    <StyledRow
      accessible={isLocked}
      accessibilityRole={isLocked ? 'button' : undefined}
      accessibilityLabel={isLocked ? itemName : undefined}
      focusable={isLocked}
      onPress={explain}
    >
      <StyledTitleArea>
        <StyledBoldTitle>{itemName}</StyledBoldTitle>
        {explain && <FilterGoldMemberBadge badgeText={t('searchFilter.OnlyGoldMember')} />}
      </StyledTitleArea>
      <StyledField>
        {isLocked && hasPlaceholder ? (
          <StyledUnableTextInput />
        ) : isLocked ? (
          <StyledTextInputWrapper pointerEvents="none" />
        ) : (
          <SearchTextInput
            value={text}
            placeholder={hasPlaceholder ? itemName : undefined}
            accessibilityLabel={itemName}
            onChangeText={explain ?? onChangeText}
            onClearText={onClearText}
          />
        )}
      </StyledField>
      <StyledDisclaimer>{t('searchFilter.otherProfile.FreeWritingDisclaimer')}</StyledDisclaimer>
    </StyledRow>
  );
}
