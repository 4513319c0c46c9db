/** To which side a card is pulled or thrown; `DEFAULT` while it rests. */
export const SWIPE_DIRECTION = { LEFT: 'LEFT', RIGHT: 'RIGHT', DEFAULT: 'DEFAULT' } as const;
export type SwipeDirection = (typeof SWIPE_DIRECTION)[keyof typeof SWIPE_DIRECTION];
export type SwipeSide = Exclude<SwipeDirection, 'DEFAULT'>;
