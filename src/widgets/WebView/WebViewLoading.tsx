import { View } from 'react-native';

import { theme, unit } from '@/theme/theme';

interface Props {
  /** From 0 to 1. */
  percent: number;
  /** In base units. */
  height?: number;
  progressBarColor?: string;
}

/** A thin bar that grows over the page while it loads. */
export const WebViewLoading = ({
  percent,
  height = 1.25,
  progressBarColor = theme.colors.loadingBlue.hex,
}: Props) => (
  <View
    accessibilityRole="progressbar"
    style={{
      position: 'absolute',
      top: 0,
      left: 0,
      zIndex: 1,
      width: `${percent * 100}%`,
      height: unit * height,
      backgroundColor: progressBarColor,
    }}
  />
);
