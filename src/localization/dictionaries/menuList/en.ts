export default {
  Memo: 'Memo',
  ReportViolation: 'Report',
  SaveImage: 'Save image',
  Cancel: 'Cancel',
};
