/**
 * Indonesian text for resetting a password by SMS; the alert sends the reader on to the link.
 */
export default {
  titles: {
    ResetYourLoginPassword: 'Atur ulang kata sandimu.',
  },
  NoUserExists: 'Pengguna tidak ditemukan',
  SendLink: 'Kirim tautan',
  alert: {
    Title: 'Terkirim',
    Body: 'Kami telah mengirim SMS. Gunakan tautan di SMS tersebut untuk mengatur ulang kata sandimu.',
    SubmitButton: 'OK',
  },
};
