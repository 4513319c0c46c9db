/*
 * Shows the head of a card in two forms: with a line of detail below the title, and with a picture
 * passed as a child, which lands above the title.
 */
import heading from '@assets/backgrounds/age_certification/age_certification_heading.webp';

import type { Stories } from '@/catalogue/stories';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';

import { CardHead } from './CardHead';

export const stories: Stories = {
  'Title and detail': () => <CardHead title="Not allowed in a live" detail="So that everybody feels safe." />,
  'With a picture': () => (
    <CardHead title="First, your age check">
      <FullWidthImage source={heading} style={{ width: 140 }} />
    </CardHead>
  ),
};
