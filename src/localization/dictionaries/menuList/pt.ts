/**
 * Portuguese labels for the actions on a member; the two live entries turn notices on and off,
 * they don't start or end a broadcast.
 */
export default {
  FollowLiveCast: 'Avisar das lives dela',
  UnfollowLiveCast: 'Desligar avisos das lives',
  RemoveFavorite: 'Remover dos favoritos',
  AddToFavorite: 'Adicionar aos favoritos',
  Memo: 'Nota',
  ReportViolation: 'Denunciar',
  SaveImage: 'Salvar imagem',
  Cancel: 'Cancelar',
  Block: 'Bloquear',
  Unblock: 'Desbloquear',
};
