import styled from 'styled-components/native';

import camera from '@assets/images/edit_profile/raw_media/camera.webp';

import { ExplainingSheet } from '@/components/ExplainingSheet/ExplainingSheet';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const StyledCaption = styled(Text)`
  margin-top: ${8 * unit}px;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  line-height: ${12 * unit}px;
`;

const StyledRule = styled(Text)`
  margin-top: ${6 * unit}px;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

const text = (key: string) => t(`rawMedia.userDetailModal.${key}`);

/** Tells what unedited photos and movies are, and who may open them. */
export const RawMediaSheet = ({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) => (
  <ExplainingSheet
    visible={visible}
    onDismiss={onDismiss}
    picture={camera}
    caption={text('TitleCaption')}
    title={text('Title')}
    badge={text('GoldOnly')}
  >
    <StyledCaption>{text('Caption')}</StyledCaption>
    <StyledRule>{text('Caption2')}</StyledRule>
  </ExplainingSheet>
);
