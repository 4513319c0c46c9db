/**
 * Words the Portuguese form for a bank account and its pickers. The katakana samples are
 * deliberately left untranslated, as they are examples of input, not labels. The Hint's 7 digits
 * are plain text and don't follow limit; under it, 98765 is written 0098765, with the zeros in
 * front.
 */
export default {
  ScreenHeaderName: 'Conta bancária',
  bankList: {
    ScreenHeaderName: 'Escolha o banco',
    Placeholder: 'Nome, leitura ou código',
    ListCaption: 'Bancos',
    Empty: 'Nada encontrado',
  },
  bankBranchList: {
    ScreenHeaderName: 'Escolha a agência',
    ListCaption: 'Agências',
  },
  accountList: {
    ScreenHeaderName: 'Escolha o tipo',
    Normal: 'Conta comum',
    Checking: 'Conta corrente',
  },
  accountValue: {
    Normal: 'Comum',
    Checking: 'Corrente',
  },
  label: {
    Bank: 'Banco',
    Branch: 'Agência',
    Account: 'Tipo',
    Number: 'Número',
    LastName: 'Sobrenome',
    FirstName: 'Nome',
  },
  placeholder: {
    Number: '{{limit}} dígitos',
    LastName: 'ヤマダ',
    FirstName: 'ハナコ',
  },
  Hint: 'Um número com menos de 7 dígitos começa com zeros. Escreva os nomes como estão na caderneta do banco.',
  Submit: 'Salvar',
};
