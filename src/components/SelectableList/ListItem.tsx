import { memo, useEffect, useState } from 'react';

import tick from '@assets/icons/tick/tick.webp';

import { LimitNotice } from './LimitNotice';
import type { SelectableOption } from './options';
import { StyledIcon, StyledIconWrapper, StyledListItemWrapper, StyledName } from './styles';

export const TestId = {
  ListItemWrapper: 'ListItemWrapper',
  SelectedIcon: 'SelectedIcon',
  AlertIcon: 'AlertIcon',
} as const;

const noticeMs = 3000;

interface ListItemProps {
  item: SelectableOption;
  onPress: (id: SelectableOption['id'], name: string) => void;
  /** The limit forbids to tick this row: a tap only says so. */
  isShowAlert: boolean;
  selectableMaxCount?: number;
  isSingleOption: boolean;
}

export const ListItem = memo(function ListItem({
  item: { id, name, isSelected = false },
  onPress,
  isShowAlert,
  selectableMaxCount,
  isSingleOption,
}: ListItemProps) {
  const [notice, setNotice] = useState({ shown: false, blocked: isShowAlert });
  if (notice.blocked !== isShowAlert) setNotice({ shown: false, blocked: isShowAlert });

  useEffect(() => {
    if (!notice.shown) return undefined;
    const timer = setTimeout(() => setNotice((last) => ({ ...last, shown: false })), noticeMs);
    return () => clearTimeout(timer);
  }, [notice.shown]);

  const press = () => {
    if (!isShowAlert) onPress(id, name);
    else if (!notice.shown) setNotice({ shown: true, blocked: true });
  };
  return (
    <StyledListItemWrapper
      testID={TestId.ListItemWrapper}
      accessibilityRole={isSingleOption ? 'radio' : 'checkbox'}
      aria-checked={isSelected}
      accessibilityLabel={name}
      onPress={press}
    >
      <StyledName numberOfLines={2}>{name}</StyledName>
      {isSelected && (
        <StyledIconWrapper testID={TestId.SelectedIcon}>
          <StyledIcon source={tick} resizeMode="contain" />
        </StyledIconWrapper>
      )}
      {notice.shown && <LimitNotice count={selectableMaxCount} />}
    </StyledListItemWrapper>
  );
});
