/**
 * English notice that someone went live; {{name}} must keep its spelling.
 */
export default {
  Message: '{{name}} has just gone live',
  Later: 'Later',
  See: 'See who is live',
};
