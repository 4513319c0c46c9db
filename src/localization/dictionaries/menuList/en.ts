export default {
  Memo: 'Note',
  ReportViolation: 'Report',
  SaveImage: 'Save image',
  Cancel: 'Cancel',
};
