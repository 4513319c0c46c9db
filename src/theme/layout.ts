import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** Taken once at the start: a later rotation or resize doesn't change it. */
export const Layout = {
  screen: { width, height },
  isSmallDevice: width < 375,
  isLargerDevice: width >= 414 && height >= 896,
  PADDING_HORIZONTAL: 15,
} as const;

export default Layout;
