/**
 * Labels a member's entry in a list in Portuguese. Verbs such as "Curtir" offer an action, whereas
 * "Já curtiu" reports one that is done. Height adds "cm" straight after the number, with no space
 * between.
 */
export default {
  Height: '{{height}}cm',
  alertForDeletedUser: {
    Title: 'Esta pessoa saiu do quorel',
    Body: 'Não é possível abrir o perfil de quem já saiu do quorel.',
  },
  buttons: {
    like: 'Curtir',
    likeWithRate: 'Curtir ×{{likeRate}}',
    match: 'Dar match',
    sendMessage: 'Enviar mensagem',
    lookAtMe: 'Olhe para mim',
    youSentLookAtMe: '“Olhe para mim” enviado',
    youSentFreeLike: 'Já curtiu',
    cancelFavorite: 'Remover dos favoritos',
    delete: 'Mensagens anteriores',
  },
};
