/**
 * Portuguese close buttons, with separate wording for a comeback.
 */
export default {
  ComebackCloseButton: 'Procurar alguém',
  CloseButton: 'Começar a curtir',
};
