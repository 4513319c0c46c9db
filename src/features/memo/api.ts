/*
 * Builds the requests about memos and turns the replies into records. A single memo and the list
 * come from the same path, told apart by the query, so one parser reads both. The functions only
 * describe or parse; the saga makes the calls and decides what an empty or unreadable answer
 * means.
 */
import dayjs from 'dayjs';

import { blockAssociationWithUserObject } from '@/api/profileRecords';
import { wire, type Wire } from '@/api/record';
import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import type { MemoSave } from './actions';
import { MemoCategoryRecord, MemoRecord } from './records';

export const fetchMemoCategories = () =>
  memberRequest({ path: '/v2/users/get_memo_categories', quiet: true });
export const parseFetchMemoCategoriesResponse = (reply: Reply) =>
  parseRows(reply, 'contents', MemoCategoryRecord).rows;

/**
 * Exported for the saga, which stamps an edited memo itself and has to match the times that came
 * from the service.
 */
export const updatedAtFormat = 'M/D HH:mm';

/** The service sends "2023-03-04 09:05:00 +0900"; members read the time of day as it stands there. */
const shownTime = (sent: unknown) =>
  typeof sent === 'string' ? dayjs(sent.split(' ').slice(0, 2).join(' ')).format(updatedAtFormat) : undefined;

/**
 * Names the fields of a row as `MemoRecord` wants them. `shownTime` cuts off the offset before
 * parsing, because `dayjs` would otherwise convert the time to the phone's zone. It gives
 * undefined for anything but a string, which the record doesn't accept. Missing `blacklist_ages`
 * become an empty list.
 */
const memoObject = (row: Wire) => ({
  id: row.memo_id,
  userId: row.target_user_id,
  profileImageUrl: row.target_user_profile_image_was_accepted,
  name: row.target_user_name,
  age: row.target_user_age,
  city: wire(row.target_user_prof_address).name,
  categoryId: row.category_id,
  body: row.body,
  updatedAt: shownTime(row.updated_at),
  isDeletedUser: Boolean(row.deleted_at),
  blacklistAges: row.blacklist_ages ?? [],
  ...blockAssociationWithUserObject(row),
});
/**
 * Besides the rows it returns `sent`, by which the saga tells an unreadable memo from none.
 */
export const parseFetchMemoListResponse = (reply: Reply) => parseRows(reply, 'memos', MemoRecord, memoObject);

const path = '/v3/users/get_memo';
/** The one memo about a member, if there is one. */
export const fetchMemo = (userId: number) =>
  memberRequest({ path, query: { target_user_id: userId }, quiet: true });
export const fetchMemoList = (page: number, categoryId?: number) =>
  memberRequest({ path, query: { category_id: categoryId, page }, quiet: true });

/**
 * `saveType` is part of the path: 'create' gives `/v2/users/create_memo` with `target_user_id`,
 * 'update' gives `/v2/users/update_memo` with `memo_id`.
 */
export const saveMemo = ({ saveType, userId, memoId, categoryId, body }: MemoSave) =>
  memberRequest({
    path: `/v2/users/${saveType}_memo`,
    multipart: {
      ...(saveType === 'create' ? { target_user_id: userId } : { memo_id: memoId }),
      category_id: categoryId,
      body,
    },
    quiet: true,
  });

/**
 * The id goes out twice, in the query and in the body.
 */
export const deleteMemo = (id: number) =>
  memberRequest({ path: '/v1/users/delete_memo', query: { id }, multipart: { id }, quiet: true });
