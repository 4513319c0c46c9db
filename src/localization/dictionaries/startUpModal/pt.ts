/**
 * Portuguese texts for the start of the app, with the same keys and places as the English ones. In
 * the notice for two changed documents {{date1}} belongs to the privacy policy and {{date2}} to
 * the terms; the notices for one document take {{date}}. Agreement starts with a colon since it
 * continues a label: "Termos de uso: aceito".
 */
export default {
  LoginBonus: 'Bônus de login',
  Present: 'Um presente para você',
  forcedUpdate: {
    Title: 'Hora de atualizar',
    Body: 'Há uma nova versão disponível. Atualize para continuar usando o quorel.',
    Button: 'Atualizar',
  },
  agreements: {
    privacyPolicyAndTermsOfService: {
      Title: 'Atualizamos nossa política de privacidade e nossos termos',
      Body: 'Atualizamos a política de privacidade em {{date1}} e os termos de uso em {{date2}}. Leia e aceite para continuar.',
    },
    privacyPolicy: {
      Title: 'Atualizamos nossa política de privacidade',
      Body: 'Atualizamos a política de privacidade em {{date}}. Leia e aceite para continuar.',
    },
    termsOfService: {
      Title: 'Atualizamos nossos termos de uso',
      Body: 'Atualizamos os termos de uso em {{date}}. Leia e aceite para continuar.',
    },
    PrivacyPolicy: 'Política de privacidade',
    TermsOfService: 'Termos de uso',
    Agreement: ': aceito',
    Button: 'Continuar',
  },
};
