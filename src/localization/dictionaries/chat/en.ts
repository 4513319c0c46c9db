/**
 * Supplies the English wording for a chat: its input tools, alerts, empty state and the
 * confirmation before sending. Keys are case-sensitive, so the top-level DeleteImage is a short
 * label, while alert.deleteImage is the whole question with its two buttons. Both messagePrefix
 * strings end in a space, so that text joined after them doesn't run into the full stop: genreName
 * Hiking gives 'I found you in "Hiking". ' and the next word can follow directly. Trimming that
 * space would glue the sentences together. Strings with an apostrophe stand in double quotes,
 * which saves escaping it.
 */
export default {
  TypeYourMessage: 'Message',
  Copy: 'Copy',
  DeleteImage: 'Delete photo',
  DeletedImageMessage: '{{name}} deleted the photo',
  OfficialUser: 'Official account',
  ReportViolation: 'Report',
  Read: 'Read',
  Sending: 'Sending',
  Send: 'Send',
  Attach: 'Add something',
  Album: 'Photos',
  Camera: 'Camera',
  Template: 'Templates',
  Calendar: 'Arrange a date',
  Gift: 'Gift',
  Hidden: 'Message for paid members',
  SeeReadMark: 'See whether it was read',
  NewMessages: 'New messages',
  scheduleBanner: {
    Title: 'Ready to meet?',
    DetailButtonLabel: 'Arrange a date',
  },
  alert: {
    buttonLabel: {
      Retry: 'Try again',
      Close: 'Close',
      Cancel: 'Cancel',
      Send: 'Send',
    },
    networkError: {
      Title: "The messages couldn't be loaded",
    },
    notSent: {
      Title: 'Not sent',
      DroppedPhoto: "The photo you picked before wasn't sent.",
    },
    lackCoin: {
      Title: 'Not enough coins',
      Message: 'You can get more coins right away.',
      SeeMore: 'Get coins',
    },
    warningWords: {
      Title: 'Send it like this?',
      Message: 'Some words may hurt the other person.',
    },
    remittanceWords: {
      Title: 'Is this about money?',
      Message: 'Never send money to someone you met here. Do you want to send this message?',
    },
    isIncomingBlocked: {
      Title: "You can't send messages to this member",
    },
    isDeletedUser: {
      Title: 'This member has left',
    },
    deleteImage: {
      Title: 'Delete this photo?',
      Message: 'It disappears for both of you.',
      Cancel: 'Cancel',
      Delete: 'Delete',
    },
    recommendGold: {
      Title: 'Only for Gold members',
      Message: 'Gold members see when their messages have been read.',
      SeeMore: 'See more',
    },
  },
  empty: {
    WarningTitle: 'Stay safe',
    WarningBody:
      'Never send money, and keep your contacts and address to yourself until you trust each other. Report anything that feels wrong.',
    Match: 'You matched with {{name}}',
    MatchDate: 'Since your match: {{time}}',
    MessagePromoteWord: 'Say hello!',
  },
  messagePrefix: {
    Genre: 'I found you in "{{genreName}}". ',
    MeetUp: 'I saw your post. ',
  },
  sendMessageConfirmModal: {
    Title: 'Send this message?',
    Description: 'Uses {{point}} points',
    Later: 'Later',
    Use: 'Send',
    DoNotDisplay: "Don't ask again",
  },
};
