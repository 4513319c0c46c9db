export default {
  VoiceCall: 'Chamada de voz',
  VideoCall: 'Chamada de vídeo',
  chat: {
    MissedCall: 'Chamada perdida',
    NoResponse: 'Sem resposta',
  },
  permissionsAlert: {
    Title: 'Câmera e microfone desativados',
    Message: 'Permita que o Quorel use a câmera e o microfone para que a outra pessoa veja e ouça você.',
    Later: 'Depois',
    Settings: 'Ajustes',
  },
};
