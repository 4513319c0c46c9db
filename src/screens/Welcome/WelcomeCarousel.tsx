import { useCallback } from 'react';
import { TabView, type SceneRendererProps } from 'react-native-tab-view';

import { RouteName } from '@/routes/routeName';
import { Layout } from '@/theme/layout';

import { slides } from './Slides';
import { StyledSlide } from './slideStyles';

interface Props {
  activeSlide: number;
  onSlide: (slide: number) => void;
  /** How much of the lower edge the buttons cover. */
  covered: number;
}

const routes = slides.map((_, index) => ({ key: `${RouteName.Welcome}-${index}`, index }));
type Scene = SceneRendererProps & { route: (typeof routes)[number] };

const noBar = () => null;

/**
 * The promises of the service, one beside the other. No navigator of its own: the slides would write the
 * stored navigation state every few seconds.
 */
export function WelcomeCarousel({ activeSlide, onSlide, covered }: Props) {
  const renderScene = useCallback(
    ({ route }: Scene) => {
      const Slide = slides[route.index];
      return <StyledSlide $clear={covered}>{Slide && <Slide />}</StyledSlide>;
    },
    [covered],
  );
  return (
    <TabView
      navigationState={{ index: activeSlide, routes }}
      onIndexChange={onSlide}
      renderScene={renderScene}
      renderTabBar={noBar}
      initialLayout={Layout.screen}
      lazy
      lazyPreloadDistance={1}
      // Otherwise each slide would close the keyboard of the screen that lies over this one.
      keyboardDismissMode="none"
    />
  );
}
