export default {
  SaveImage: '画像を保存',
  Cancel: 'キャンセル',
};
