export default {
  Japan: '日本',
  Indonesia: 'インドネシア',
};
