/**
 * Portuguese confirmation for deleting a note, which warns it can't be recovered.
 */
export default {
  updateAlert: {
    Title: 'Apagar esta nota?',
    Body: 'Não dá para recuperá-la depois.',
    Cancel: 'Cancelar',
    Confirm: 'Apagar',
  },
};
