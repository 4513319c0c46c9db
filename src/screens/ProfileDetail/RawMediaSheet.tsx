import styled from 'styled-components/native';

import camera from '@assets/images/edit_profile/raw_media/camera.webp';

import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { GradientText } from '@/components/GradientText/GradientText';
import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const StyledContent = styled.View`
  padding: ${10 * unit}px;
`;

const StyledTitleWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  padding-bottom: ${8 * unit}px;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.dividerColor.hex};
`;

const StyledCamera = styled(Image)`
  width: ${24 * unit}px;
  height: ${24 * unit}px;
  margin-right: ${6 * unit}px;
`;

const StyledTitles = styled.View`
  flex: 1;
`;

const StyledSmallTitle = styled(Text)`
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
`;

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

const StyledCaption = styled(Text)`
  margin-top: ${8 * unit}px;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  line-height: ${12 * unit}px;
`;

const StyledRule = styled(Text)`
  margin: ${6 * unit}px 0 ${12 * unit}px;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

const title = {
  alignSelf: 'flex-start',
  fontSize: fontSizes.larger.pixels,
  fontWeight: fontWeights.moreBold.numerical,
} as const;

const text = (key: string) => t(`rawMedia.userDetailModal.${key}`);

/** Tells what unedited photos and movies are, and who may open them. */
export const RawMediaSheet = ({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) => (
  <BottomSheet isVisible={visible} onDismiss={onDismiss} name={text('Title')} hasGrip>
    <StyledContent>
      <StyledTitleWrapper>
        <StyledCamera source={camera} resizeMode="contain" />
        <StyledTitles>
          <StyledSmallTitle>{text('TitleCaption')}</StyledSmallTitle>
          <GradientText colors={[colors.quorelPurple.hex, colors.quorelPink.hex]} style={title}>
            {text('Title')}
          </GradientText>
          <StyledBadge>{text('GoldOnly')}</StyledBadge>
        </StyledTitles>
      </StyledTitleWrapper>
      <StyledCaption>{text('Caption')}</StyledCaption>
      <StyledRule>{text('Caption2')}</StyledRule>
      <NextButton onPress={onDismiss}>{text('Close')}</NextButton>
    </StyledContent>
  </BottomSheet>
);
