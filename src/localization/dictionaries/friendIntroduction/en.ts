/**
 * English text for introducing friends by code. The gift alert names two conditions: a confirmed
 * age and a confirmed main photo.
 */
export default {
  ForMaleIntroductions: 'Introduce a man',
  ForFemaleIntroductions: 'Introduce a woman',
  LinkToQuestion: 'How it works',
  CopyInviteCode: 'Tap to copy your invitation code',
  CopiedInviteCode: 'Copied',
  Share: 'Share',
  ReceiveGift: 'Receive a gift',
  receiveGiftAlert: {
    Title: 'Not yet',
    Message: 'Gifts are for members whose age and main photo have been confirmed.',
  },
};
