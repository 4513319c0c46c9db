import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';
import type { UnparsedGeneralProfileRecord } from '@/api/profileRecords';
import { ActionType as GenreActionType, type GenreDetailAction } from '@/features/genreDetail/actions';
import { ActionType as MovieActionType, type ProfileMovieAction } from '@/features/profileMovie/actions';
import { ActionType as ResearchActionType, type ResearchAction } from '@/features/research/actions';

import { ActionType, type ProfileDetailAction } from './actions';
import type { FeedbackStatistic, Profile, SafetyCheck } from './records';

/** The members whom the service recommends below a profile. */
interface RecommendedTargetUsers {
  requesting: boolean;
  /** They have arrived; nobody asks again. */
  complete: boolean;
  profiles: UnparsedGeneralProfileRecord[];
  failed: boolean;
  error?: string;
}

interface ProfileEntry {
  requesting?: boolean;
  /** Of a member who was changed before their profile was ever fetched, only the changes. */
  profile?: Partial<Profile>;
  /** Why the latest fetch failed; true when nobody said. */
  error?: Failure | true;
  /** Fetched as an example of a good introduction. */
  isExampleUser?: boolean;
  recommendedTargetUsers?: RecommendedTargetUsers;
  safetyCheckRequesting?: boolean;
  safetyCheck?: SafetyCheck[];
  safetyCheckExpireAt?: string | null;
  feedbackStatisticsRequesting?: boolean;
  feedbackStatistics?: FeedbackStatistic[];
  feedbackStatisticExpireDate?: string | null;
}

/** What is known of other members whose profile was opened, by their id. */
export type ProfileDetailState = Readonly<Record<number, ProfileEntry>>;

const initialState: ProfileDetailState = {};

export const defaultRecommendedTargetUsers: RecommendedTargetUsers = {
  requesting: false,
  complete: false,
  profiles: [],
  failed: false,
};

export function profileDetailReducer(state = initialState, unknown: UnknownAction): ProfileDetailState {
  const action = unknown as ProfileDetailAction | GenreDetailAction | ProfileMovieAction | ResearchAction;

  const merge = (userId: number, news: ProfileEntry): ProfileDetailState => ({
    ...state,
    [userId]: { ...state[userId], ...news },
  });
  const patched = (userId: number, fields: Partial<Profile>) => ({ ...state[userId]?.profile, ...fields });

  switch (action.type) {
    case ActionType.FetchProfileRequest:
      // Whose profile an example will be, nobody knows yet.
      return action.example || action.isRefresh ? state : merge(action.userId, { requesting: true });
    case ActionType.FetchProfileSuccess: {
      const { profile, isExampleUser, meanwhile } = action;
      const { userId } = profile;
      const next = merge(userId, { requesting: false, profile, isExampleUser, error: undefined });
      // The reply may be older than what was done since: it takes nothing back.
      return { ...next, [userId]: meanwhile.reduce(profileDetailReducer, next)[userId] ?? {} };
    }
    case ActionType.FetchProfileFailure:
      return merge(action.userId, { requesting: false, error: action.error ?? true });
    case ActionType.UpdateProfile:
      return merge(action.userId, {
        requesting: false,
        profile: patched(action.userId, action.updateProfileParams),
      });
    case ActionType.ResetProfile: {
      const { [action.userId]: _, ...others } = state;
      return others;
    }

    case ActionType.RecommendedTargetUsersFetchRequested:
      return merge(action.userId, {
        recommendedTargetUsers: { ...defaultRecommendedTargetUsers, requesting: true },
      });
    case ActionType.RecommendedTargetUsersFetchSucceeded:
      return merge(action.userId, {
        recommendedTargetUsers: {
          ...defaultRecommendedTargetUsers,
          complete: true,
          profiles: action.profiles,
        },
      });
    case ActionType.RecommendedTargetUsersFetchFailed:
      return merge(action.userId, {
        recommendedTargetUsers: { ...defaultRecommendedTargetUsers, failed: true, error: action.error },
      });

    case ActionType.FetchSafetyCheckRequest:
      return merge(action.userId, { safetyCheckRequesting: true });
    case ActionType.FetchSafetyCheckSuccess:
      return merge(action.userId, {
        safetyCheckRequesting: false,
        safetyCheck: action.contents,
        safetyCheckExpireAt: action.expireDateAt,
        profile: patched(action.userId, { safetyCheckReason: action.reason }),
      });
    case ActionType.FetchSafetyCheckFailure:
      return merge(action.userId, { safetyCheckRequesting: false });

    case GenreActionType.TagOpenHistoriesSucceeded: {
      const { targetUserId, targetGenreId } = action;
      const tags = state[targetUserId]?.profile?.genre;
      if (!tags) return state;
      const genre = tags.map((tag) => (tag.id === targetGenreId ? { ...tag, opened: true } : tag));
      return merge(targetUserId, { profile: patched(targetUserId, { genre }) });
    }

    case MovieActionType.RequestProfileMovieSucceeded: {
      const isPaid = ({ id }: { id: number }) => id === action.id;
      const owner = Object.values(state).find(({ profile }) => profile?.movies?.some(isPaid))?.profile;
      if (!owner?.userId) return state;
      const movies = owner.movies?.map((movie) => (isPaid(movie) ? { ...movie, viewable: true } : movie));
      return merge(owner.userId, { profile: { ...owner, movies } });
    }

    case ResearchActionType.ResearchUserRequest:
    case ResearchActionType.ResearchUserSuccess:
    case ResearchActionType.ResearchUserFailure:
      // There is one free research for all: nobody is promised another until their profile is fetched again.
      return Object.fromEntries(
        Object.entries(state).map(([userId, entry]) => [
          userId,
          entry.profile ? { ...entry, profile: { ...entry.profile, isResearchFree: false } } : entry,
        ]),
      );

    case ActionType.OpenRawMediaRequested:
      // Until it stands in the profile that is fetched after it.
      return merge(action.userId, { requesting: true });
    case ActionType.OpenRawMediaFailed:
      return merge(action.userId, { requesting: false });

    case ActionType.OpenFeedbackStatisticRequested:
      return merge(action.targetUserId, { feedbackStatisticsRequesting: true });
    case ActionType.OpenFeedbackStatisticSuccess: {
      const { targetUserId, feedbackStatistics, feedbackStatisticExpireDate } = action;
      // Safety check and feedback share one term: a longer one that was bought stays.
      const safetyCheckReason = state[targetUserId]?.profile?.safetyCheckReason ?? action.reason;
      return merge(targetUserId, {
        feedbackStatisticsRequesting: false,
        feedbackStatistics,
        feedbackStatisticExpireDate,
        profile: patched(targetUserId, { safetyCheckReason }),
      });
    }
    case ActionType.OpenFeedbackStatisticFailed:
      return merge(action.targetUserId, { feedbackStatisticsRequesting: false });
    default:
      return state;
  }
}
