/**
 * English texts for photos and videos taken with the service's own camera. They serve three
 * places: looking at another member's media, adding one's own, and explaining the feature to its
 * owner. In the first, each kind of media has a title, a caption and a link text, and its alert
 * asks once more before opening, with the same three keys for photo and video. In the explanation,
 * the number in a key ties a heading to its text, so Title2 on identity belongs with Caption2 on
 * the approval mark, and Title3 with Caption3 on cash.
 */
export default {
  userDetailModal: {
    HasRawMedia: 'Unedited camera',
    TitleCaption: 'What you see is what you get',
    Title: 'Unedited camera',
    GoldOnly: 'Gold only',
    Caption:
      'Photos and videos taken with the camera of this service. They can’t be retouched, so you see members as they are.',
    Caption2: 'Gold members open them without points.',
    Close: 'Close',
    RawImage: 'Unedited photo',
    RawImageCaption: 'Taken with the camera of this service',
    SeeRawImage: 'See the photo',
    RawMovie: 'Unedited video',
    RawMovieCaption: 'Taken with the camera of this service',
    SeeRawMovie: 'See the video',
    alert: {
      Caption: 'As a Gold member, you can see members’ unedited photos and videos.',
      rawImage: {
        Title: 'See the unedited photo?',
        Caption: 'It costs you nothing.',
        See: 'See it',
      },
      rawMovie: {
        Title: 'See the unedited video?',
        Caption: 'It costs you nothing.',
        See: 'See it',
      },
    },
  },
  editUserProfile: {
    Title: 'Unedited camera',
    SelfCertification: 'Identity check',
    GetCash: 'Earn cash',
    Caption: 'One photo and one video, taken right here and never retouched.',
    LearnMore: 'What is the unedited camera?',
    actionSheet: {
      rawImage: {
        Title: 'Unedited photo',
      },
      rawMovie: {
        Title: 'Unedited video',
      },
    },
  },
  editUserProfileModal: {
    TitleCaption: 'Show yourself as you are',
    Title: 'Unedited camera',
    Caption: 'Photos and videos that are taken with the camera of this service, and can’t be retouched.',
    Title2: 'It confirms who you are',
    Caption2: 'Once it is approved, your profile shows a mark that others trust.',
    Title3: 'You earn cash',
    Caption3: 'Whenever a member opens your photo or video, you get some.',
    OkSamples: 'Photos like these are fine',
  },
};
