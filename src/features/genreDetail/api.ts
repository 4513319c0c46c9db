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
  const profile = wire(item.profile);
  return {
    profile: {
      userId: profile.user_id,
      name: profile.name,
      gender: profile.sex_enum,
      age: profile.age,
      city: profile.prof_address,
      height: profile.height,
      job: profile.prof_job,
      isOnline: profile.online,
      comment: profile.comment,
      uniqueKey: profile.unique_key,
      isYellowcard: profile.yellowcard,
      isReadYellowcard: profile.read_yellowcard,
      profileImageUrl: profile.profile_image,
      isManager: profile.user_manager,
      opened: profile.opened,
      blacklistAges: profile.blacklist_ages ?? [],
    },
    annualIncome: item.annual_income,
  };
}

export const parsedGenreDetailResponse = (reply: Reply) => {
  const { rows, sent } = parseRows(reply, 'users', ParticipantSchema, participant);
  return { users: rows, sent };
};
