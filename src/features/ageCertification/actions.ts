/*
 * Names what can happen on the way to a proof of age. One group of actions asks for the status and
 * brings the answer or its failure, another sends the photo and tells how that went. Between them,
 * a photo can be kept in the store for the screen that sends it.
 */
import type { ActionsOf } from '@/workflow/actionsOf';

import type { AgeDocument } from './records';

/**
 * `as const` keeps each value a literal type, by which the reducer's `switch` tells which fields
 * an action has.
 */
export const ActionType = {
  AgeCertificationStatusRequested: 'AgeCertificationStatusRequested',
  AgeCertificationStatusRequestSucceeded: 'AgeCertificationStatusRequestSucceeded',
  AgeCertificationStatusRequestFailed: 'AgeCertificationStatusRequestFailed',
  KeepAgeCertificationDocument: 'KeepAgeCertificationDocument',
  UploadAgeCertificationRequested: 'UploadAgeCertificationRequested',
  UploadAgeCertificationSucceeded: 'UploadAgeCertificationSucceeded',
  UploadAgeCertificationFailed: 'UploadAgeCertificationFailed',
} as const;

export const statusRequested = () => ({ type: ActionType.AgeCertificationStatusRequested });
/**
 * Any text will do as `status`: the reply's schema lists no fixed values.
 */
export const statusRequestSucceeded = (status: string) => ({
  type: ActionType.AgeCertificationStatusRequestSucceeded,
  status,
});
export const statusRequestFailed = () => ({ type: ActionType.AgeCertificationStatusRequestFailed });

/** Hands the photo to the screen that sends it; without one, it is forgotten. */
export const keepDocument = (document?: AgeDocument) => ({
  type: ActionType.KeepAgeCertificationDocument,
  document,
});

/** `base64` is the photo as a data address. */
export const uploadRequested = (base64: string, documentType: number, successCallback?: () => void) => ({
  type: ActionType.UploadAgeCertificationRequested,
  base64,
  documentType,
  successCallback,
});
export const uploadSucceeded = () => ({ type: ActionType.UploadAgeCertificationSucceeded });
export const uploadFailed = () => ({ type: ActionType.UploadAgeCertificationFailed });

export type AgeCertificationAction = ActionsOf<typeof import('./actions')>;
