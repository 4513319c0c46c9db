import type { ComponentProps } from 'react';

import picture from '@assets/backgrounds/daily_pickup_modal.webp';

import { GeneralPurposeModal } from '@/components/GeneralPurposeModal/GeneralPurposeModal';

/** Offers the day's next cards. */
export const PurposeModal = (props: Omit<ComponentProps<typeof GeneralPurposeModal>, 'picture'>) => (
  <GeneralPurposeModal {...props} picture={picture} />
);
