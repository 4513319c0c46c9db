/*
 * Fills an ExplainingSheet with fixed texts and pictures on raw photos and movies: a caption, two
 * blocks with an icon, and a row of samples. It keeps no state; the parent holds isVisible and
 * must clear it in onDismiss for the sheet to close.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';

import camera from '@assets/images/edit_profile/raw_media/camera.webp';
import cash from '@assets/images/edit_profile/raw_media/cash.webp';
import check from '@assets/images/edit_profile/raw_media/check.webp';
import sample1 from '@assets/images/edit_profile/raw_media/sample1.webp';
import sample2 from '@assets/images/edit_profile/raw_media/sample2.webp';
import sample3 from '@assets/images/edit_profile/raw_media/sample3.webp';

import { ExplainingSheet } from '@/components/ExplainingSheet/ExplainingSheet';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * The base of the other text styles here, so a change of colour, size or line height reaches the
 * captions, block titles and samples title too.
 */
const StyledText = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${11 * unit}px;
`;

const StyledCaption = styled(StyledText)`
  margin-top: ${8 * unit}px;
`;

const StyledBlockTitle = styled.View`
  flex-direction: row;
  align-items: center;
  margin: ${10 * unit}px 0 ${3 * unit}px;
`;

/**
 * Native text doesn't shrink in a row by default; this lets a long title wrap beside the icon and
 * not run past the edge.
 */
const StyledBold = styled(StyledText)`
  flex-shrink: 1;
  font-weight: ${fontWeights.bold.numerical};
`;

const StyledIcon = styled(Image)`
  width: ${12 * unit}px;
  height: ${12 * unit}px;
  margin-right: ${4 * unit}px;
`;

const StyledSamplesTitle = styled(StyledBold)`
  margin: ${12 * unit}px 0 ${5 * unit}px;
  text-align: center;
`;

const StyledSamples = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

/**
 * Three samples take 90% of the row, and space-between splits the remaining 10% into two gaps of
 * 5%. A fourth would need a smaller width.
 */
const StyledSample = styled(Image)`
  width: 30%;
  aspect-ratio: 1;
  border-radius: ${4 * unit}px;
`;

/**
 * The sheet's own title and caption have keys without a number, so the numbered blocks start at 2:
 * the check icon at index 0 takes Title2 and Caption2, the cash icon at index 1 Title3 and
 * Caption3. Reordering the icons therefore pairs them with other texts.
 */
const text = (key: string) => t(`rawMedia.editUserProfileModal.${key}`);
/** Tells what photos and movies straight from the camera are good for. */
export const RawMediaGuide = ({ isVisible, onDismiss }: { isVisible: boolean; onDismiss: () => void }) => (
  <ExplainingSheet
    visible={isVisible}
    onDismiss={onDismiss}
    picture={camera}
    caption={text('TitleCaption')}
    title={text('Title')}
  >
    <StyledCaption>{text('Caption')}</StyledCaption>
    {([check, cash] as const).map((icon, index) => (
      <View key={icon}>
        <StyledBlockTitle>
          <StyledIcon source={icon} resizeMode="contain" />
          <StyledBold>{text(`Title${index + 2}`)}</StyledBold>
        </StyledBlockTitle>
        <StyledText>{text(`Caption${index + 2}`)}</StyledText>
      </View>
    ))}
    <StyledSamplesTitle>{text('OkSamples')}</StyledSamplesTitle>
    <StyledSamples>
      {[sample1, sample2, sample3].map((sample) => (
        <StyledSample key={sample} source={sample} />
      ))}
    </StyledSamples>
  </ExplainingSheet>
);
