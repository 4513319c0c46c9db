export default {
  Ready: 'Mulai live',
  alerts: {
    permissions: {
      Header: 'Izinkan kamera dan mikrofon',
      Body: 'Supaya penonton bisa melihat dan mendengarmu.',
      Later: 'Nanti',
      Settings: 'Pengaturan',
    },
  },
  caution: {
    WebViewTitle: 'Aturan siaran langsung',
  },
};
