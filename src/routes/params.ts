/**
 * What each screen is opened with, by route; a route that isn't here takes nothing. Where several screens or
 * a feature share a record, it stands with them and is named here.
 */
import type { RouteProp } from '@react-navigation/native';
import type { ImageSourcePropType } from 'react-native';

import type { Gender } from '@/api/gender';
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

  // Profiles
  ProfileDetail: ProfileDetailParams;
  ForceProfileDetail: ProfileDetailParams;

  // Completing a new profile
  ExampleSentence: { exampleSentenceKind: ExampleSentenceKind };

  // Talk
  Chat: { roomId: string };
  MessageTemplate: { type: 'edit' };

  // Notices
  NotificationDetail: { id: number };
}

export interface ProfileDetailParams {
  userId: number;
  /** What the list knows already, shown until the profile has arrived. */
  name?: string | null;
  age?: number | null;
  city?: string | null;
  imageUrl?: ImageSourcePropType | null;
  gender?: Gender;
  isOnline?: boolean;
  isVip?: boolean;
  isDisplayVipIcon?: boolean;
  isYellowcard?: boolean;
  /** The list through which the profile swipes on. */
  searchResultsReducerKey?: string;
  transitionSource?: TransitionSource;
  freeLikeRelationType?: RelationType;
  genreId?: number;
  genreName?: string;
}

type ParamList = {
  [Name in keyof RouteParams]: Name extends PlainRoute ? RouteParams[Name] | undefined : RouteParams[Name];
};

/** What a screen that is opened with parameters is given: `function Chat({ route }: ScreenProps<'Chat'>)`. */
export interface ScreenProps<Name extends keyof RouteParams> {
  route: RouteProp<ParamList, Name>;
}

/** Routes that can be opened without a word. */
export type PlainRoute = {
  [Name in RouteName]: Name extends keyof RouteParams ? ({} extends RouteParams[Name] ? Name : never) : Name;
}[RouteName];

type Given<Name> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;

/** What `navigateTo` takes after the route's name. */
export type ParamsOf<Name extends RouteName> = [Name] extends [PlainRoute]
  ? [params?: Given<Name>]
  : [params: Given<Name>];
