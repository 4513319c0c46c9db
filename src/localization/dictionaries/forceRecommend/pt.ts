/**
 * Portuguese text for sending the first likes. The minimum comes in through count, and the male
 * and female keys stay separate though they now read the same.
 */
export default {
  alreadyLikedUser: 'Você já curtiu esta pessoa.',
  letsSendLikeToUser: 'Curta alguém que chamou sua atenção',
  title: 'Envie suas primeiras curtidas{{isForFree}}',
  isForFree: ' de graça',
  subtitle: 'Escolhidas para você',
  allLike: 'Curtir todas',
  updateDisplyUsers: 'Ver outras pessoas',
  startQuorel: 'Começar',
  shouldLikeUserForMale: 'Curta pelo menos {{count}} pessoas para começar.',
  shouldLikeUserForFemale: 'Curta pelo menos {{count}} pessoas para começar.',
};
