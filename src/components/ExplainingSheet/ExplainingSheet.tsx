/*
 * Builds a bottom sheet of three parts: a heading with picture, caption, gradient title and
 * optional badge, a scrolling middle for the children, and a closing button. Heading and button
 * stand outside the scroller, so they keep their place while a long text moves between them. The
 * sheet holds no state: its button and the BottomSheet share the one onDismiss, and the caller
 * answers by turning visible false.
 */
import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { SheetScrollView } from '@/components/BottomSheet/SheetScrollView';
import { GradientText } from '@/components/GradientText/GradientText';
import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const StyledTitleWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  margin: ${6 * unit}px ${10 * unit}px 0;
  padding-bottom: ${8 * unit}px;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.dividerColor.hex};
`;

const StyledPicture = styled(Image).attrs({ resizeMode: 'contain' })`
  width: ${24 * unit}px;
  height: ${24 * unit}px;
  margin-right: ${6 * unit}px;
`;

/**
 * Takes the width that the picture leaves, so that a long title wraps inside the row instead of
 * running out of it.
 */
const StyledTitles = styled.View`
  flex: 1;
`;

const StyledSmallTitle = styled(Text)`
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

/**
 * align-self keeps the badge as wide as its text, where the column would stretch it. On iOS a Text
 * clips its background to the rounded corners only with overflow hidden.
 */
const StyledBadge = styled(Text)`
  align-self: flex-start;
  margin-top: ${2 * unit}px;
  padding: ${unit}px ${4 * unit}px;
  border-radius: ${5 * unit}px;
  overflow: hidden;
  color: ${colors.white.hex};
  background-color: ${colors.goldBackGround.hex};
  font-size: ${fontSizes.smallest.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

const StyledButton = styled.View`
  padding: ${5 * unit}px ${10 * unit}px ${8 * unit}px;
`;

/**
 * A plain object, since GradientText takes it through its style prop; flex-start keeps the title
 * from being stretched across the column.
 */
const titleStyle = {
  alignSelf: 'flex-start',
  fontSize: fontSizes.larger.pixels,
  fontWeight: fontWeights.moreBold.numerical,
} as const;
/**
 * The same 10 units at the sides as the heading and the button have, so that all three line up.
 */
const content = { paddingHorizontal: 10 * unit };
/**
 * Made once out here, so that each render hands on the same array.
 */
const gradient = [colors.quorelPurple.hex, colors.quorelPink.hex] as const;

interface ExplainingSheetProps {
  visible: boolean;
  onDismiss: () => void;
  picture: ImageSourcePropType;
  /** Above the title, in small. */
  caption: string;
  /**
   * Also serves as the name of the BottomSheet.
   */
  title: string;
  /** Whom it is for. */
  badge?: string;
  children: ReactNode;
}

/** Tells what something means that members haven't met before. */
export const ExplainingSheet = ({
  visible,
  onDismiss,
  picture,
  caption,
  title,
  badge,
  children,
}: ExplainingSheetProps) => (
  <BottomSheet isVisible={visible} onDismiss={onDismiss} name={title} hasGrip>
    <StyledTitleWrapper>
      <StyledPicture source={picture} />
      <StyledTitles>
        <StyledSmallTitle>{caption}</StyledSmallTitle>
        <GradientText colors={gradient} style={titleStyle}>
          {title}
        </GradientText>
        {badge && <StyledBadge>{badge}</StyledBadge>}
      </StyledTitles>
    </StyledTitleWrapper>
    <SheetScrollView contentContainerStyle={content}>{children}</SheetScrollView>
    <StyledButton>
      <NextButton onPress={onDismiss}>{t('rawMedia.userDetailModal.Close')}</NextButton>
    </StyledButton>
  </BottomSheet>
);
