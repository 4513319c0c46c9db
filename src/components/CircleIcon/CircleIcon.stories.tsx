/*
 * A picture on a disc, alone and with a caption; the second story's opacity fades the disc only,
 * not the picture or the text.
 */
import heart from '@assets/icons/profile-detail/heart.webp';

import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';

import { CircleIcon } from './CircleIcon';

export const stories: Stories = {
  disc: () => <CircleIcon icon={heart} size={100} />,
  'translucent, with a caption': () => (
    <CircleIcon icon={heart} size={140} iconRatio={0.3} style={{ opacity: 0.3 }}>
      <Text>安心・Safe</Text>
    </CircleIcon>
  ),
};
