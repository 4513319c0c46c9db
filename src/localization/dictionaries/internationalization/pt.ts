export default {
  Japan: 'Japão',
  Indonesia: 'Indonésia',
};
