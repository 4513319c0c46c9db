/**
 * Japanese texts for managing live-start notices, including the empty list and the all-casts
 * option.
 */
export default {
  ScreenHeaderName: 'ライブ配信の通知',
  UserEmptyTitle: '通知を受け取る方がまだいません',
  UserEmptyDescription: 'プロフィールのメニューから登録すると、配信開始をお知らせします。',
  UserList: 'お相手を探す',
  RegisteredUser: '通知を受け取る方',
  AllowAllNotifications: 'すべての配信を通知する',
  AllowAllNotificationsDescription: '登録していない方の配信もお知らせします。',
  UnsubscribeNotification: '通知を解除する',
};
