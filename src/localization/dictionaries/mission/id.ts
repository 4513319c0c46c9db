/**
 * Indonesian texts for missions; "hari" after {{date}} already supplies the unit.
 */
export default {
  ScreenHeaderName: 'Misi',
  Cleared: 'selesai',
  RemainDate: 'Sisa {{date}} hari',
  Challenge: 'Mulai',
  Detail: 'Detail',
};
