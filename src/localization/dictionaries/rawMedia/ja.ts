/**
 * Japanese texts for unedited photos and videos, both for viewers and for the member who takes
 * them. The alert caption presents viewing as a Gold benefit and breaks its line at \n, while the
 * two questions below it say that no points are charged. In editUserProfileModal the numbered
 * titles and captions belong in pairs: 2 covers the identity check and its mark, 3 the cash earned
 * per viewing.
 */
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
  editUserProfile: {
    Title: '無加工カメラ',
    SelfCertification: '本人確認',
    GetCash: 'キャッシュ獲得',
    Caption: 'この場で撮る、加工なしの写真と動画です。',
    LearnMore: '無加工カメラとは',
    actionSheet: {
      rawImage: {
        Title: '無加工の写真',
      },
      rawMovie: {
        Title: '無加工の動画',
      },
    },
  },
  editUserProfileModal: {
    TitleCaption: 'ありのままの魅力を伝える',
    Title: '無加工カメラ',
    Caption: 'サービス内のカメラで撮影する、加工できない写真と動画です。',
    Title2: '本人確認ができます',
    Caption2: '承認されると、プロフィールに確認済みマークがつき、お相手に安心してもらえます。',
    Title3: 'キャッシュがもらえます',
    Caption3: 'お相手が写真や動画を見るたびに、キャッシュがもらえます。',
    OkSamples: 'このような写真でOKです',
  },
};
