/**
 * The English prompt to confirm one's age before the first message.
 */
export default {
  Title: 'Please confirm your age',
  Description: 'To keep everyone safe, we check your age before your first message.',
  DetailButtonTitle: 'Confirm my age',
};
