/**
 * Indonesian texts for hidden chats; the alert confirms before a chat returns to the list.
 */
export default {
  HeaderTitle: 'Obrolan tersembunyi',
  unhideButton: 'Tampilkan lagi',
  chatLinkText: 'Buka obrolan',
  unhideAlert: {
    Title: 'Tampilkan lagi obrolan ini di daftarmu?',
    Cancel: 'Batal',
    Confirm: 'Tampilkan',
  },
};
