import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Pressable } from '@/components/Pressable/Pressable';
import { unit } from '@/theme/theme';

export const StyledRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
`;

export const StyledHelpButton = styled(Pressable)`
  width: 44px;
  height: 44px;
  align-items: center;
  justify-content: center;
`;

export const StyledHelpIcon = styled(Image)`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
`;

export const StyledHelp = styled.View`
  width: 88%;
  max-width: ${180 * unit}px;
`;

export const StyledHelpImage = styled(Image)`
  width: 100%;
  aspect-ratio: 0.7522441651705566;
`;

/** Lies on the picture, which leaves room for it. */
export const StyledClose = styled(NextButton)`
  position: absolute;
  bottom: 5%;
  align-self: center;
  width: 80%;
`;
