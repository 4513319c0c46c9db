import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';

import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { clearTempSelectedFilters, saveSelectedFilters } from '@/features/searchFilter/actions';
import { clearTempSeachResult } from '@/features/searchResult/actions';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const StyledBar = styled.View`
  flex-direction: row;
  gap: ${unit * 5}px;
  padding: ${unit * 5}px ${unit * 8}px;
  border-top-width: 1px;
  border-color: ${colors.dividerColor.hex};
  background-color: ${colors.white.hex};
`;
const StyledButton = styled(RoundButton)`
  min-height: ${unit * 25}px;
  padding: ${unit * 2}px ${unit * 5}px;
  border-radius: ${unit * 12.5}px;
`;
const StyledReset = styled(StyledButton)`
  flex: 4;
  border-width: 1px;
  border-color: ${colors.textBorder.hex};
`;
const StyledSearch = styled(StyledButton)`
  flex: 5;
  background-color: ${colors.quorelPurple.hex};
`;
const StyledLabel = styled(Text)`
  color: ${colors.secondaryText.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;
const StyledSearchLabel = styled(StyledLabel)`
  color: ${colors.white.hex};
`;

/** What ends the work on the filters stays within reach of a thumb. */
export function Footer() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isLeaving, setLeaving] = useState(false);
  const search = () => {
    setLeaving(true);
    // In one go, so that no list starts again with the old filters.
    dispatch(clearTempSeachResult());
    dispatch(saveSelectedFilters());
    navigation.goBack();
  };
  return (
    <SafeAreaView edges={['bottom']}>
      <StyledBar>
        <StyledReset onPress={() => dispatch(clearTempSelectedFilters())}>
          <StyledLabel>{t('searchFilter.ResetButton')}</StyledLabel>
        </StyledReset>
        <StyledSearch disabled={isLeaving} onPress={search}>
          <StyledSearchLabel>{t('searchFilter.SearchWithFilteringButton')}</StyledSearchLabel>
        </StyledSearch>
      </StyledBar>
    </SafeAreaView>
  );
}
