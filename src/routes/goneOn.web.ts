import { windowLayers } from '@/platform/hosts/windowLayers';

/** Tells that the member does something else without leaving the screen: types, or opens what lies above all screens. */
export function onGoneOn(tell: () => void): () => void {
  // Switches and sliders only say that they have changed.
  const onInput = (event: Event) => 'inputType' in event && tell();
  // What comes unasked is opened by no press.
  const onPress = () => {
    if (!windowLayers.areOpen()) setTimeout(() => windowLayers.areOpen() && tell());
  };
  document.addEventListener('input', onInput, true);
  document.addEventListener('click', onPress, true);
  document.addEventListener('keyup', onPress, true);
  return () => {
    document.removeEventListener('input', onInput, true);
    document.removeEventListener('click', onPress, true);
    document.removeEventListener('keyup', onPress, true);
  };
}
