import { ActionSheetHost } from '@/components/ActionSheetHost/ActionSheetHost';
import { AlertHost } from '@/components/AlertHost/AlertHost';

/** Draws what a browser has no such thing for. Mounted once, beside the navigator. */
export function PlatformHosts() {
  return (
    <>
      <ActionSheetHost />
      <AlertHost />
    </>
  );
}
