/**
 * English text asking whether a friend sent an invitation. InvitationNote warns that the code
 * can't be entered later, which matters before skipping.
 */
export default {
  MainText: 'Did a friend invite you?',
  AcceptTheInvitation: 'Yes, I have a code',
  NotInvited: 'No, I wasn’t invited',
  InvitationNote: 'You can enter your invitation code only now.',
  InputTitle: 'Enter your invitation code',
  InputPlaceholder: 'Invitation code',
  FormNote: 'You’ll find the code in the message from your friend.',
  Skip: 'Skip',
  Send: 'Send',
};
