import { Platform } from 'react-native';

import { unit } from '@/theme/theme';

import { TextButton, type TextButtonProps } from './TextButton';

/** Phones keep a header's buttons off the edge by themselves. */
const style = Platform.select({ web: { paddingHorizontal: unit * 10 } });

/** A word at the right end of a header. */
export const HeaderTextButton = (props: TextButtonProps) => (
  <TextButton {...props} style={[style, props.style]} />
);
