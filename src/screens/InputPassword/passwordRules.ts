import { z } from 'zod';

import { t } from '@/localization/translate';

const least = 8;
const allowed = /^[A-Za-z0-9!#$%&()*+,.:;=?[\]^_{}@-]*$/;

/** What the service takes as a new password. The texts are those below the confirmation. */
const newPassword = () =>
  z
    .string()
    .min(least, t('settings.passwordSetting.DescriptionText'))
    .regex(allowed, t('settings.passwordSetting.AllowedCharacters'));

export const passwordSchema = () =>
  z
    .object({
      currentPassword: z.string().min(least),
      password: newPassword(),
      confirmPassword: newPassword(),
    })
    .refine(({ password, confirmPassword }) => password === confirmPassword, {
      path: ['confirmPassword'],
      error: t('settings.passwordSetting.PasswordError'),
      // Also while another field breaks a rule of its own.
      when: () => true,
    });

/**
 * Whether the line below the confirmation gives the general hint rather than what is wrong: until the
 * confirmation has once been as long as it must be, and again when it is emptied.
 */
export const showsHint = (confirmation: string, before: boolean): boolean =>
  confirmation === '' || (before && confirmation.length < least);
