/*
 * Draws a menu row that can be pressed along its whole width: the title on the left, an arrow on
 * the right and, if asked for, an attention mark before the arrow. It keeps no state; the parent
 * decides on the mark and on what a press does.
 */
import { Image } from 'react-native';
import styled from 'styled-components/native';

import alert from '@assets/icons/alert/alert.webp';
import arrow from '@assets/icons/arrow-right.webp';

import { balanced } from '@/components/balanced';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

/**
 * The lower padding counts towards the 44px, so a one-line title is centred in what remains above
 * it.
 */
export const StyledSettingsOptionContainer = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 44px;
  padding-bottom: ${10 * unit}px;
`;

/**
 * Long titles wrap, as the images beside them do not shrink.
 */
export const StyledSettingsTitle = styled(Text).attrs(balanced)`
  flex-shrink: 1;
  font-family: ${theme.fontWeights.regular.fontName};
  font-size: ${theme.fontSizes.small.pixels - 1}px;
`;

export const StyledImageWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  margin-right: ${5 * unit}px;
`;

export interface SettingsOptionProps {
  /**
   * Shown as it is, so it has to be translated already.
   */
  settingsName: string;
  onPress: () => void;
  testID?: string;
  /** Shows the attention mark. */
  activated?: boolean;
}

/** One row of a settings menu. */
export function SettingsOption({ settingsName, onPress, testID, activated = false }: SettingsOptionProps) {
  return (
    <StyledSettingsOptionContainer onPress={onPress} testID={testID}>
      <StyledSettingsTitle>{settingsName}</StyledSettingsTitle>
      <StyledImageWrapper>
        {activated && (
          <Image
            source={alert}
            resizeMode="contain"
            style={{ width: 7.5 * unit, height: 7.5 * unit, marginRight: 3 * unit }}
          />
        )}
        <Image source={arrow} resizeMode="contain" style={{ width: 6.5 * unit, height: 6.5 * unit }} />
      </StyledImageWrapper>
    </StyledSettingsOptionContainer>
  );
}
