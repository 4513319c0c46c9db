import type { Gender } from '@/api/gender';
import type { RouteName } from '@/routes/routeName';

export interface MemberInList {
  userId: number;
  /** For the screen that a tap opens; the cell doesn't show it. */
  name?: string;
  imageUrl?: { uri: string } | null;
  isOnline?: boolean;
  city?: string | null;
  age?: number | null;
  isVip?: boolean;
  isOnlyForGoldMembers?: boolean;
  isYellowcard?: boolean;
  /** The key of the list in which the cell stands: a profile opened from it leads on through that list. */
  searchResultsReducerKey?: string;
  /** The screen of that list; it decides who may open a member. */
  parentRouteName?: RouteName;
  /** Of the live that the member gives now: a tap on the list of lives opens it. */
  liveCastUniqueKey?: string;
  genreId?: number;
  genreName?: string;
}

export interface UserProfileProps extends MemberInList {
  profileImagePlaceholderGender?: Gender;
  isNewUser?: boolean;
  isSearchResult?: boolean;
  /** This month's place among casters or viewers. */
  liveRank?: number;
  /** The member's tweet; men see it. */
  bottomText?: string | null;
  annualIncome?: string | null;
  incomeCertificationStatus?: string | null;
  /** What it costs to see a member of this genre, who hasn't been `opened` yet. */
  needPoints?: number;
  opened?: boolean;
  /** Of the grid, where the viewer has no choice. */
  numColumns?: number;
  /** Takes the place of whatever a tap would do. */
  onPress?: () => void;
  testID?: string;
}
