/** The elements of a member's profile, for those who look for them by name. */
export const TestId = {
  Wrapper: 'ProfileDetailWrapper',
  MenuButton: 'ProfileDetailMenuButton',
  MainProfileImage: 'ProfileDetailMainProfileImage',
  HorizontalImageList: 'ProfileDetailHorizontalImageList',
  ProfileTab: 'ProfileDetailProfileTab',
  PickedUpDataTab: 'ProfileDetailPickedUpDataTab',
  PickedUpDataWrapper: 'PickedUpDataWrapper',
  LikeWithMessageFromInput: 'ProfileDetailLikeWithMessageFromInput',
  LikeWithMessageFromSubmitButton: 'ProfileDetailLikeWithMessageFromSubmitButton',
  LikeWithMessageFromCancelButton: 'ProfileDetailLikeWithMessageFromCancelButton',
  LookAtMeFromInput: 'ProfileDetailLookAtMeFromInput',
  LookAtMeFromCancelButton: 'ProfileDetailLookAtMeFromCancelButton',
  LookAtMeFromSubmitButton: 'ProfileDetailLookAtMeFromSubmitButton',
  SelfMeetUpPostButtonWrapper: 'ProfileDetailSelfMeetUpPostButtonWrapper',
  MeetUpEditButton: 'ProfileDetailMeetUpEditButton',
  MeetUpDeleteButton: 'ProfileMeetUpDeleteButton',
} as const;
