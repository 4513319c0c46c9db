/*
 * Sets the spacing around a registration step and its progress bar in multiples of baseSize, so
 * that it shrinks on small devices.
 */
import styled from 'styled-components/native';

import { ProgressBar } from '@/components/ProgressBar/ProgressBar';
import { SceneContainer } from '@/components/SceneContainer/SceneContainer';

import { baseSize } from './baseSize';

export const StyledWrapper = styled(SceneContainer)`
  padding-top: ${15 * baseSize}px;
  padding-bottom: ${10 * baseSize}px;
`;

export const StyledProgressBar = styled(ProgressBar)`
  margin: 0 ${15 * baseSize}px ${10 * baseSize}px ${15 * baseSize}px;
`;
