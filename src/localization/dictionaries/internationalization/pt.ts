/**
 * Portuguese texts for the country choice and the warning that sign-up locks it.
 */
export default {
  Select: 'Selecione seu país',
  AlertBody: 'Primeiro, selecione o país onde você mora.',
  ChangeProhibited: 'Não é possível mudar o país depois de iniciar o cadastro.',
  Japan: 'Japão',
  Indonesia: 'Indonésia',
};
