/**
 * Portuguese texts for the low-points prompt, where point pass mode is worded as automatic
 * recharge. Both 30s in HelpText are literal text and not placeholders.
 */
export default {
  Title: 'Seus pontos estão acabando',
  PointPassMode: 'Recarga automática',
  Help: 'Sobre a recarga automática',
  HelpText: 'Com 30 pontos ou menos, mais 30 são cobrados no seu cartão cadastrado.',
  Point: 'pt',
  Detail: 'Ver outras formas de comprar',
  CreditCardRegistrationAlert: {
    title: 'Cadastre um cartão',
    message: 'A recarga automática precisa de um cartão de crédito. Você pode cadastrar agora.',
    cancel: 'Cancelar',
    next: 'Cadastrar',
  },
};
