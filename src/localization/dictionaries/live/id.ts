export default {
  caution: {
    WebViewTitle: 'Aturan siaran langsung',
  },
};
