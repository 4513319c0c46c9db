import type { PermissionKind, PermissionStatus } from '@/platform/permissions/contract';
import { permissions } from '@/platform/permissions/permissions';

/** Nothing when the phone doesn't say: the caller then stops what it was doing. */
export const checkPermission = (kind: PermissionKind): Promise<PermissionStatus | undefined> =>
  permissions.check(kind).catch(() => undefined);

export const requestPermission = (kind: PermissionKind): Promise<PermissionStatus> =>
  permissions.request(kind);
