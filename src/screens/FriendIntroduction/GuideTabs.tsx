/*
 * Shows the guide pictures in a carousel with a tab bar above it. One index, `front`, drives both:
 * a press on a tab moves the carousel, and a swipe reports back through `onSnapToItem` and moves
 * the highlight.
 */
import { useState } from 'react';

import { Carousel } from '@/components/Carousel/Carousel';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import type { Guides } from './guides';
import { guideHeight, StyledGuide, StyledTab, StyledTabBar, StyledTabPill, StyledTabText } from './styles';

const { quorelPink, quorelPurple, white } = theme.colors;
/**
 * The front tab runs from purple down to pink, slightly slanted. The back one repeats white
 * because a gradient takes at least two colours.
 */
const grounds = {
  front: { colors: [quorelPurple.hex, quorelPink.hex], start: { x: 0.5, y: 0 }, end: { x: 0.55, y: 1 } },
  back: { colors: [white.hex, white.hex] },
} as const;

/** How introducing a friend works, for friends of either sex. */
export function GuideTabs({ pictures }: Pick<Guides, 'pictures'>) {
  // An index into `pictures`. Starting at 0 opens the guide about friends of the member's own sex,
  // which `guidesFor` puts first.
  const [front, setFront] = useState(0);
  return (
    <>
      <StyledTabBar accessibilityRole="tablist">
        {pictures.map(({ label }, index) => (
          <StyledTab key={label} chosen={index === front} onPress={() => setFront(index)}>
            <StyledTabPill {...(index === front ? grounds.front : grounds.back)}>
              <StyledTabText $focused={index === front}>{t(`friendIntroduction.${label}`)}</StyledTabText>
            </StyledTabPill>
          </StyledTab>
        ))}
      </StyledTabBar>
      <Carousel
        page={front}
        onSnapToItem={setFront}
        style={{ height: guideHeight }}
        data={pictures.map(({ label, picture }) => (
          <StyledGuide key={label} source={picture} accessibilityLabel={t(`friendIntroduction.${label}`)} />
        ))}
      />
    </>
  );
}
