/*
 * Names the actions around proving one's identity and builds them. Asking for the status and
 * uploading the documents each have a request, a success and a failure, while the remaining
 * actions carry what the member entered into the state.
 */
import type { ActionsOf } from '@/workflow/actionsOf';

import type { SelfCertificationInformation } from './records';

/**
 * `as const` keeps each name as its own literal type, which lets the reducer's switch tell from
 * `type` what else an action carries.
 */
export const ActionType = {
  SelfCertificationStatusRequested: 'SelfCertificationStatusRequested',
  SelfCertificationStatusRequestSucceeded: 'SelfCertificationStatusRequestSucceeded',
  SelfCertificationStatusRequestFailed: 'SelfCertificationStatusRequestFailed',
  KeepSelfCertificationInformation: 'KeepSelfCertificationInformation',
  UploadRequested: 'UploadRequested',
  UploadSucceeded: 'UploadSucceeded',
  UploadFailed: 'UploadFailed',
  UpdateName: 'UpdateName',
  UpdateBirthday: 'UpdateBirthday',
  UpdateAddress: 'UpdateAddress',
} as const;

export const selfCertStatusRequested = () => ({ type: ActionType.SelfCertificationStatusRequested });
export const statusRequestSucceeded = (status: string) => ({
  type: ActionType.SelfCertificationStatusRequestSucceeded,
  status,
});
export const statusRequestFailed = () => ({ type: ActionType.SelfCertificationStatusRequestFailed });

/** Hands what the member filled in to the screen that sends it; without it, all is forgotten. */
export const keepInformation = (information?: SelfCertificationInformation) => ({
  type: ActionType.KeepSelfCertificationInformation,
  information,
});

/**
 * The callback travels inside the action for whoever handles the upload; the reducer takes neither
 * it nor the information from here.
 */
export const uploadRequested = (information: SelfCertificationInformation, successCallback?: () => void) => ({
  type: ActionType.UploadRequested,
  information,
  successCallback,
});
export const uploadSucceeded = () => ({ type: ActionType.UploadSucceeded });
export const uploadFailed = () => ({ type: ActionType.UploadFailed });

export const updateName = (name: string) => ({ type: ActionType.UpdateName, name });
export const updateBirthday = (birthday: string) => ({ type: ActionType.UpdateBirthday, birthday });
export const updateAddress = (address: string) => ({ type: ActionType.UpdateAddress, address });

/**
 * Derived from this module's own exports through a type-only import, which is gone at run time and
 * so makes no circular loading.
 */
export type SelfCertificationAction = ActionsOf<typeof import('./actions')>;
