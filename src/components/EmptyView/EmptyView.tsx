/*
 * Draws an optional picture, title, caption and button in one column, leaving out whatever isn't
 * given. The sizes are worked out once, when the module loads, from the height of the screen; the
 * styled parts take them as plain numbers, so a later change of the window doesn't reach them. The
 * button stands outside the padded wrapper of the other parts and brings margins of its own.
 */
import { Image, type ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/** A short window has less air, so that the button stays in sight below what stands above the list. */
const [padding, imageSize, titleMargin, captionMargin] =
  Layout.screen.height < 700
    ? [8 * unit, 44 * unit, 8 * unit, 6 * unit]
    : [Math.min(0.07 * unit * Layout.screen.height, 40), 60 * unit, 20 * unit, 12 * unit];

export const TestId = { Wrapper: 'EmptyViewWrapper' } as const;

/**
 * A minimum rather than a fixed height: it fills the list's space, yet can grow past it when the
 * texts are long.
 */
const StyledWrapper = styled.View`
  width: 100%;
  min-height: 100%;
  flex-grow: 1;
`;

/**
 * On screens of 700 points or more the top padding is capped at 40, which it reaches once unit
 * times height passes about 571.
 */
const StyledContainerWrapper = styled.View`
  align-items: center;
  padding: ${padding}px 24px 0 24px;
`;

const StyledImage = styled(Image)`
  width: ${imageSize}px;
  height: ${imageSize}px;
`;

/**
 * The line height follows the font size: 20 would give lines of 32.
 */
const StyledTitle = styled(Text)`
  margin-top: ${titleMargin}px;
  color: ${colors.blackPrimary.hex};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${1.6 * fontSizes.large.pixels}px;
  text-align: center;
`;

const StyledCaption = styled(Text)`
  margin-top: ${captionMargin}px;
  color: ${colors.greyText.hex};
  font-family: ${fontWeights.medium.fontName};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.medium.numerical};
  line-height: ${1.6 * fontSizes.small.pixels}px;
  text-align: center;
`;

const StyledButton = styled(NextButton)`
  margin: ${12 * unit}px ${12 * unit}px ${16 * unit}px ${12 * unit}px;
`;

export interface EmptyViewProps {
  /**
   * Null counts as no picture, just like leaving it out.
   */
  imageSource?: ImageSourcePropType | null;
  title?: string;
  caption?: string;
  /** Without it there is no button. */
  buttonText?: string;
  onPress?: () => void;
}

/** Fills a list that has loaded and holds nothing, and leads on from there. */
export function EmptyView({ imageSource, title, caption, buttonText, onPress }: EmptyViewProps) {
  // Empty strings leave out their part as undefined does. Boolean() turns an empty title into
  // false, which React skips, instead of handing the string itself to a View, where bare text
  // doesn't belong.
  return (
    <StyledWrapper testID={TestId.Wrapper}>
      <StyledContainerWrapper>
        {imageSource ? <StyledImage source={imageSource} resizeMode="contain" /> : null}
        {Boolean(title) && (
          <StyledTitle {...balanced} accessibilityRole="header">
            {title}
          </StyledTitle>
        )}
        {Boolean(caption) && <StyledCaption {...balanced}>{caption}</StyledCaption>}
      </StyledContainerWrapper>
      {buttonText ? <StyledButton onPress={onPress}>{buttonText}</StyledButton> : null}
    </StyledWrapper>
  );
}
