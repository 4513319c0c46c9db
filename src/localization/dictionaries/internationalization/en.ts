export default {
  Japan: 'Japan',
  Indonesia: 'Indonesia',
};
