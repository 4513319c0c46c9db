/**
 * What each screen is opened with, by route; a route that isn't here takes nothing. The record of several
 * routes stands below the table. Photos and documents never travel this way: parameters may be written down.
 */
import type { RouteProp } from '@react-navigation/native';
import type { ImageSourcePropType } from 'react-native';

import type { Gender } from '@/api/gender';
import type { GeneralProfileRecord } from '@/api/profileRecords';
import type { ExampleSentenceKind } from '@/features/exampleSentence/records';
import type { RelationType } from '@/features/freeLike/records';
import type { TransitionSource } from '@/features/profileDetail/transitionSource';

import type { AccessFrom } from './billingPages';
import type { RouteName } from './routeName';
import type { WebPage } from './webPages';

export interface RouteParams {
  // Pages of the service's web site
  WebPage: {
    webPage?: WebPage;
    /** A full address; takes the place of `webPage`. */
    url?: string;
    userAgent?: string;
    /** The place that was tapped, which the service wants to know. */
    accessFrom?: string;
    index?: string | number;
    /** Still encoded. */
    deeplinkTitle?: string;
  };
  Billing: {
    billingWebPage?: WebPage;
    /** A full address; takes the place of `billingWebPage`. */
    url?: string;
    accessFrom?: AccessFrom;
    /** Still encoded. */
    deeplinkTitle?: string;
  };

  // Members
  ProfileDetail: ProfileDetailParams;
  ForceProfileDetail: ProfileDetailParams;
  DailyPickupProfileDetail: ProfileDetailParams;
  DailyLikeRecommendProfileDetail: ProfileDetailParams;
  ProfileDetailFromLive: ProfileDetailParams;
  ExampleUserProfileDetail: ProfileDetailParams;
  Memo: MemberSummary & Partial<Place>;
  GenreDetail: {
    id: number;
    name: string;
    /** The member carries the genre. */
    registered: boolean;
    /** What it costs to open one of its locked members; 0 without a lock. */
    needPoints: number;
  };
  DailyPickup: { refresh: boolean };
  /** The movie of the gallery to begin with. */
  MovieView: { id: number };

  // Likes
  FirstLike: { profile: GeneralProfileRecord };
  Match: Place &
    ProfileOrigin & {
      userId: number;
      roomId: string;
      userName?: string | null;
      matchedProfileImageUrl?: string | null;
      matchedProfileGender?: Gender;
      myProfileImageUrl?: { uri: string } | null;
      myProfileGender?: Gender;
      /** By a direct message. */
      isDirectMatched?: boolean;
      incomingBlock?: boolean;
      isYellowcard?: boolean;
      /** Names the room in which the chat is heard. */
      uniqueKey?: string;
    };

  // Talk
  Chat: ChatParams;
  MessageSearchEachUserResult: ChatParams & { keywords: string[]; matchId: number };
  MessageTemplate: { type?: 'edit' | 'edit_and_insert' | 'readonly' };

  // Appointments: one that there is, or the one with a member
  Schedule: { scheduleId?: number; targetUserId?: number };

  // Notices and safety
  NotificationDetail: { notificationId: number; notificationType?: string | null };
  Violations: MemberSummary & { gender?: Gender; searchResultsReducerKey?: string };
  ViolationsMenu: MemberSummary & ViolationLevel & { parentId?: number };
  ViolationsSubmission: MemberSummary &
    ViolationLevel & { violationId: number; optionalImageAttachment?: boolean };
  ViolationsSubmissionSuccess: MemberSummary;

  // The own profile and settings
  ExampleSentence: { exampleSentenceKind: ExampleSentenceKind };
  SubImageDisplaySetting: { targetSortOrder: number };
  PasscodeLock: { type?: 'choose' | 'enter' };

  // Live
  Live: LiveParams;
  LiveBase: LiveParams;
}

/** Where a member lives and how old they are, as lists know it. */
interface Place {
  age?: number | null;
  city?: string | null;
}

/** From where the profile was opened that led on. */
interface ProfileOrigin {
  transitionSource?: TransitionSource;
  genreName?: string;
}

interface MemberSummary {
  userId: number;
  name?: string | null;
  profileImageUrl?: string | null;
  isDeletedUser?: boolean;
}

/** What the list knows already is shown until the profile has arrived. */
export interface ProfileDetailParams extends Place, ProfileOrigin {
  userId: number;
  name?: string | null;
  imageUrl?: ImageSourcePropType | null;
  gender?: Gender;
  isOnline?: boolean;
  tweet?: string | null;
  isVip?: boolean;
  isDisplayVipIcon?: boolean;
  isYellowcard?: boolean;
  /** Whom the member has swiped on to since. */
  frontUserId?: number;
  /** The list through which the profile swipes on. */
  searchResultsReducerKey?: string;
  /** The member whose recommended members that list holds. */
  targetUserId?: number;
  /** What came with the member's like. */
  incomingRelationMessage?: string | null;
  freeLikeRelationType?: RelationType;
  genreId?: number;
  /** A preview of the member's own profile. */
  isOwnProfile?: boolean;
  isOfficialUser?: boolean;
  isExampleUser?: boolean;
}

export interface ChatParams extends Place, ProfileOrigin {
  roomId: string;
  userId?: number;
  userName?: string | null;
  profileImageUrl?: string | null;
  gender?: Gender;
  incomingBlock?: boolean;
  /** The partner has a yellow card that the member hasn't read. */
  isYellowcard?: boolean;
  uniqueKey?: string;
  isDeletedUser?: boolean;
  isOfficialUser?: boolean;
  isDisplayVipIcon?: boolean;
}

interface ViolationLevel {
  grandparentId?: number;
  has3Categories?: boolean;
}

interface LiveParams extends Place {
  /** The caster's. */
  userId: number;
  userName?: string;
  /** Of the live to watch; a caster has none yet. */
  uniqueKey?: string;
  incomingBlock?: boolean;
}

type ParamList = {
  [Name in keyof RouteParams]: Name extends PlainRoute ? RouteParams[Name] | undefined : RouteParams[Name];
};

/** What a screen that is opened with parameters is given: `function Chat({ route }: ScreenProps<'Chat'>)`. */
export interface ScreenProps<Name extends keyof RouteParams> {
  route: RouteProp<ParamList, Name>;
}

/** Routes that can be opened without a word. */
type PlainRoute = {
  [Name in RouteName]: Name extends keyof RouteParams ? ({} extends RouteParams[Name] ? Name : never) : Name;
}[RouteName];

type Given<Name> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;

/** What `navigateTo` takes after the route's name. */
export type ParamsOf<Name extends RouteName> = [Name] extends [PlainRoute]
  ? [params?: Given<Name>]
  : [params: Given<Name>];
