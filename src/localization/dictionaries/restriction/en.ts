/**
 * English alert texts for an account that cannot go on, keyed by the reason. The age and identity
 * cases have a Button leading to the check, and other has one that closes. The pending case asks
 * the user to wait and has no Button, so code reading that key there gets undefined.
 */
export default {
  alert: {
    ageCertificationRequired: {
      Title: 'Please confirm your age',
      Caption: 'You need an age check to go on using quorel.',
      Button: 'Go to the age check',
    },
    selfCertificationRequired: {
      Title: 'Please confirm your identity',
      Caption: 'You need an identity check to go on using quorel.',
      Button: 'Go to the identity check',
    },
    pending: {
      Title: 'We’re checking your account',
      Caption: 'Our staff are looking at it.\nPlease wait a little.',
    },
    other: {
      Title: 'Your account is restricted',
      Caption: 'Your notices tell you more.',
      Button: 'Close',
    },
  },
};
