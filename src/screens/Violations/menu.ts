/*
 * Walks a tree of violation kinds, with the path so far kept in route parameters instead of state.
 * One function turns those ids into the list to show; the other adds the id of a tapped kind and
 * opens the next menu, or the form at a leaf.
 */
import type { Violation } from '@/features/violations/records';
import { openAnother } from '@/routes/navigateTo';
import type { RouteParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';

/** The kinds below a chosen one. */
export function getViolationsMenu(
  grandparentId: number | undefined,
  parentId: number | undefined,
  violations: readonly Violation[],
): readonly Violation[] {
  // An unknown id at either level gives an empty list instead of an error.
  const children = violations.find(({ id }) => id === grandparentId)?.children ?? [];
  return parentId === undefined ? children : (children.find(({ id }) => id === parentId)?.children ?? []);
}

type Origin = Omit<RouteParams['ViolationsMenu'], 'parentId'>;

/** Goes down one level, or to the form where there is none below. */
export function navigateToMenu({ id, children, optionalImageAttachment }: Violation, origin: Origin): void {
  if (children.length === 0) {
    openAnother(RouteName.ViolationsSubmission, { ...origin, violationId: id, optionalImageAttachment });
    return;
  }
  // The first choice fills grandparentId and the next one parentId. Choosing 3 and then 31 gives {
  // grandparentId: 3, parentId: 31 }, for which getViolationsMenu lists the children of 31.
  openAnother(
    RouteName.ViolationsMenu,
    origin.grandparentId === undefined
      ? { ...origin, grandparentId: id }
      : { ...origin, parentId: id, has3Categories: true },
  );
}
