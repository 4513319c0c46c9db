export default {
  userDetailModal: {
    HasRawMedia: '無加工カメラ',
    TitleCaption: 'ありのままの姿がわかる',
    Title: '無加工カメラ',
    GoldOnly: 'ゴールド会員限定',
    Caption:
      'サービス内のカメラだけで撮影した写真と動画です。加工ができないので、お相手のありのままの姿がわかります。',
    Caption2: 'ゴールド会員はポイントなしで見られます。',
    Close: '閉じる',
    RawImage: '無加工の写真',
    RawImageCaption: 'サービス内のカメラで撮影されています',
    SeeRawImage: '写真を見る',
    RawMovie: '無加工の動画',
    RawMovieCaption: 'サービス内のカメラで撮影されています',
    SeeRawMovie: '動画を見る',
    alert: {
      Caption: 'ゴールド会員になると、\n無加工の写真と動画を見ることができます。',
      rawImage: {
        Title: '無加工の写真を見ますか？',
        Caption: 'ポイントはかかりません。',
        See: '見る',
      },
      rawMovie: {
        Title: '無加工の動画を見ますか？',
        Caption: 'ポイントはかかりません。',
        See: '見る',
      },
    },
  },
};
