/**
 * Portuguese text for what members said about their dates. The plan offer says “ela” and the
 * points offer “ele”, so swapping text between them would name the wrong person. Caption2 under
 * coinModal promises a single payment without renewal, and the 5-point price is repeated in
 * Caption3 and Submit.
 */
export default {
  TabTitle: 'Encontros',
  Title: 'Como foram os encontros',
  Caption: 'Contado por membros após seus encontros.',
  modal: {
    TitleCaption: 'De encontros reais',
    Title: 'Avaliação de encontros',
    Caption: 'Depois de um encontro, os membros contam como foi. As respostas mostram o que esperar.',
    Beta: 'Isto é novo e ainda pode mudar.',
    Title2: 'Como ler',
    Caption2:
      'Quanto mais perto a marca está de uma resposta, mais membros a escolheram. As coloridas combinam melhor.',
    goldPlan: {
      Title: 'Avaliação de encontros',
      Title2: 'Veja como foram os encontros com ela',
      Button: 'Ver o plano Gold',
      Caption: 'Membros Gold e VIP veem o que outros contaram após os encontros.',
    },
  },
  coinModal: {
    QuorelPlusLink: 'Grátis com quorel plus',
    Caption1: 'Como foram os encontros com ele?',
    Caption3: 'Veja por um mês. São 5 pontos.',
    Submit: 'Usar 5 pontos',
    GotoProfile: 'Meu perfil',
    Caption2: 'Você paga uma vez. Nada se renova sozinho.',
  },
};
