export default {
  caution: {
    WebViewTitle: 'Live streaming rules',
  },
};
