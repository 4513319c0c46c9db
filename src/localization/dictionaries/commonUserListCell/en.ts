export default {
  Height: '{{height}}cm',
  alertForDeletedUser: {
    Title: 'This member has left',
    Body: 'You can’t open the profile of a member who has left quorel.',
  },
};
