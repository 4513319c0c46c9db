/** Of the editing home and its sections. */
export const TestId = {
  Wrapper: 'EditProfileWrapper',
  EditMainImage: 'EditMainImage',
  MainImageLearn: 'MainImageLearn',
  EditSubImage: 'EditSubImage',
  AddSubImage: 'AddSubImage',
  AddAppealMovie: 'AddAppealMovie',
  SubImageLearn: 'SubImageLearn',
  EditTweet: 'EditTweet',
  EditIntroduction: 'EditIntroduction',
  EditBasicProfile: 'EditBasicProfile',
  EditOtherProfile: 'EditOtherProfile',
  Close: 'Close',
} as const;
