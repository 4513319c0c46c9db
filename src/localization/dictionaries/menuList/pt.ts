export default {
  Memo: 'Nota',
  ReportViolation: 'Denunciar',
  SaveImage: 'Salvar imagem',
  Cancel: 'Cancelar',
};
