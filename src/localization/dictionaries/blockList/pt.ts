/**
 * Portuguese texts for the blocked members and for confirming an unblock.
 */
export default {
  HeaderTitle: 'Pessoas bloqueadas',
  unblockButton: 'Desbloquear',
  unblockAlert: {
    Title: 'Desbloquear esta pessoa?',
    Cancel: 'Cancelar',
    Confirm: 'Desbloquear',
  },
};
