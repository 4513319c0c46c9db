import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { LinkText } from '@/components/LinkText/LinkText';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledScreen = styled.View`
  flex: 1;
  background-color: ${colors.white.hex};
`;

export const StyledContent = styled.View`
  padding: ${8 * unit}px ${8 * unit}px ${16 * unit}px;
`;

export const StyledTitle = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledMessage = styled(Text)`
  margin-top: ${4 * unit}px;
  color: ${colors.secondaryText.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${10 * unit}px;
  text-align: center;
`;

export const StyledBalances = styled.View`
  flex-direction: row;
  margin-top: ${8 * unit}px;
  padding: ${8 * unit}px 0 ${6 * unit}px;
  background-color: ${colors.white.hex};
  border-radius: ${8 * unit}px;
  box-shadow: ${theme.boxShadow.general};
  elevation: 4;
`;

export const StyledHistory = styled.View`
  min-height: 44px;
  margin-top: ${2 * unit}px;
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
`;

export const StyledLink = styled(LinkText)`
  color: ${colors.quorelPurple.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledArrow = styled(Image)`
  width: ${6 * unit}px;
  height: ${6 * unit}px;
  margin-left: ${unit}px;
`;

export const StyledRow = styled.View`
  min-height: ${30 * unit}px;
  flex-direction: row;
  align-items: center;
  border-top-width: 1px;
  border-top-color: ${colors.brightGray.hex};
`;

export const StyledHeart = styled(Image)`
  width: ${12 * unit}px;
  height: ${12 * unit}px;
  margin-right: ${5 * unit}px;
`;

export const StyledAmount = styled(Text)`
  flex: 1;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledExchange = styled(RoundButton)`
  min-width: ${58 * unit}px;
  padding: 0 ${8 * unit}px;
  background-color: ${colors.statusButtonBackground.hex};
`;

export const StyledExchangeText = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledFooter = styled(Text)`
  margin: ${8 * unit}px 0 ${4 * unit}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${9 * unit}px;
`;

export const StyledLinks = styled.View`
  min-height: 44px;
  flex-flow: row wrap;
  align-items: center;
  justify-content: center;
  gap: ${4 * unit}px ${12 * unit}px;
`;
