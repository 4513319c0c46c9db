/**
 * Indonesian confirmation for deleting a note; Body warns that it is final.
 */
export default {
  updateAlert: {
    Title: 'Hapus catatan ini?',
    Body: 'Catatan yang dihapus tidak bisa kembali.',
    Cancel: 'Batal',
    Confirm: 'Hapus',
  },
};
