import type { ProfileItemChoice, SelectProfileItemType } from './records';

/** The choices with those ticked that the profile names; nothing when there is nothing to tick. */
export function initializeMultiSelectItems(
  item: SelectProfileItemType | undefined,
  choices: readonly ProfileItemChoice[] | undefined,
  current: readonly string[] = [],
  selected: readonly ProfileItemChoice[] | undefined = [],
): ProfileItemChoice[] | undefined {
  const isUntouched = selected.length === 0 && !choices?.some(({ isSelected }) => isSelected);
  if (!item || !choices?.length || !isUntouched || current.length === 0) return undefined;
  return choices.map((choice) => (current.includes(choice.name) ? { ...choice, isSelected: true } : choice));
}

/** What is chosen after a tap, from the choices as they were before it. */
export function updateSelectedItemList(
  tapped: ProfileItemChoice,
  choices: readonly ProfileItemChoice[],
): ProfileItemChoice[] {
  const selected = choices.filter(({ isSelected }) => isSelected);
  const others = selected.filter(({ id }) => id !== tapped.id);
  return others.length < selected.length ? others : [...selected, tapped];
}
