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
};
