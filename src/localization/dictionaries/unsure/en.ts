/**
 * English warning for an action with an unknown outcome. The phrases under where carry their own
 * article or "your", to fit {{where}}: "Look at your cash before you try again."
 */
export default {
  Message: "We can't tell yet whether it worked. Look at {{where}} before you try again.",
  where: {
    LiveList: 'the live list',
    Comments: 'the comments',
    Cash: 'your cash',
    BankAccount: 'your bank account',
    Profile: 'the profile',
    Chat: 'the chat',
    Board: 'the board',
    Points: 'your points',
    PointsAndLikes: 'your points and likes',
    Tags: 'your tags',
  },
};
