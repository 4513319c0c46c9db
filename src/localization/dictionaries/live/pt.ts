export default {
  caution: {
    WebViewTitle: 'Regras das lives',
  },
};
