import { z } from 'zod';

import { record, wire } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { ProfileSchema } from './records';

const root = '/v1/users/me/profile';

export const getProfile = () => memberRequest({ path: root });

export const parseMyProfileResponse = (reply: Reply) =>
  parseReply(reply, ProfileSchema, ({ profile }) => {
    const { age, birthday, age_confirmed_at: ageConfirmedAt } = wire(profile);
    return { age, birthday, ageConfirmedAt };
  });

const SuccessSchema = record('Success', () => z.object({ result: z.literal(true), message: z.string() }));
export const parseSuccessResponse = (reply: Reply) => parseReply(reply, SuccessSchema);

/** `birthday` is "YYYY-MM-DD". */
export const postBirthday = (birthday: string) =>
  memberRequest({ path: `${root}/birthday/update`, multipart: { birthday, edit_type: 'update' } });

export const postPicture = (image: string, targetSortOrder?: number, isRaw?: boolean) =>
  memberRequest({
    path: `${root}/images/${targetSortOrder === undefined ? 'create' : 'update'}`,
    multipart: { image, target_sort_order: targetSortOrder, is_raw: isRaw ? 1 : undefined },
  });
