/**
 * Portuguese texts for the login form. The 8-character minimum in the prompt is wording, not a
 * check.
 */
export default {
  titles: {
    EnterYourInformation: 'Digite seus dados para entrar.',
  },
  enterEmailOrPhone: 'Telefone ou e-mail',
  enterPassword: 'Senha (8 caracteres ou mais)',
  cta: 'Entrar',
  forgotPassword: 'Esqueceu sua senha?',
  registerLabel: 'Não tem uma conta?',
  registerCtaLabel: 'Cadastre-se',
};
