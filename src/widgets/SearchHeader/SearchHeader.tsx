import { useMemo } from 'react';
import { Image, Platform } from 'react-native';
import styled from 'styled-components/native';

import searchOff from '@assets/icons/navigation_header/header_search_off.webp';
import searchOn from '@assets/icons/navigation_header/header_search_on.webp';
import searchPremium from '@assets/icons/navigation_header/header_search_premium_on.webp';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import {
  freewritingTempFilterSelector,
  tempSelectedFiltersSelector,
} from '@/features/searchFilter/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';
import { hasPremiumLook } from '@/widgets/StackHeader/premiumLook';

import { searchSummary } from './summary';

const { colors, fontSizes } = theme;

/** Phones keep what stands in a header away from the window's edges; a browser doesn't. */
const isInBrowser = Platform.OS === 'web';
const marginLeft = (isInBrowser ? 6.5 : 2) * unit;
/** What the field leaves of the window's width to the header's buttons. */
const restBeside = 75 * unit;

const StyledPressable = styled(Pressable)`
  min-height: 44px;
  margin-left: ${marginLeft}px;
  justify-content: center;
  border-radius: ${9 * unit}px;
`;

const StyledField = styled.View`
  width: ${Layout.screen.width - restBeside}px;
  height: ${18 * unit}px;
  padding: 0 ${6 * unit}px 0 ${20 * unit}px;
  justify-content: center;
  background-color: ${colors.paleBlue.hex};
  border-radius: ${9 * unit}px;
`;

const StyledSummary = styled(Text)<{ $isOn: boolean }>`
  color: ${({ $isOn }) => ($isOn ? colors.blackPrimary : colors.heavyGray).hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

const StyledSearchIcon = styled(Image)`
  position: absolute;
  left: ${5 * unit}px;
  width: ${10 * unit}px;
  height: ${10 * unit}px;
`;

/** Looks like a search field, says what is searched for, and opens the filters. */
export function SearchHeader() {
  const filters = useAppSelector(tempSelectedFiltersSelector);
  const freeWord = useAppSelector(freewritingTempFilterSelector);
  const country = useUserCountry();
  const summary = useMemo(() => searchSummary(filters, freeWord, country), [filters, freeWord, country]);
  const icon = !summary ? searchOff : hasPremiumLook() ? searchPremium : searchOn;
  return (
    <StyledPressable
      accessibilityLabel={summary || t('searchFilter.Placeholder')}
      onPress={() => navigateTo(RouteName.SearchFilter)}
    >
      <StyledField>
        <StyledSummary $isOn={Boolean(summary)} numberOfLines={1}>
          {summary || t('searchFilter.Placeholder')}
        </StyledSummary>
      </StyledField>
      <StyledSearchIcon source={icon} resizeMode="contain" />
    </StyledPressable>
  );
}
