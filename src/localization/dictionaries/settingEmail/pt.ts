/**
 * Portuguese texts for the email setting, under the same keys as English.
 */
export default {
  HeaderTitle: 'E-mail',
  Save: 'Salvar',
  Title: 'E-mail para receber nossos avisos',
  EmailPlaceholder: 'Digite seu e-mail',
};
