import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  IncomeCertificationStatusRequested: 'IncomeCertificationStatusRequested',
  IncomeCertificationStatusRequestSucceeded: 'IncomrCertificationStatusRequestSucceeded',
  IncomeCertificationStatusRequestFailed: 'IncomeCertificationStatusRequestFailed',
  KeepIncomeCertificationDocument: 'KeepIncomeCertificationDocument',
  UploadIncomeCertificationRequested: 'UploadIncomeCertificationRequested',
  UploadIncomeCertificationSucceeded: 'UploadIncomeCertificationSucceeded',
  UploadIncomeCertificationFailed: 'UploadIncomeCertificationFailed',
} as const;

export const statusRequested = () => ({ type: ActionType.IncomeCertificationStatusRequested });
export const statusRequestSucceeded = (status: string) => ({
  type: ActionType.IncomeCertificationStatusRequestSucceeded,
  status,
});
export const statusRequestFailed = () => ({ type: ActionType.IncomeCertificationStatusRequestFailed });

/** Hands the photo, a data address, to the screen that sends it; without one, it is forgotten. */
export const keepDocument = (imageSource?: string) => ({
  type: ActionType.KeepIncomeCertificationDocument,
  imageSource,
});

export const uploadRequested = (base64: string, successCallback?: () => void) => ({
  type: ActionType.UploadIncomeCertificationRequested,
  base64,
  successCallback,
});
export const uploadSucceeded = () => ({ type: ActionType.UploadIncomeCertificationSucceeded });
export const uploadFailed = () => ({ type: ActionType.UploadIncomeCertificationFailed });

export type IncomeCertificationAction = ActionsOf<typeof import('./actions')>;
