import { Image, Keyboard, TextInput, TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';

import closer from '@assets/icons/closer/closer.webp';

import { CrossPlatformInputAccessoryView } from '@/components/CrossPlatformInputAccessoryView/CrossPlatformInputAccessoryView';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

const base = theme.sizes.base.pixels;
const { colors, fontSizes, fontWeights } = theme;

const accessoryId = 'inputAccessoryView';

export const StyledTextInputWrapper = styled.View`
  height: ${24 * base}px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding-left: ${5 * base}px;
  background-color: ${colors.white.hex};
  border-radius: ${4 * base}px;
  box-shadow: ${theme.boxShadow.general};
  elevation: 10;
`;

const StyledTextInput = styled(TextInput)`
  width: 90%;
  height: 100%;
  color: ${colors.primaryText.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

const StyledClearButton = styled(TouchableOpacity)`
  position: absolute;
  right: 0;
  min-width: 44px;
  height: 100%;
  align-items: flex-end;
  justify-content: center;
  padding: 0 ${5 * base}px 0 ${10 * base}px;
`;

const StyledInnerInputAccessoryViewButton = styled(TouchableOpacity)`
  align-items: flex-end;
  padding: ${6 * base}px ${8 * base}px;
  background-color: ${colors.keyboardBackground.hex};
`;

const StyledInnerInputAccessoryViewButtonText = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export interface SearchTextInputProps {
  value: string;
  placeholder?: string;
  onChangeText: (text: string) => void;
  onClearText: () => void;
}

/** The free word to search for. Shows exactly `value`; the screen keeps it. */
export function SearchTextInput({ value, placeholder, onChangeText, onClearText }: SearchTextInputProps) {
  return (
    <StyledTextInputWrapper>
      <StyledTextInput
        value={value}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        placeholderTextColor={colors.placeholder.hex}
        selectionColor={colors.quorelPurple.hex}
        inputAccessoryViewID={accessoryId}
        onChangeText={onChangeText}
      />
      {value !== '' && (
        <StyledClearButton
          accessibilityRole="button"
          accessibilityLabel={t('modalPopUp.Reset')}
          onPress={onClearText}
        >
          <Image source={closer} />
        </StyledClearButton>
      )}
      <CrossPlatformInputAccessoryView nativeID={accessoryId}>
        <StyledInnerInputAccessoryViewButton accessibilityRole="button" onPress={Keyboard.dismiss}>
          <StyledInnerInputAccessoryViewButtonText>
            {t('common.Done')}
          </StyledInnerInputAccessoryViewButtonText>
        </StyledInnerInputAccessoryViewButton>
      </CrossPlatformInputAccessoryView>
    </StyledTextInputWrapper>
  );
}

/** The field's look where the free word is locked: a tap reaches what lies around it. */
export const StyledUnableTextInput = () => (
  <StyledTextInputWrapper pointerEvents="none">
    <StyledTextInput
      editable={false}
      placeholder={t('searchFilter.otherProfile.FreeWriting')}
      placeholderTextColor={colors.placeholder.hex}
    />
  </StyledTextInputWrapper>
);
