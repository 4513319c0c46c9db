/*
 * Puts a titled card with rows of example pictures, a note and one button into a fading modal. The
 * caller holds the state: the card only reports presses on the backdrop or the button, and goes
 * when visible turns false. Captions travel as keys, which the text function turns into words
 * during rendering.
 */
import type { ReactNode } from 'react';
import { ScrollView, type ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { NextButton } from '@/components/NextButton/NextButton';
import { PictureExampleIconWithText } from '@/components/PictureExampleIconWithText/PictureExampleIconWithText';
import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * A ScrollView grows to fill its parent by default; flex-grow 0 keeps the card as high as its
 * content, and it scrolls only when room runs out. paddingHorizontal overrides padding at the
 * sides, so there are 10 units above and below but 4 left and right.
 */
const StyledCard = styled(ScrollView).attrs({
  contentContainerStyle: { padding: 10 * unit, paddingHorizontal: 4 * unit },
})`
  flex-grow: 0;
  max-width: 400px;
  margin: ${Layout.isSmallDevice ? 0 : 10 * unit}px;
  background-color: ${colors.white.hex};
  border-radius: ${10 * unit}px;
`;

const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  margin-bottom: ${10 * unit}px;
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

const StyledRow = styled.View`
  flex-direction: row;
  justify-content: center;
  margin-bottom: 20px;
`;

/**
 * Cells share the row evenly up to 54 units each; past that, the row centres them.
 */
const StyledCell = styled.View`
  flex: 1;
  max-width: ${54 * unit}px;
  padding: 0 ${2 * unit}px;
`;

const StyledNote = styled(Text).attrs(balanced)`
  margin: 0 ${6 * unit}px ${10 * unit}px;
  color: ${colors.secondaryText.hex};
  line-height: 21px;
  text-align: center;
`;

const StyledButton = styled(NextButton)`
  margin: 0 ${6 * unit}px;
`;

/**
 * The caption key is also the React key of its cell, so it must not occur twice in one row.
 */
export type Example = readonly [picture: ImageSourcePropType, captionKey: string];

interface ExamplesCardProps {
  visible: boolean;
  onBackdropPress: () => void;
  /** Called once it has gone. */
  onHidden?: () => void;
  /**
   * Heads the card and also names the modal.
   */
  title: string;
  /** Marks each picture as one not to take. */
  bad?: boolean;
  /** The text of a caption. */
  text: (captionKey: string) => string;
  /**
   * Each inner list is one row: [[a, b], [c]] gives a row of two cells and a row of one.
   */
  rows: readonly (readonly Example[])[];
  /** Names the first row. */
  rowTestID?: string;
  note: ReactNode;
  buttonText: string;
  /**
   * Doesn't close the card by itself; for that the caller has to turn visible false.
   */
  onButtonPress: () => void;
  /**
   * Lands on the button, not on the card.
   */
  testID?: string;
}

/** Shows which photos not to choose. */
export const ExamplesCard = ({
  visible,
  onBackdropPress,
  onHidden,
  title,
  bad = false,
  text,
  rows,
  rowTestID,
  note,
  buttonText,
  onButtonPress,
  testID,
}: ExamplesCardProps) => (
  <FadeModal name={title} isVisible={visible} onDismiss={onBackdropPress} onHidden={onHidden}>
    <StyledCard>
      <StyledTitle>{title}</StyledTitle>
      {rows.map((examples, row) => (
        <StyledRow key={row} testID={row === 0 ? rowTestID : undefined}>
          {examples.map(([picture, captionKey]) => (
            <StyledCell key={captionKey}>
              <PictureExampleIconWithText bad={bad} examplePicture={picture} text={text(captionKey)} />
            </StyledCell>
          ))}
        </StyledRow>
      ))}
      <StyledNote>{note}</StyledNote>
      <StyledButton onPress={onButtonPress} testID={testID}>
        {buttonText}
      </StyledButton>
    </StyledCard>
  </FadeModal>
);
