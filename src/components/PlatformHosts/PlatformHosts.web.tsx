import { useEffect, useLayoutEffect } from 'react';

import { ActionSheetHost } from '@/components/ActionSheetHost/ActionSheetHost';
import { AlertHost } from '@/components/AlertHost/AlertHost';
import { CropHost } from '@/components/PictureCropper/CropHost';
import { drawnSheets } from '@/platform/actionSheet/drawnSheets';
import { drawnAlerts } from '@/platform/alert/drawnAlerts';
import { onBackButton } from '@/platform/backButton/backButton';
import { navigationRef } from '@/routes/navigationRef';
import { theme } from '@/theme/theme';

import { pressByKey } from './pressByKey';
import { UnderWaySign } from './UnderWaySign';
import { useFirst } from './useFirst';
import { useLast } from './useLast';

/**
 * What is smaller than a finger reacts a little around its edges as well: the toolkit's `hitSlop` does
 * nothing in a browser. The keyboard's place has our colour, and none where it only rests between buttons.
 * Rows reach to the window's edge, so theirs lies within. A component's own styles go first.
 */
const looks = `
:is([role="button"], [role="link"], [role="checkbox"], [role="radio"])::before {
  content: "";
  position: absolute;
  z-index: -1;
  inset: max(-12px, min(0px, (100% - 44px) / 2));
}
:is([role="button"], [role="link"], [role="checkbox"], [role="radio"]) { -webkit-user-select: none; user-select: none; }
input[role="switch"] { inset: calc((100% - 44px) / 2); width: auto; height: auto; min-width: 44px; min-height: 44px; }
:where(:focus-visible) { outline: 2px solid ${theme.colors.quorelPurple.hex}; outline-offset: 2px; }
[tabindex="-1"]:focus-visible { outline: none; }
:where([role="checkbox"], [role="radio"], [role="tab"]):focus-visible { outline-offset: -2px; }
`;

/** On phones the navigator listens to the back button by itself. */
function goBack(): boolean {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** Draws what a browser has no such thing for. Mounted once, beside the navigator. */
export function PlatformHosts() {
  // Their code runs when there is first something to show, and they stay: what is answered still fades.
  const hasSheet = useLast(useFirst(drawnSheets)) !== undefined;
  const hasAlert = useLast(useFirst(drawnAlerts)) !== undefined;
  useEffect(pressByKey, []);
  // Earlier than any screen, as the latest to listen is asked first.
  useLayoutEffect(() => onBackButton(goBack), []);
  return (
    <>
      <style>{looks}</style>
      <CropHost />
      <UnderWaySign />
      {hasSheet && <ActionSheetHost />}
      {hasAlert && <AlertHost />}
    </>
  );
}
