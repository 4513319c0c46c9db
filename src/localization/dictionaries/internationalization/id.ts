export default {
  Japan: 'Jepang',
  Indonesia: 'Indonesia',
};
