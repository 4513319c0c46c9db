import type { AlertButton } from '@/platform/alert/contract';
import { showAlert } from '@/platform/alert/alert';
import { permissions } from '@/platform/permissions/permissions';

import { checkCallsPermissions } from './checkCallsPermissions';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/permissions/permissions', () => ({
  permissions: { request: jest.fn(), openSettings: jest.fn() },
}));

it.each([
  ['voice', { microphone: 'granted' }, true],
  ['voice', { microphone: 'denied' }, false],
  ['video', { camera: 'granted', microphone: 'granted' }, true],
  ['video', { camera: 'blocked', microphone: 'granted' }, false],
  ['video', { camera: 'unavailable', microphone: 'unavailable' }, true],
  ['video', { camera: undefined, microphone: 'granted' }, false],
] as const)('a %s call with %j may begin: %s', async (callType, answers, mayBegin) => {
  const asked: string[] = [];
  jest.mocked(permissions.request).mockImplementation(async (kind) => {
    asked.push(kind);
    const answer = answers[kind as 'microphone'];
    if (!answer) throw new Error('the phone gave no answer');
    return answer;
  });
  await expect(checkCallsPermissions(callType)).resolves.toBe(mayBegin);
  expect(asked).toEqual(Object.keys(answers));
  expect(showAlert).toHaveBeenCalledTimes(mayBegin ? 0 : 1);
  const buttons = jest.mocked(showAlert).mock.lastCall?.[2] as AlertButton[] | undefined;
  buttons?.[1]?.onPress?.();
  expect(permissions.openSettings).toHaveBeenCalledTimes(mayBegin ? 0 : 1);
});
