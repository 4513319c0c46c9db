/**
 * Japanese texts for choosing the tags on one's profile.
 */
export default {
  SettingTitle: 'アピールタグを設定',
  Caption: 'プロフィールにタグを追加すると、同じ趣味や好みのお相手に見つけてもらいやすくなります。',
  Add: '＋ 追加',
  Added: '追加済み',
  Request: '新しいタグをリクエストする',
};
