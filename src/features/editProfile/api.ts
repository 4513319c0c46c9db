import type { AxiosResponse } from 'axios';
import { z } from 'zod';

import { sendLargeForm } from '@/api/largeForm';
import { camel, record, wire } from '@/api/record';
import { parseReply, parseRows, requireStatus, type Reply } from '@/api/reply';
import { memberRequest, type MemberCall } from '@/api/request';
import type { PickedMovie } from '@/platform/moviePicker/contract';

import { ProfileItemChoice, ProfileSchema } from './records';

const root = '/v1/users/me/profile';

const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const picture = (item: unknown) => ({ ...camel(item), image: camel(wire(item).image) });

export const parseMyProfileResponse = (reply: Reply) =>
  parseReply(reply, ProfileSchema, ({ profile, profile_images, profile_raw_images, genres }) => {
    const fields = camel(profile);
    return {
      ...fields,
      dream: camel(fields.dream),
      schoolName: camel(fields.schoolName),
      jobName: camel(fields.jobName),
      hobby: camel(fields.hobby),
      tweet: camel(fields.tweet),
      comment: camel(fields.comment),
      goodPlace: camel(fields.goodPlace),
      datePlace: camel(fields.datePlace),
      profileImages: list(profile_images).map(picture),
      profileRawImages: list(profile_raw_images).map(picture),
      genres: Array.isArray(genres) ? genres.map((item) => wire(item).genre) : undefined,
    };
  });

const SuccessSchema = record('Success', () => z.object({ result: z.literal(true), message: z.string() }));
export const parseSuccessResponse = (reply: Reply) => parseReply(reply, SuccessSchema);

/** The picker itself says when there are none. */
export const getChoices = (path: string) => memberRequest({ path, quiet: true });
export function parseChoicesResponse(reply: AxiosResponse<unknown>) {
  requireStatus(200, reply);
  return parseRows(reply, 'contents', ProfileItemChoice, (choice) => choice).rows;
}

/** One that got no answer may have been made all the same: members hear of it once that is known. */
const change = (call: MemberCall) => memberRequest({ ...call, quiet: true });

export const postProfile = (field: string, value: string) =>
  change({ path: `${root}/update`, multipart: { [field]: value, edit_type: 'update' } });

/** `birthday` is "YYYY-MM-DD". */
export const postBirthday = (birthday: string) =>
  change({ path: `${root}/birthday/update`, multipart: { birthday, edit_type: 'update' } });

type Kind = 'images' | 'movies';

const pathOf = (kind: Kind, targetSortOrder?: number) =>
  `${root}/${kind}/${targetSortOrder === undefined ? 'create' : 'update'}`;
const placeOf = (targetSortOrder?: number, isRaw?: boolean) => ({
  target_sort_order: targetSortOrder,
  is_raw: isRaw ? 1 : undefined,
});

/** The file travels as a data address; without a place it is added. */
export const postImage = (image: string, targetSortOrder?: number, isRaw?: boolean) =>
  change({
    path: pathOf('images', targetSortOrder),
    multipart: { image, ...placeOf(targetSortOrder, isRaw) },
  });
export const postMovie = ({ mime, read }: PickedMovie, targetSortOrder?: number, isRaw?: boolean) =>
  sendLargeForm({
    path: pathOf('movies', targetSortOrder),
    fields: placeOf(targetSortOrder, isRaw),
    large: {
      name: 'movie',
      async text(take) {
        await take(`data:${mime};base64,`);
        await read(take);
      },
    },
  });

export const postDeletion = (kind: Kind, targetSortOrder: number, isRaw?: boolean) =>
  change({
    path: `${root}/${kind}/delete`,
    multipart: placeOf(targetSortOrder, isRaw),
  });

export const postDeletionOfAllImages = () =>
  change({ path: `${root}/images/delete_all`, json: {}, tokenIn: 'body' });

export const postImageRole = (targetSortOrder: number, targetRole: number) =>
  change({
    path: `${root}/images/update_role`,
    multipart: { target_sort_order: targetSortOrder, target_role: targetRole },
  });
