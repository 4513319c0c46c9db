export default {
  VoiceCall: 'Chamada de voz',
  VideoCall: 'Chamada de vídeo',
  chat: {
    MissedCall: 'Chamada perdida',
    NoResponse: 'Sem resposta',
  },
};
