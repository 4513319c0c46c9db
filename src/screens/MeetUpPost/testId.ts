/** The elements of the form for a post, for those who look for them by name. */
export const TestId = {
  Wrapper: 'MeetUpPostWrapper',
  ScrollView: 'MeetUpPostScrollView',
  TargetDateTag: 'MeetUpPostTargetDateTag',
  TimeZoneTag: 'MeetUpPostTimeZoneTag',
  AreaYouHopeInput: 'MeetUpPostAreaYouHopeInput',
  BodyInput: 'MeetUpPostBodyInput',
  PrefectureSelect: 'MeetUpPostPrefectureSelect',
  UploadAPictureShowModalButton: 'MeetUpPostUploadAPictureShowModalButton',
  PictureExampleModalForMan: 'MeetUpPostPictureExampleModalForMan',
  UploadAPictureButtonOnModal: 'MeetUpPostUploadAPictureButtonOnModal',
  SubmitButton: 'MeetUpPostSubmitButton',
  SelectableList: 'SelectableList',
} as const;
