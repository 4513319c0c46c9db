/**
 * Japanese profile title and activity labels; the spans leave "active" unsaid.
 */
export default {
  Prof: 'プロフィール',
  onlineStatus: {
    Private: 'プライベートモード中',
    Online: 'オンライン',
    Within24hours: '24時間以内',
    Within3days: '3日以内',
    Within1week: '1週間以内',
    Offline: 'オフライン',
  },
};
