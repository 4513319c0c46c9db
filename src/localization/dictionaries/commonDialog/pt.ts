/**
 * Words the paid-membership dialog in Portuguese, with Detail as the way onward.
 */
export default {
  promotionPayingMember: {
    Title: 'Só para membros pagantes',
    Message: 'Primeiro é preciso ser membro pagante.',
    Close: 'Fechar',
    Detail: 'Ver mais',
  },
};
