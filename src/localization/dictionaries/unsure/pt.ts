/**
 * Portuguese warning for an action with an unknown outcome. The phrases under where bring their
 * own article or possessive: "Confira o perfil antes de tentar de novo."
 */
export default {
  Message: 'Ainda não sabemos se deu certo. Confira {{where}} antes de tentar de novo.',
  where: {
    LiveList: 'a lista de lives',
    Comments: 'os comentários',
    Cash: 'seu saldo',
    BankAccount: 'sua conta bancária',
    Profile: 'o perfil',
    Chat: 'a conversa',
    Board: 'o mural',
    Points: 'seus pontos',
    PointsAndLikes: 'seus pontos e curtidas',
    Tags: 'suas tags',
  },
};
