/**
 * Indonesian profile title and activity labels, running from the last 24 hours to the last week.
 */
export default {
  Prof: 'Profil',
  onlineStatus: {
    Private: 'Mode privat',
    Online: 'Online',
    Within24hours: 'Aktif dalam 24 jam terakhir',
    Within3days: 'Aktif dalam 3 hari terakhir',
    Within1week: 'Aktif dalam seminggu terakhir',
    Offline: 'Offline',
  },
};
