import { useEffect } from 'react';

import { detectedScreenshot } from '@/features/screenshotMonitoring/actions';
import { onScreenshot } from '@/platform/screenshots/screenshots';
import { useAppDispatch } from '@/store/hooks';

/** A member who copies the screen is told that others don't like it, and the service learns of it. */
export function useDetectScreenshot(): void {
  const dispatch = useAppDispatch();
  useEffect(() => onScreenshot(() => dispatch(detectedScreenshot())), [dispatch]);
}
