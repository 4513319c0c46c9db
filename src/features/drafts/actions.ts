import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = { KeepDraft: 'KeepDraft' } as const;

/** The forms whose entries are kept. */
export type DraftedForm =
  | 'profileText'
  | 'report'
  | 'memo'
  | 'bulkMessage'
  | 'messageTemplates'
  | 'identity'
  | 'meetUpPost'
  | 'instantDate'
  | 'likeWithMessage'
  | 'lookAtMeForm'
  | 'schedule'
  | 'newSchedule';

/** A form, and where it has several, what this one is about: "memo/8". */
export type DraftKey = DraftedForm | `${DraftedForm}/${string | number}`;

/** What a form holds unsaved as it goes away, in plain values; nothing where that is given up. */
export const keepDraft = (key: DraftKey, entries: unknown) => ({
  type: ActionType.KeepDraft,
  key,
  entries,
});

export type DraftsAction = ActionsOf<typeof import('./actions')>;
