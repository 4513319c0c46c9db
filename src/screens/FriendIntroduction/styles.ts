import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { boxShadow, colors, fontSizes, fontWeights } = theme;
const { width } = Layout.screen;

export const StyledScreen = styled.View`
  flex: 1;
  background-color: ${colors.generalAppBackground.hex};
`;
export const StyledScrollView = styled(ScrollView).attrs({
  // The banner lies over the end.
  contentContainerStyle: { paddingBottom: unit * 50 },
})`
  flex: 1;
`;
export const StyledTitle = styled(Image)`
  width: ${width}px;
  height: ${(width * 58) / 225}px;
  margin-top: ${unit * 10}px;
`;

export const StyledTabBar = styled.View`
  width: ${0.8 * width}px;
  flex-direction: row;
  align-self: center;
  margin: ${unit * 5}px 0;
  background-color: ${colors.white.hex};
  border-radius: 22px;
  box-shadow: ${boxShadow.general};
  elevation: 10;
`;
export const StyledTab = styled(Pressable)`
  flex: 1;
`;
export const StyledTabPill = styled(LinearGradient)`
  min-height: 44px;
  align-items: center;
  justify-content: center;
  padding: 0 ${unit * 3}px;
  border-radius: 22px;
`;
export const StyledTabText = styled(Text)<{ $focused: boolean }>`
  color: ${({ $focused }) => ($focused ? colors.white : colors.blackPrimary).hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const guideHeight = (width * 1175) / 975;
export const StyledGuide = styled(Image)`
  width: ${width}px;
  height: ${guideHeight}px;
`;

export const StyledHelp = styled.View`
  align-items: center;
  padding: ${unit * 8}px;
`;

export const StyledRow = styled.View`
  width: ${0.9 * width}px;
  flex-direction: row;
  align-self: center;
  margin-top: ${unit * 5}px;
`;
export const StyledCopyButton = styled(Pressable)`
  flex: 1;
  min-height: ${unit * 24}px;
  align-items: center;
  justify-content: center;
  padding: ${unit * 2}px;
  background-color: ${colors.settingEmailTextInputBackground.hex};
  border: 1px dashed ${colors.textBorder.hex};
  border-radius: ${unit * 4}px;
`;
export const StyledCode = styled(Text)`
  color: ${colors.nearlyBlack.hex};
  font-size: ${fontSizes.larger.pixels}px;
  font-weight: ${fontWeights.black.numerical};
`;
export const StyledHint = styled(Text)`
  color: ${colors.heavyGray.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
export const StyledShareButton = styled(Pressable)`
  margin-left: ${unit * 5}px;
`;
export const StyledShareIcon = styled(Image)`
  width: ${unit * 24}px;
  height: ${unit * 24}px;
`;

export const StyledWays = styled(StyledRow)`
  justify-content: space-evenly;
  margin-top: ${unit * 10}px;
`;
export const StyledWay = styled(Pressable)`
  width: ${0.18 * width}px;
  align-items: center;
`;
export const StyledWayIcon = styled(Image)`
  width: ${0.126 * width}px;
  height: ${0.126 * width}px;
`;
export const StyledWayText = styled(Text)`
  margin-top: ${unit * 2}px;
  font-size: ${fontSizes.smaller.pixels}px;
`;

export const StyledGift = styled(Pressable)`
  align-self: center;
  margin-top: ${unit * 10}px;
`;
export const StyledGiftPicture = styled(Image)`
  width: ${0.9 * width}px;
  height: ${(0.9 * width * 91) / 375}px;
`;

export const StyledBanner = styled.View`
  position: absolute;
  bottom: 0;
  left: 0;
  right: 0;
`;
export const StyledToastPlace = styled.View.attrs({ pointerEvents: 'none' })`
  position: absolute;
  inset: 0;
  align-items: center;
  justify-content: center;
`;
