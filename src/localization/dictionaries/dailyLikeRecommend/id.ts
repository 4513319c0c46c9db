/**
 * Words the Indonesian daily suggestions, with Completion broken over two lines.
 */
export default {
  ScreenHeaderName: 'Rekomendasi hari ini',
  SelectedCount: '{{count}} dipilih',
  LikeButton: 'Like semua gratis',
  Select: 'Pilih {{name}}',
  Completion: 'Like\nterkirim',
};
