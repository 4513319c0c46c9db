import { useTurningPage } from '@/components/Carousel/useTurningPage';

export const WelcomeSlide = { First: 0, Second: 1, Third: 2, Fourth: 3, Fifth: 4 } as const;
export const MaxSlideLength = 5;

const slideMs = 3500;

export const useActiveSlide = (isMoving: boolean) => useTurningPage(MaxSlideLength, slideMs, isMoving);
