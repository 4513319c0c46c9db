/*
 * Draws a white search field whose text is kept by its parent, and a locked twin of the same look.
 * Typing goes out through `onChangeText`, and the new text shows once it comes back as `value`. A
 * button for clearing lies over the right end while there is text. The locked twin shares the
 * wrapper and the input, but takes no touches and has neither the button nor the bar for the
 * keyboard.
 */
import { Image } from 'react-native';
import styled from 'styled-components/native';

import closer from '@assets/icons/closer/closer.webp';

import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { Pressable } from '@/components/Pressable/Pressable';
import { TextInput } from '@/components/TextInput/TextInput';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes } = theme;

/**
 * The input finds its keyboard bar by this id, so both must be given the same one.
 */
const accessoryId = 'inputAccessoryView';

export const StyledTextInputWrapper = styled.View`
  height: ${24 * unit}px;
  flex-direction: row;
  align-items: center;
  background-color: ${colors.white.hex};
  border-radius: ${4 * unit}px;
  box-shadow: ${theme.boxShadow.general};
  elevation: 10;
`;

const StyledTextInput = styled(TextInput)`
  /* As large as the white field, so that a browser's ring lies around it. */
  width: 100%;
  height: 100%;
  padding: 0 ${22 * unit}px 0 ${5 * unit}px;
  border-radius: ${4 * unit}px;
  font-size: ${fontSizes.small.pixels}px;
`;

/**
 * Lies over the input, whose right padding of 22 units keeps the text from running beneath it. The
 * icon stands 5 units from the edge; the width of at least 44px is there for the finger.
 */
const StyledClearButton = styled(Pressable)`
  position: absolute;
  right: 0;
  min-width: 44px;
  height: 100%;
  align-items: flex-end;
  justify-content: center;
  padding: 0 ${5 * unit}px 0 ${10 * unit}px;
`;

export interface SearchTextInputProps {
  value: string;
  placeholder?: string;
  /** Its placeholder, where it has one. */
  accessibilityLabel?: string;
  onChangeText: (text: string) => void;
  /**
   * Has to make `value` the empty string; the button goes away only then.
   */
  onClearText: () => void;
}

/** The free word to search for. Shows exactly `value`; the screen keeps it. */
export function SearchTextInput({
  value,
  placeholder,
  accessibilityLabel = placeholder,
  onChangeText,
  onClearText,
}: SearchTextInputProps) {
  // Only the empty string hides the button: a single space is text too and can be cleared.
  return (
    <StyledTextInputWrapper>
      <StyledTextInput
        value={value}
        placeholder={placeholder}
        accessibilityLabel={accessibilityLabel}
        inputAccessoryViewID={accessoryId}
        onChangeText={onChangeText}
      />
      {value !== '' && (
        <StyledClearButton accessibilityLabel={t('modalPopUp.Reset')} onPress={onClearText}>
          <Image source={closer} />
        </StyledClearButton>
      )}
      <KeyboardDoneBar nativeID={accessoryId} />
    </StyledTextInputWrapper>
  );
}

/** The field's look where the free word is locked: a tap reaches what lies around it. */
export const StyledUnableTextInput = () => (
  <StyledTextInputWrapper pointerEvents="none">
    <StyledTextInput editable={false} placeholder={t('searchFilter.otherProfile.FreeWriting')} />
  </StyledTextInputWrapper>
);
