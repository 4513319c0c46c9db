/*
 * Holds the parts that the media sections share: a heading, a sideways scrolling row, tiles to add
 * or show media, and the link to an explanation. They keep no state and report presses to the
 * parent. The review status becomes words in a single place, reviewText, which serves both what is
 * seen on a tile and what is read aloud.
 */
import type { ReactNode } from 'react';
import { ScrollView, type ImageSourcePropType } from 'react-native';

import plus from '@assets/icons/edit_profile/plus.webp';
import question from '@assets/icons/edit_profile/question.webp';

import { ReviewStatus } from '@/api/reviewStatus';
import { fittedWordSize } from '@/components/fittedFontSize';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { StyledCaption, StyledTitle } from '../styles';
import {
  StyledAddTile,
  StyledLearn,
  StyledLearnMark,
  StyledLearnText,
  StyledMediaHeading,
  StyledPicture,
  StyledPlus,
  StyledTile,
  StyledVeil,
  StyledVeilText,
  tilesStyle,
  veilRoom,
} from './styles';

/** What the owner learns of the review; nothing once all is well. */
export function reviewText(status: string | undefined): string | undefined {
  // Any other status, an unknown or missing one included, gives undefined, and callers then leave
  // the review out.
  if (status === ReviewStatus.Pending) return t('editUserProfile.Reviewing');
  return status === ReviewStatus.Rejected ? t('editUserProfile.Rejected') : undefined;
}

export const Heading = ({ title, caption }: { title: string; caption: string }) => (
  <StyledMediaHeading>
    <StyledTitle>{title}</StyledTitle>
    <StyledCaption>{caption}</StyledCaption>
  </StyledMediaHeading>
);

/** Square tiles side by side, which scroll sideways. */
export const Tiles = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={tilesStyle}>
    {children}
  </ScrollView>
);

interface TileProps {
  /** What a reading voice calls it. */
  name: string;
  onPress: () => void;
  testID?: string;
}

/**
 * Shows a plus and no words, so the name exists only as a label; a search by visible text won't
 * find this tile.
 */
export const AddTile = ({ name, onPress, testID }: TileProps) => (
  <StyledAddTile accessibilityLabel={name} onPress={onPress} testID={testID}>
    <StyledPlus source={plus} resizeMode="contain" />
  </StyledAddTile>
);

interface MediaTileProps extends TileProps {
  /**
   * When left out, no picture is drawn and the tile's grey background shows.
   */
  source?: ImageSourcePropType;
  status?: string;
  /** Also shows its name. */
  isNamed?: boolean;
}

/**
 * The veil covers the whole tile, so it appears only when there are words for it.
 */
export function MediaTile({ name, source, status, isNamed, onPress, testID }: MediaTileProps) {
  // The review wins over the name on the veil, even with isNamed, while the label holds both, such
  // as "name, review". The words are fitted to veilRoom: on a screen 380 wide with a unit of 1, a
  // tile is 116 wide and leaves 110 for them.
  const review = reviewText(status);
  const words = review ?? (isNamed ? name : undefined);
  return (
    <StyledTile
      accessibilityLabel={[name, review].filter(Boolean).join(', ')}
      onPress={onPress}
      testID={testID}
    >
      {source !== undefined && <StyledPicture source={source} />}
      {words !== undefined && (
        <StyledVeil>
          <StyledVeilText
            style={{ fontSize: fittedWordSize(words, veilRoom, theme.fontSizes.smaller.pixels) }}
          >
            {words}
          </StyledVeilText>
        </StyledVeil>
      )}
    </StyledTile>
  );
}

/** Leads to what explains a section. */
export const Learn = ({ text, onPress, testID }: { text: string; onPress: () => void; testID?: string }) => (
  <StyledLearn accessibilityLabel={text} onPress={onPress} testID={testID}>
    <StyledLearnMark source={question} />
    <StyledLearnText>{text}</StyledLearnText>
  </StyledLearn>
);
