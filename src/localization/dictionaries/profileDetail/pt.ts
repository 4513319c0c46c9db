/**
 * Portuguese profile title and activity labels; Private names a mode, not a time span.
 */
export default {
  Prof: 'Perfil',
  onlineStatus: {
    Private: 'Modo privado',
    Online: 'Online',
    Within24hours: 'Ativo nas últimas 24 h',
    Within3days: 'Ativo nos últimos 3 dias',
    Within1week: 'Ativo na última semana',
    Offline: 'Offline',
  },
};
