/**
 * Portuguese title, caption and button label that invite someone without an account to register
 * before continuing.
 */
export default {
  Title: 'Cadastre-se para continuar',
  Caption: 'Leva só um minuto. Veja perfis, curta e comece a conversar!',
  Button: 'Cadastrar',
};
