import { FilterGoldMemberBadge } from '@/components/FilterGoldMemberBadge/FilterGoldMemberBadge';
import { SearchTextInput, StyledUnableTextInput } from '@/components/SearchTextInput/SearchTextInput';
import {
  clearTempFreeWritingSelectedFilters,
  saveTempFreeWritingSelectedFilters,
} from '@/features/searchFilter/actions';
import { freewritingTempFilterSelector } from '@/features/searchFilter/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { useGate } from './gates';
import type { RowProps } from './rows';
import {
  StyledDisclaimer,
  StyledField,
  StyledFreeWord,
  StyledFreeWordTitle,
  StyledTitleArea,
} from './styles';

export function FreeWordRow({ item, onClosed }: RowProps) {
  const { itemName } = item;
  const dispatch = useAppDispatch();
  const { text } = useAppSelector(freewritingTempFilterSelector);
  const gate = useGate(item);
  const explain = gate && (() => onClosed(item, gate));
  // A word from the time of an earlier plan can be taken away, but not changed.
  const isLocked = gate !== undefined && text === '';
  return (
    <StyledFreeWord
      accessible={isLocked}
      accessibilityRole={isLocked ? 'button' : undefined}
      accessibilityLabel={isLocked ? itemName : undefined}
      focusable={isLocked}
      onPress={explain}
    >
      <StyledTitleArea>
        <StyledFreeWordTitle>{itemName}</StyledFreeWordTitle>
        {gate && <FilterGoldMemberBadge badgeText={t('searchFilter.OnlyGoldMember')} />}
      </StyledTitleArea>
      <StyledField>
        {isLocked ? (
          <StyledUnableTextInput />
        ) : (
          <SearchTextInput
            value={text}
            placeholder={itemName}
            onChangeText={explain ?? ((word) => dispatch(saveTempFreeWritingSelectedFilters(word)))}
            onClearText={() => dispatch(clearTempFreeWritingSelectedFilters())}
          />
        )}
      </StyledField>
      <StyledDisclaimer>{t('searchFilter.otherProfile.FreeWritingDisclaimer')}</StyledDisclaimer>
    </StyledFreeWord>
  );
}
