export default {
  Memo: 'メモ',
  ReportViolation: '違反を報告する',
  SaveImage: '画像を保存',
  Cancel: 'キャンセル',
};
