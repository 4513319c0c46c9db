import { useEffect, useState } from 'react';

export const WelcomeSlide = { First: 0, Second: 1, Third: 2, Fourth: 3, Fifth: 4 } as const;
export type WelcomeSlide = (typeof WelcomeSlide)[keyof typeof WelcomeSlide];
export const MaxSlideLength = 5;

const slideMs = 3500;

/** The slide in front. The next one follows by itself, counted from the last change, whoever made it. */
export function useActiveSlide(isMoving: boolean) {
  const [activeSlide, setActiveSlide] = useState<number>(WelcomeSlide.First);
  useEffect(() => {
    if (!isMoving) return undefined;
    const timer = setTimeout(() => setActiveSlide((activeSlide + 1) % MaxSlideLength), slideMs);
    return () => clearTimeout(timer);
  }, [activeSlide, isMoving]);
  return [activeSlide, setActiveSlide] as const;
}
