import { memo } from 'react';
import styled from 'styled-components/native';

import arrow from '@assets/icons/arrow/arrow-angle-down-icon.webp';
import tick from '@assets/icons/tick/tick.webp';

import { LimitNotice, useLimitNotice } from '@/components/SelectableList/LimitNotice';
import {
  StyledIcon,
  StyledIconWrapper,
  StyledListItemWrapper as StyledOption,
  StyledName,
} from '@/components/SelectableList/styles';
import { unit } from '@/theme/theme';

import type { AreaRow } from './rows';

const StyledListItemWrapper = styled(StyledOption)<{ $level: number }>`
  padding: 0 ${7 * unit}px 0 ${({ $level }) => 7 * unit + 10 * ($level - 1)}px;
`;

const StyledArrow = styled(StyledIcon)<{ $isOpen: boolean }>`
  transform: rotate(${({ $isOpen }) => ($isOpen ? '180deg' : '0deg')});
`;

interface DateAreaRowProps {
  row: AreaRow;
  isChosen: boolean;
  /** So many are ticked already that this one can't be, too. */
  limit?: number;
  onPress: (row: AreaRow) => void;
}

export const DateAreaRow = memo(function DateAreaRow({ row, isChosen, limit, onPress }: DateAreaRowProps) {
  const { name, level, isGroup, isOpen } = row;
  const [isNoticeShown, showNotice] = useLimitNotice(limit !== undefined);
  return (
    <StyledListItemWrapper
      $level={level}
      accessibilityRole={isGroup ? 'button' : 'checkbox'}
      aria-expanded={isGroup ? isOpen : undefined}
      aria-checked={isGroup ? undefined : isChosen}
      accessibilityLabel={name}
      onPress={limit === undefined ? () => onPress(row) : showNotice}
    >
      <StyledName numberOfLines={1}>{name}</StyledName>
      <StyledIconWrapper>
        {level === 1 && <StyledArrow $isOpen={isOpen} source={arrow} resizeMode="contain" />}
        {level === 2 && isChosen && <StyledIcon source={tick} resizeMode="contain" />}
      </StyledIconWrapper>
      {isNoticeShown && <LimitNotice count={limit} />}
    </StyledListItemWrapper>
  );
});
