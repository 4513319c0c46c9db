import { generalProfileObject } from '@/api/profileRecords';
import { wire, type Wire } from '@/api/record';
import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { ParticipantSchema } from './records';

export const getParticipants = (genreId: number, page: number) =>
  memberRequest({ path: '/v1/users/genre', query: { genre_id: genreId, page }, quiet: true });

export const postTagOpenHistories = (targetUserId: number, targetGenreId: number) =>
  memberRequest({
    path: '/v1/users/tag_open_histories',
    multipart: { target_user_id: targetUserId, target_genre_id: targetGenreId },
    quiet: true,
  });

function participant(item: Wire) {
  const { comment, opened } = wire(item.profile);
  return { profile: { ...generalProfileObject(item), comment, opened }, annualIncome: item.annual_income };
}

export const parsedGenreDetailResponse = (reply: Reply) => {
  const { rows, sent } = parseRows(reply, 'users', ParticipantSchema, participant);
  return { users: rows, sent };
};
