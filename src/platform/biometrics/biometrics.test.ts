/*
 * Drives recogniseOwner with a mocked expo-local-authentication whose answers come from one
 * mutable object, so each step changes a field and asks again.
 */
import { isSystemSheetOpen } from '../systemSheet/systemSheet';
import { recogniseOwner } from './biometrics';

const mockPhone = { isEnrolled: true, answers: true, onQuestion: () => {} };
jest.mock('expo-local-authentication', () => ({
  isEnrolledAsync: async () => mockPhone.isEnrolled,
  authenticateAsync: async () => {
    mockPhone.onQuestion();
    return { success: mockPhone.answers };
  },
}));

const texts = { reason: 'Open', cancel: 'Cancel' };

it('asks under the guard that keeps the client from locking itself, and only phones that know their owner', async () => {
  const guarded: boolean[] = [];
  // This runs inside the mocked authenticateAsync, so it records whether a system sheet counted as
  // open at the very moment of the question.
  mockPhone.onQuestion = () => void guarded.push(isSystemSheetOpen());
  await expect(recogniseOwner(texts)).resolves.toBe(true);
  expect(guarded).toEqual([true]);
  mockPhone.answers = false;
  await expect(recogniseOwner(texts)).resolves.toBe(false);
  // `answers` is true again, so the false that follows can only come from the missing enrolment.
  Object.assign(mockPhone, { isEnrolled: false, answers: true });
  await expect(recogniseOwner(texts)).resolves.toBe(false);
});
