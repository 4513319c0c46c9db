/** What scrolls in a browser; its types are no part of the project. */
declare module 'react-native-web/dist/exports/ScrollView/ScrollViewBase' {
  import type { ComponentType } from 'react';
  import type { ScrollViewProps } from 'react-native';

  const ScrollViewBase: ComponentType<ScrollViewProps>;
  export default ScrollViewBase;
}

declare module 'react-native-web/dist/modules/ImageLoader' {
  interface ImageLoader {
    /** Gives the number by which the request can be ended. */
    load: (uri: string, onLoad: (event: unknown) => void, onError: (event: Event) => void) => number;
    abort: (request: number) => void;
  }
  const loader: ImageLoader;
  export default loader;
}
