export default {
  getProfileMovieAlert: {
    Title: 'この動画を見ますか？',
    Message: '{{pointNum}}ポイントで何度でも見られます。',
    Submit: '見る',
    CheckPlan: 'ポイントなしで見られるプラン',
    Close: '閉じる',
  },
};
