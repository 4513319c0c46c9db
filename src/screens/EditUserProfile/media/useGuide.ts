import { useRef, useState } from 'react';

/** What a new picture or movie takes the place of; nothing where it is one more. */
export interface Target {
  /** Of a picture: its place. */
  slot?: number;
  movieId?: number;
}

/**
 * The card that shows what works. It is there to be read, or comes before something is picked. For what is picked
 * then, the place is fixed when the card opens, whatever arrives meanwhile.
 */
export function useGuide(pick: (target: Target) => void) {
  const [card, setCard] = useState<{ isVisible: boolean; target?: Target }>({ isVisible: false });
  const chosen = useRef<Target>(undefined);
  const close = () => setCard((last) => ({ ...last, isVisible: false }));
  return {
    read: () => setCard({ isVisible: true }),
    pickFor: (target: Target) => setCard({ isVisible: true, target }),
    guide: {
      isVisible: card.isVisible,
      isBeforeUpload: card.target !== undefined,
      onClose: close,
      onUpload: () => {
        chosen.current = card.target;
        close();
      },
      // Phones open no picker while a card is still leaving, and none opens once the screen has gone.
      onHidden: () => {
        const target = chosen.current;
        chosen.current = undefined;
        if (target) pick(target);
      },
    },
  };
}
