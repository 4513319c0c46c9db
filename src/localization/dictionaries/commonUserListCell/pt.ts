export default {
  Height: '{{height}}cm',
  alertForDeletedUser: {
    Title: 'Esta pessoa saiu do quorel',
    Body: 'Não é possível abrir o perfil de quem já saiu do quorel.',
  },
};
