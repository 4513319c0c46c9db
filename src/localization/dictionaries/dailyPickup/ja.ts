/**
 * Words the daily picks in Japanese. Position puts the total first: count 3 and max 10 give
 * "10人中3人目", so the markers must be filled by name.
 */
export default {
  ButtonTitle: '今日の\nピックアップ',
  Skip: 'スキップ',
  Position: '{{max}}人中{{count}}人目',
  openNextPhaseAlert: {
    Title: 'もっとお相手を見ませんか？',
    Caption: '{{point}}ポイントで続きを見られます。',
    Show: 'あと{{count}}人を見る',
  },
  footerMenuButton: {
    Title: '今日の\nいいね！',
    FreeLike: '1人ずつ',
    AllLike: 'まとめて',
    limitAlert: {
      Title: '今日の分は終わりました。また明日お楽しみください。',
    },
  },
};
