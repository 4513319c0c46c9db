/*
 * Draws one row of the list and decides what a tap on it does: it either reports the option or,
 * where the limit forbids a tick, shows the notice for a while. The tick follows
 * `item.isSelected`, so it changes only when the parent passes a changed option.
 */
import { memo } from 'react';

import tick from '@assets/icons/tick/tick.webp';

import { LimitNotice, useLimitNotice } from './LimitNotice';
import type { SelectableOption } from './options';
import { StyledIcon, StyledIconWrapper, StyledListItemWrapper, StyledName } from './styles';

export const TestId = {
  ListItemWrapper: 'ListItemWrapper',
  SelectedIcon: 'SelectedIcon',
  AlertIcon: 'AlertIcon',
} as const;

interface ListItemProps {
  item: SelectableOption;
  onPress: (id: SelectableOption['id'], name: string) => void;
  /** The limit forbids to tick this row: a tap only says so. */
  isShowAlert: boolean;
  selectableMaxCount?: number;
  /**
   * Chooses the role that screen readers hear, radio or checkbox.
   */
  isSingleOption: boolean;
}

/**
 * `memo` compares the props by identity, so `onPress` must stay the same function, or each row is
 * drawn again with the list.
 */
export const ListItem = memo(function ListItem({
  item: { id, name, isSelected = false },
  onPress,
  isShowAlert,
  selectableMaxCount,
  isSingleOption,
}: ListItemProps) {
  // Bound to `isShowAlert`, so the notice goes as soon as the row may be ticked again.
  const [isNoticeShown, showNotice] = useLimitNotice(isShowAlert);
  return (
    <StyledListItemWrapper
      testID={TestId.ListItemWrapper}
      accessibilityRole={isSingleOption ? 'radio' : 'checkbox'}
      aria-checked={isSelected}
      accessibilityLabel={name}
      onPress={isShowAlert ? showNotice : () => onPress(id, name)}
    >
      <StyledName numberOfLines={2}>{name}</StyledName>
      {isSelected && (
        <StyledIconWrapper testID={TestId.SelectedIcon}>
          <StyledIcon source={tick} resizeMode="contain" />
        </StyledIconWrapper>
      )}
      {isNoticeShown && <LimitNotice count={selectableMaxCount} />}
    </StyledListItemWrapper>
  );
});
