export default {
  Memo: 'Catatan',
  ReportViolation: 'Laporkan',
  SaveImage: 'Simpan gambar',
  Cancel: 'Batal',
};
