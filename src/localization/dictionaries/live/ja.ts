export default {
  Ready: '配信をはじめる',
  alerts: {
    permissions: {
      Header: 'カメラとマイクをオンにしてください',
      Body: '視聴者に映像と声を届けるために必要です。',
      Later: 'あとで',
      Settings: '設定を開く',
    },
  },
  caution: {
    WebViewTitle: 'ライブ配信のルール',
  },
};
