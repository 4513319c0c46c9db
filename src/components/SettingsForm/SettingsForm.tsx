/*
 * Frames a settings screen: the fields passed as children scroll together with one button below
 * them, and an indicator follows `loading`. It holds no values itself; the screen owns the form
 * and does the sending in `onSubmit`. The exported pieces give the title, input and remark of each
 * group their common look.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { Input } from '@/components/Input/Input';
import { NextButton } from '@/components/NextButton/NextButton';
import { SettingsMainContainer } from '@/components/SettingsMainContainer/SettingsMainContainer';
import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export interface SettingsFormProps {
  children: ReactNode;
  /** The one button, at the lower edge. */
  buttonText: string;
  onSubmit: () => void;
  disabled?: boolean;
  /**
   * Goes to the indicator; the button goes by `disabled`.
   */
  loading?: boolean;
  testID?: string;
}

/**
 * `flexGrow` makes the content at least as high as the scroller. Without it a short form would
 * leave the foot nothing to grow into, and the button would stand right below the fields.
 */
const StyledScroller = styled(ScrollView).attrs({
  // A tap beside the inputs closes the keyboard, one on the button is a press.
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { flexGrow: 1, padding: unit * 10 },
})`
  flex: 1;
`;

/**
 * Takes the height that the fields leave over and puts the button at its end. In a long form
 * nothing is left over, and the button follows the fields after 16 units.
 */
const StyledFoot = styled.View`
  flex-grow: 1;
  justify-content: flex-end;
  padding-top: ${unit * 16}px;
`;

export const StyledFormGroup = styled.View`
  margin-bottom: ${unit * 15}px;
`;

export const StyledFormTitle = styled(Text).attrs(balanced)`
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/**
 * The font size is chosen once, when the module loads.
 */
export const StyledFormInput = styled(Input).attrs({ selectionColor: colors.quorelPurple.hex })`
  min-height: ${unit * 25}px;
  margin-top: ${unit * 6}px;
  /* Narrow phones show the whole hint. */
  font-size: ${(Layout.isSmallDevice ? fontSizes.small : fontSizes.medium).pixels}px;
`;

/**
 * React Native takes line heights as lengths, not factors, so the 1.5 is multiplied out here.
 */
export const StyledFormRemark = styled(Text)`
  margin-top: ${unit * 5}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${fontSizes.smaller.pixels * 1.5}px;
`;

/** A settings screen that sends what was typed. */
export const SettingsForm = ({
  children,
  buttonText,
  onSubmit,
  disabled = false,
  loading = false,
  testID,
}: SettingsFormProps) => (
  <SettingsMainContainer testID={testID}>
    <StyledScroller>
      {children}
      <StyledFoot>
        <NextButton disabled={disabled} onPress={onSubmit}>
          {buttonText}
        </NextButton>
      </StyledFoot>
    </StyledScroller>
    <DarkIndicator loading={loading} />
  </SettingsMainContainer>
);
