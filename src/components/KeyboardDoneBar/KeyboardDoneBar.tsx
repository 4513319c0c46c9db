import { Keyboard } from 'react-native';
import styled from 'styled-components/native';

import { CrossPlatformInputAccessoryView } from '@/components/CrossPlatformInputAccessoryView/CrossPlatformInputAccessoryView';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontWeights } = theme;

const StyledInnerInputAccessoryViewButton = styled(Pressable)`
  min-height: 44px;
  align-items: flex-end;
  justify-content: center;
  padding: 0 ${unit * 8}px;
  background-color: ${colors.keyboardBackground.hex};
`;

const StyledInnerInputAccessoryViewButtonText = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-weight: ${fontWeights.bold.numerical};
`;

/** On iPhones, whose number keyboards have no key to close them. `nativeID` is the inputs' accessory id. */
export const KeyboardDoneBar = ({ nativeID }: { nativeID: string }) => (
  <CrossPlatformInputAccessoryView nativeID={nativeID}>
    <StyledInnerInputAccessoryViewButton onPress={Keyboard.dismiss}>
      <StyledInnerInputAccessoryViewButtonText>{t('common.Done')}</StyledInnerInputAccessoryViewButtonText>
    </StyledInnerInputAccessoryViewButton>
  </CrossPlatformInputAccessoryView>
);
