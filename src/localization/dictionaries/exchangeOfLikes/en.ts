/**
 * English text for turning points into likes. AlertText uses num twice because the rate is one to
 * one: 3 gives “Exchange 3 points for 3 likes?”.
 */
export default {
  ScreenHeaderName: 'Get likes',
  BodyTitle: 'Turn points into likes',
  BodyMessage: 'One point gives you one like.',
  Points: 'Points',
  Likes: 'Likes left',
  PointsLog: 'Point history',
  LikeCount: '{{likeCount}} likes',
  Exchangewith: '{{pointNum}} points',
  AlertText: 'Exchange {{num}} points for {{num}} likes?',
  successAlert: {
    Title: 'You have new likes',
    Body: 'Likes left: {{before}} → {{after}}',
  },
  Footer: 'Likes can’t be turned back into points.',
  TermOfUse: 'Terms of use',
  PrivacyPolicy: 'Privacy policy',
};
