export default {
  caution: {
    WebViewTitle: 'ライブ配信のルール',
  },
};
