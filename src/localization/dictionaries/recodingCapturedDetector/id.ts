/**
 * Holds the Indonesian alert that makes ending screen recording or mirroring the condition for
 * continuing.
 */
export default {
  alert: 'Hentikan perekaman atau pencerminan layar untuk melanjutkan.',
};
