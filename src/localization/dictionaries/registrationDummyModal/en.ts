/**
 * English title, caption and button label that invite someone without an account to sign up before
 * continuing.
 */
export default {
  Title: 'Sign up to go on',
  Caption: 'It takes just a minute. See profiles, send likes and start talking!',
  Button: 'Sign up',
};
