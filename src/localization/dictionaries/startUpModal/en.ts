export default {
  LoginBonus: 'Login bonus',
  Present: 'A present for you',
  forcedUpdate: {
    Title: 'Time for an update',
    Body: 'A new version is available. Please update to keep using quorel.',
    Button: 'Update',
  },
  agreements: {
    privacyPolicyAndTermsOfService: {
      Title: 'Our privacy policy and terms have changed',
      Body: 'We updated our privacy policy on {{date1}} and our terms of use on {{date2}}. Please read and agree to them to continue.',
    },
    privacyPolicy: {
      Title: 'Our privacy policy has changed',
      Body: 'We updated our privacy policy on {{date}}. Please read and agree to it to continue.',
    },
    termsOfService: {
      Title: 'Our terms of use have changed',
      Body: 'We updated our terms of use on {{date}}. Please read and agree to them to continue.',
    },
    PrivacyPolicy: 'Privacy policy',
    TermsOfService: 'Terms of use',
    Agreement: ': I agree',
    Button: 'Continue',
  },
};
