import styled from 'styled-components/native';

import footer from '@assets/images/feedback/modal/footer.webp';
import top from '@assets/images/feedback/modal/top.webp';

import { Gender } from '@/api/gender';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { ExplainingSheet } from '@/components/ExplainingSheet/ExplainingSheet';
import { Text } from '@/components/Text/Text';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const StyledCaption = styled(Text)`
  margin-top: ${8 * unit}px;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  line-height: ${12 * unit}px;
`;

const StyledBetaText = styled(Text)`
  margin-top: ${3 * unit}px;
  color: ${colors.red.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

const StyledCaptionTitle = styled(StyledCaption)`
  font-weight: ${fontWeights.bold.numerical};
`;

const picture = { width: '80%', alignSelf: 'center', marginVertical: 8 * unit } as const;

const text = (key: string) => t(`feedbackCheck.modal.${key}`);

/** Tells where the date feedback comes from, and how to read it. */
export function FeedbackStatisticModal({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) {
  const isMan = useAppSelector(myProfileSelector)?.gender === Gender.Man;
  return (
    <ExplainingSheet
      visible={visible}
      onDismiss={onDismiss}
      picture={top}
      caption={text('TitleCaption')}
      title={text('Title')}
      badge={isMan ? t('profileDetail.pickedUpData.reviewTotal.OnlyGoldMember') : undefined}
    >
      <StyledCaption>{text('Caption')}</StyledCaption>
      <StyledBetaText>{text('Beta')}</StyledBetaText>
      <StyledCaptionTitle>{text('Title2')}</StyledCaptionTitle>
      <StyledCaption>{text('Caption2')}</StyledCaption>
      <FullWidthImage source={footer} style={picture} />
    </ExplainingSheet>
  );
}
