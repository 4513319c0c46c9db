/*
 * Draws the point pass mode row, or nothing where it isn't offered. The choice rests on a store
 * flag and the country, not on gender; the icon and text are handed to PointPassMode as its
 * children.
 */
import styled from 'styled-components/native';

import icon from '@assets/icons/my_page/point_pass_mode_value.webp';

import { CountryCode } from '@/api/servers';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';
import { PointPassMode } from '@/widgets/PointPassMode/PointPassMode';

const { colors, fontSizes, fontWeights } = theme;

const StyledPointPassModeView = styled.View`
  width: 100%;
  margin-bottom: ${7 * unit}px;
`;
const StyledPointPassModeValueIcon = styled(Image)`
  width: ${20 * unit}px;
  height: ${10 * unit}px;
`;
const StyledPointPassModeText = styled(Text)`
  margin: 0 0 ${unit}px ${4 * unit}px;
  color: ${colors.quorelPink.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/** Men who may pay by card can have points bought by themselves. */
export function PointPassModeRow() {
  // Both hooks run before the early return, since React needs the same hooks in the same order at
  // each render.
  const isPear = useAppSelector((state) => state.foregroundValidation.isPear);
  // A country that isn't known yet differs from ID, so it doesn't hide the row.
  const isIndonesian = useUserCountry() === CountryCode.ID;
  if (isPear || isIndonesian) return null;
  return (
    <StyledPointPassModeView>
      <PointPassMode>
        <StyledPointPassModeValueIcon source={icon} resizeMode="contain" />
        <StyledPointPassModeText>{t('lackOfPointsModal.PointPassMode')}</StyledPointPassModeText>
      </PointPassMode>
    </StyledPointPassModeView>
  );
}
