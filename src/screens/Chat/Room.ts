import { createContext } from 'react';

import type { Partner } from '@/widgets/ChatHeader/openPartner';

/** What all messages of a room share. It changes only when something about the partner does. */
export interface Room {
  roomId: string;
  partner: Partner;
  /** Shows a photo over the whole screen. */
  showImage: (url: string) => void;
  /** For messages that only paying members can read. */
  offerPlan: () => void;
}

const ignore = () => undefined;

export const RoomContext = createContext<Room>({
  roomId: '',
  partner: {},
  showImage: ignore,
  offerPlan: ignore,
});
