/**
 * Japanese button labels for a pop-up; 完了 accepts, キャンセル leaves.
 */
export default {
  Cancel: 'キャンセル',
  Done: '完了',
  Reset: 'リセット',
};
