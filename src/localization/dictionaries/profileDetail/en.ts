/**
 * English profile title and activity labels; the time spans are fixed text, not filled in.
 */
export default {
  Prof: 'Profile',
  onlineStatus: {
    Private: 'Private mode',
    Online: 'Online',
    Within24hours: 'Active within 24 hours',
    Within3days: 'Active within 3 days',
    Within1week: 'Active within a week',
    Offline: 'Offline',
  },
};
