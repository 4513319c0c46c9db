/**
 * Japanese texts for adjusting a photo; 以下 counts exactly 20MB as allowed.
 */
export default {
  Title: '位置と大きさを調整',
  ZoomIn: '拡大',
  ZoomOut: '縮小',
  Rotate: '回転',
  NoPictureMessage: 'このファイルは写真として読み込めません。別の写真を選んでください。',
  TooLargeMessage: '写真のサイズが大きすぎます。20MB以下の写真を選んでください。',
};
