/**
 * Japanese texts for profile videos. Message says that {{pointNum}} points allow any number of
 * viewings. 以下 and 以内 include the limits themselves, 180MB and 10秒.
 */
export default {
  getProfileMovieAlert: {
    Title: 'この動画を見ますか？',
    NextTitle: '次の動画を見ますか？',
    PrevTitle: '前の動画を見ますか？',
    Message: '{{pointNum}}ポイントで何度でも見られます。',
    Submit: '見る',
    CheckPlan: 'ポイントなしで見られるプラン',
    Close: '閉じる',
  },
  Next: '次の動画',
  Previous: '前の動画',
  Unplayable: 'この動画は今再生できません。',
  fileSizeErrorAlert: {
    Message: '動画のサイズが大きすぎます。180MB以下の動画を選んでください。',
  },
  durationErrorAlert: {
    Message: '動画が長すぎます。10秒以内の動画を選んでください。',
  },
};
