/**
 * Portuguese texts for the blocked phone numbers and their unblocking.
 */
export default {
  ScreenHeaderName: 'Números bloqueados',
  Unblock: 'Desbloquear',
  Unblocked: 'Desbloqueado',
};
