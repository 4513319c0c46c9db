/**
 * Portuguese alert texts for an account that cannot go on, keyed by the reason. The age and
 * identity cases share one Button wording, so the Title and Caption alone tell the user which
 * check is meant. The pending case has no Button key, and its Caption uses \n to put the request
 * to wait on a second line.
 */
export default {
  alert: {
    ageCertificationRequired: {
      Title: 'Confirme sua idade',
      Caption: 'Para continuar usando o quorel, é preciso verificar sua idade.',
      Button: 'Ir para a verificação',
    },
    selfCertificationRequired: {
      Title: 'Confirme sua identidade',
      Caption: 'Para continuar usando o quorel, é preciso verificar sua identidade.',
      Button: 'Ir para a verificação',
    },
    pending: {
      Title: 'Estamos verificando sua conta',
      Caption: 'Nossa equipe está analisando.\nAguarde um pouco.',
    },
    other: {
      Title: 'Sua conta está restrita',
      Caption: 'Veja mais nos seus avisos.',
      Button: 'Fechar',
    },
  },
};
