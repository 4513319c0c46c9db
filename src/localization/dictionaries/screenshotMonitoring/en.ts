/**
 * English alert that asks members not to take screenshots and gives the terms of use as the
 * reason.
 */
export default {
  alert: {
    title: 'Please take no screenshots',
    message: 'Keeping or sharing other members’ profiles and messages is against the terms of use.',
  },
};
