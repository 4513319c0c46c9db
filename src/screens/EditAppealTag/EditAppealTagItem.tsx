/*
 * Draws one tag as a square picture with its name on top and a label below that says whether it is
 * added. The whole item takes the press, as the button inside is a plain view; what the press does
 * is up to the parent.
 */
import shadow from '@assets/icons/genre/genre_shadow.webp';

import { fittedWordSize } from '@/components/fittedFontSize';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import {
  nameRoom,
  StyledButton,
  StyledButtonText,
  StyledItem,
  StyledLayer,
  StyledName,
  StyledPictureBox,
} from './styles';

interface EditAppealTagItemProps {
  genreName: string;
  image: { uri: string };
  isAdded: boolean;
  onPress: () => void;
}

/** One tag, and whether the member shows it. */
export function EditAppealTagItem({ genreName, image, isAdded, onPress }: EditAppealTagItemProps) {
  // Used twice, on the button and in the accessibility label, so what is read out agrees with what
  // is seen.
  const label = t(isAdded ? 'appealTag.Added' : 'appealTag.Add');
  return (
    <StyledItem accessibilityLabel={`${genreName}, ${label}`} onPress={onPress}>
      <StyledPictureBox>
        <StyledLayer source={image} />
        <StyledLayer source={shadow} />
        <StyledName style={{ fontSize: fittedWordSize(genreName, nameRoom, theme.fontSizes.small.pixels) }}>
          {genreName}
        </StyledName>
      </StyledPictureBox>
      <StyledButton>
        <StyledButtonText $isAdded={isAdded}>{label}</StyledButtonText>
      </StyledButton>
    </StyledItem>
  );
}
