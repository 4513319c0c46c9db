import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { ImageBackground } from '@/components/ImageBackground/ImageBackground';
import { InputWithoutBorder } from '@/components/InputWithoutBorder/InputWithoutBorder';
import { Pressable } from '@/components/Pressable/Pressable';
import { SceneContainer } from '@/components/SceneContainer/SceneContainer';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { boxShadow, colors, fontSizes, fontWeights } = theme;

export const StyledScene = styled(SceneContainer)`
  flex: 1;
  background-color: ${colors.generalAppBackground.hex};
`;

// The frame

export const StyledHeader = styled.View`
  min-height: ${unit * 24}px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 0 ${unit * 10}px 0 ${unit * 4}px;
`;

export const StyledProgressText = styled(Text)`
  color: ${colors.greyText.hex};
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  margin: ${unit * 10}px ${unit * 10}px ${unit * 5}px;
  font-size: ${fontSizes.larger.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledWaiting = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  gap: ${unit * 10}px;
  padding: ${unit * 20}px;
`;

export const StyledWaitingText = styled(Text)`
  color: ${colors.secondaryText.hex};
  font-size: ${fontSizes.medium.pixels}px;
  line-height: ${fontSizes.medium.pixels * 1.5}px;
  text-align: center;
`;

// The steps

/** A new one comes in from the side. */
export const stepEntrance = { style: { flex: 1 }, from: { x: unit * 8 } };

export const StyledFrame = styled.View`
  flex: 1;
`;

/** Over an open keyboard, or with large letters, a step scrolls. */
export const StyledStep = styled(ScrollView).attrs({
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { flexGrow: 1, padding: unit * 10, paddingTop: 0 },
})`
  flex: 1;
`;

const underline = ({ $focused }: { $focused?: boolean }) =>
  ($focused ? colors.quorelPurple : colors.textBorder).hex;

export const StyledDateRow = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: ${unit * 4}px;
`;

/** The line below a field shows the focus; the browser's own frame would cover it. */
const Field = styled(InputWithoutBorder)`
  outline-width: 0;
  outline-style: solid;
`;

export const StyledDateInput = styled(Field)<{ $focused?: boolean; $wide?: boolean }>`
  width: ${({ $wide }) => unit * ($wide ? 40 : 30)}px;
  min-height: ${unit * 24}px;
  border-bottom-width: ${unit}px;
  border-bottom-color: ${underline};
  font-size: ${fontSizes.sLargest.pixels}px;
  text-align: center;
`;

export const StyledDateSlash = styled(Text)`
  margin: 0 ${unit * 4}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.sLargest.pixels}px;
`;

export const StyledInput = styled(Field)<{ $focused?: boolean }>`
  min-height: ${unit * 24}px;
  margin-top: ${unit * 2}px;
  border-bottom-width: ${unit}px;
  border-bottom-color: ${underline};
`;

export const StyledLocationInput = styled(Pressable)<{ $focused?: boolean }>`
  min-height: ${unit * 24}px;
  margin-top: ${unit * 2}px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  border-bottom-width: ${unit}px;
  border-bottom-color: ${underline};
`;

export const StyledLocationText = styled(Text)<{ $chosen: boolean }>`
  color: ${({ $chosen }) => ($chosen ? colors.primaryText : colors.placeholder).hex};
  font-size: ${fontSizes.medium.pixels}px;
`;

export const StyledArrow = styled(Image)`
  width: ${unit * 8}px;
  height: ${unit * 8}px;
`;

export const StyledHelper = styled(Text).attrs(balanced)`
  margin-top: ${unit * 4}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${fontSizes.smaller.pixels * 1.5}px;
`;

export const StyledCheckBoxWrapper = styled(Pressable)`
  min-height: 44px;
  margin-top: ${unit * 7}px;
  flex-direction: row;
  align-items: center;
  gap: ${unit * 4}px;
`;

export const StyledCheckBox = styled.View`
  width: ${unit * 10}px;
  height: ${unit * 10}px;
`;

export const StyledCheckBoxText = styled(Text)`
  flex: 1;
`;

export const StyledFooter = styled.View`
  padding: ${unit * 6}px ${unit * 10}px ${unit * 10}px;
`;

// The login and the code

/** Words on the left half, as tall as the picture's own sides have it, and taller with large letters. */
export const StyledNearlyDone = styled(ImageBackground).attrs({ resizeMode: 'cover' })`
  width: 100%;
  min-height: ${unit * 63}px;
  margin-top: ${unit * 5}px;
  padding: ${unit * 6}px 42% ${unit * 6}px ${unit * 9}px;
  justify-content: center;
  border-radius: ${unit * 8}px;
  overflow: hidden;
`;

export const StyledNearlyDoneTitle = styled(Text).attrs(balanced)`
  color: ${colors.quorelPurple.hex};
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.moreBold.numerical};
`;

export const StyledNearlyDoneText = styled(Text).attrs(balanced)`
  margin-top: ${unit * 3}px;
  color: ${colors.secondaryText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${fontSizes.smaller.pixels * 1.5}px;
`;

export const StyledCodeInput = styled(InputWithoutBorder)`
  min-height: ${unit * 26}px;
  margin-top: ${unit * 6}px;
  padding: 0 ${unit * 8}px;
  border-radius: ${unit * 5}px;
  background-color: ${colors.white.hex};
  box-shadow: ${boxShadow.general};
  elevation: 3;
`;

export const StyledHeading = styled(Text).attrs({ accessibilityRole: 'header' })`
  margin: ${unit * 15}px 0 ${unit * 2}px;
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledHelpLink = styled(Pressable)`
  min-height: 44px;
  padding: ${unit * 3}px 0;
  justify-content: center;
`;

export const StyledHelpLinkText = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${fontSizes.small.pixels * 1.4}px;
`;

export const StyledLastConfirmationPage = styled.View`
  min-width: ${unit * 110}px;
  min-height: 44px;
  align-self: center;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${unit * 10}px;
`;

export const StyledUnderLineLinkText = { color: colors.greyText.hex, fontSize: fontSizes.smaller.pixels };

// Being turned away

export const StyledAgeRestriction = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: 0 ${unit * 10}px;
`;

export const StyledBan = styled(Image)`
  width: ${unit * 42}px;
  height: ${unit * 42}px;
  margin-bottom: ${unit * 15}px;
`;

export const StyledNotAllowed = styled(Text).attrs({ accessibilityRole: 'header' })`
  font-size: ${fontSizes.sLargest.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${fontSizes.sLargest.pixels * 1.4}px;
  text-align: center;
`;

export const StyledNotAllowedMore = styled(Text)`
  margin-top: ${unit * 8}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${fontSizes.medium.pixels * 1.4}px;
  text-align: center;
`;

export const StyledAgeRestrictionButton = styled.View`
  align-self: stretch;
  margin-top: ${unit * 30}px;
`;
