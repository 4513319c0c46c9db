/**
 * English texts for narrowing a member search: one group of labels for each section of criteria,
 * and alerts that explain who may use a restricted one. Within alerts, freeMembers tells how to
 * become Gold, the paidMembers entries and rawCamera name what Gold unlocks, and selfCertification
 * ties its filter to a verified identity instead of membership. alertRetryFiltersFetchRequested
 * has just a Retry label, so it cannot be read like the others for a Header and Body. The
 * three-day limit is written out in both RegisteredWithin3days and the Body of
 * paidMembersRegistered3Days, so a new limit means editing both. FreeWritingDisclaimer tells users
 * to enter a single word, without spaces or commas.
 */
export default {
  ScreenHeaderName: 'Filtering',
  SearchWithFilteringButton: 'Filter with these criteria',
  ResetButton: 'Reset Filtering',
  OnlyGoldMember: 'Only for Gold member',
  photo: {
    GroupName: 'Photo',
    GroupNameWithMovie: 'Photo and Video',
    MainPhotoRegistered: 'Main Photo Registered',
    SubPhotoRegistered: 'Sub-Photo Registered',
    MovieRegistered: 'Appeal Video Registered',
    RawMedia: 'Unprocessed Camera Registered',
  },
  basicProfile: {
    GroupName: 'Basic Profile',
    Age: 'Age',
    LivesIn: 'Lives in',
    Height: 'Height',
    BodyShape: 'Body Shape',
    AnnualIncome: 'Annual Income',
    Occupation: 'Occupation',
    AcademicBackground: 'Academic background',
    Hometown: 'Hometown',
    Children: 'Children',
  },
  appearance: {
    GroupName: 'Appearance',
    TypeOfAppearance: 'Type of appearance',
  },
  personality: {
    GroupName: 'Personality/Private',
    Personality: 'Personality',
    Alcohol: 'Alcohol',
    Cigarette: 'Cigarette',
    Holiday: 'Holiday',
  },
  requestsUntilYouMeet: {
    GroupName: 'Area and time to meet',
    RequestsUntilYouMeet: 'Hope to meet',
    DateArea: 'Area',
    DateConvenientDay: 'Day of the week',
    DateConvenientTime: 'Time zone',
  },
  otherProfile: {
    GroupName: 'Other Profile',
    FavoriteHobbyRegistered: 'Favorite/Hobby Registered',
    FutureDreamRegistered: 'Future Dream Registered',
    FreeWriting: 'Free writing',
    FreeWritingDisclaimer:
      '※You can’t specify multiple words with spaces or commas. Please fill in a single word',
  },
  status: {
    GroupName: 'Status',
    ProofOfAnnualIncome: 'Proof of annual income',
    IdChecked: 'ID checked',
    OnlineOrNot: 'Online or not',
    RegisteredWithin3days: 'Registered within 3 days',
    LastLogin: 'Last login',
    MeetUpDate: 'Meet up Date',
    MeetUplocation: 'Meet up location',
  },
  other: {
    Select: 'Select',
  },
  alerts: {
    freeMembers: {
      Header: 'It is a feature only for Gold members!',
      Body: 'To become a Gold Member, you need to become a paid member',
    },
    paidMembersFreeWriting: {
      Header: 'You can search by Free Writing',
      Body: 'As a Gold member, you can search by Free Writing',
    },
    paidMembersRegistered3Days: {
      Header: 'You can search for new members.',
      Body: 'As a Gold member, you can search for users who have been registered within 3 days',
    },
    paidMembersLastLogin: {
      Header: 'You can search for recently logged in users.',
      Body: 'As a Gold member, you can search by last login date.',
    },
    alertRetryFiltersFetchRequested: {
      Retry: 'Retry',
    },
    selfCertification: {
      Header: 'This function is only available to members who have confirmed their identity.',
      Body: 'Only members whose identity has been verified can be searched.\nOnly members who have completed their identity verification can search for users who have completed their identity verification.',
    },
    rawCamera: {
      Header: 'You can search by unedited photos',
      Body: 'As a Gold member, you can search for members with unedited photos.',
    },
  },
  Placeholder: 'Search with filters',
};
