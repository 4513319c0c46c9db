export default {
  Ready: 'Go live',
  alerts: {
    permissions: {
      Header: 'Allow the camera and microphone',
      Body: 'So that your viewers can see and hear you.',
      Later: 'Later',
      Settings: 'Settings',
    },
  },
  caution: {
    WebViewTitle: 'Live streaming rules',
  },
};
