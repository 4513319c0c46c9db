export default {
  Ready: 'Entrar ao vivo',
  alerts: {
    permissions: {
      Header: 'Permita a câmera e o microfone',
      Body: 'Para que vejam e ouçam você.',
      Later: 'Depois',
      Settings: 'Configurações',
    },
  },
  caution: {
    WebViewTitle: 'Regras das lives',
  },
};
