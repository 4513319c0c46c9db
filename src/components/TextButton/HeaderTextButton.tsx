import { Platform } from 'react-native';

import { theme, unit } from '@/theme/theme';

import { TextButton, type TextButtonProps } from './TextButton';

/** Phones keep a header's buttons off the edge by themselves. */
const style = Platform.select({ web: { paddingHorizontal: unit * 10 } });

/** A word at the right end of a header, as large as its title. */
export const HeaderTextButton = (props: TextButtonProps) => (
  <TextButton size={theme.fontSizes.small.pixels} {...props} style={[style, props.style]} />
);
