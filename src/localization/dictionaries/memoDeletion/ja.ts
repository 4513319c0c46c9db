/**
 * Japanese confirmation for deleting a note, with the refusing answer under Cancel.
 */
export default {
  updateAlert: {
    Title: 'メモを削除しますか？',
    Body: '削除したメモは元に戻せません。',
    Cancel: 'キャンセル',
    Confirm: '削除する',
  },
};
