/** What scrolls in a browser; its types are no part of the project. */
declare module 'react-native-web/dist/exports/ScrollView/ScrollViewBase' {
  import type { ComponentType } from 'react';
  import type { ScrollViewProps } from 'react-native';

  const ScrollViewBase: ComponentType<ScrollViewProps>;
  export default ScrollViewBase;
}
