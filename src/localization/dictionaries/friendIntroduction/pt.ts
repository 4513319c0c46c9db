/**
 * Portuguese text for introducing friends by code. The gift alert says “ainda não” because
 * approval of age and main photo can still come.
 */
export default {
  ForMaleIntroductions: 'Indicar um homem',
  ForFemaleIntroductions: 'Indicar uma mulher',
  LinkToQuestion: 'Como funciona',
  CopyInviteCode: 'Toque para copiar seu código de convite',
  CopiedInviteCode: 'Copiado',
  Share: 'Compartilhar',
  ReceiveGift: 'Receber presente',
  receiveGiftAlert: {
    Title: 'Ainda não',
    Message: 'Presentes são para quem já teve a idade e a foto principal aprovadas.',
  },
};
