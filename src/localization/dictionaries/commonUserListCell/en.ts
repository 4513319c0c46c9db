/**
 * Labels a member's entry in a list in English. Height carries its unit, so the value is a bare
 * number of centimetres: 170 gives "170cm". The text under buttons.delete is about past messages,
 * not about removing anything.
 */
export default {
  Height: '{{height}}cm',
  alertForDeletedUser: {
    Title: 'This member has left',
    Body: 'You can’t open the profile of a member who has left quorel.',
  },
  buttons: {
    like: 'Like',
    likeWithRate: 'Like ×{{likeRate}}',
    match: 'Match',
    sendMessage: 'Send a message',
    lookAtMe: 'Look at me',
    youSentLookAtMe: '“Look at me” sent',
    youSentFreeLike: 'Liked',
    cancelFavorite: 'Remove from favorites',
    delete: 'Past messages',
  },
};
