export default {
  Height: '{{height}}cm',
  alertForDeletedUser: {
    Title: '退会したお相手です',
    Body: '退会したお相手のプロフィールは見ることができません。',
  },
};
