import styled from 'styled-components/native';

import unticked from '@assets/icons/chat/ask-every-time-checkbox-off.webp';
import ticked from '@assets/icons/chat/ask-every-time-checkbox-on.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { unit } from '@/theme/theme';

const StyledRow = styled(Pressable)`
  min-height: 44px;
  margin-top: ${4 * unit}px;
  padding: 0 ${5 * unit}px;
  flex-direction: row;
  align-items: center;
`;
const StyledTick = styled(Image)`
  width: ${9 * unit}px;
  height: ${9 * unit}px;
  margin-right: ${3 * unit}px;
`;

interface TickRowProps {
  text: string;
  isTicked: boolean;
  onPress: () => void;
  testID?: string;
}

/** Below a card's buttons: whether it is to be shown again. */
export const TickRow = ({ text, isTicked, onPress, testID }: TickRowProps) => (
  <StyledRow role="checkbox" aria-checked={isTicked} onPress={onPress} testID={testID}>
    <StyledTick source={isTicked ? ticked : unticked} />
    <Text>{text}</Text>
  </StyledRow>
);
