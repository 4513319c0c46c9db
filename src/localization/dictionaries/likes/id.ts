/**
 * Indonesian texts for received likes and messages, the match screen and the time-period headings.
 * Placeholder names such as nickname are shared with the other languages and must not be
 * translated. With nickname "Aki", likeResponse becomes "Kamu sudah match dengan Aki yang kamu
 * sukai".
 */
export default {
  ScreenHeaderName: 'Like!',
  buttons: {
    Next: 'Berikutnya',
    SendMessage: 'Kirim pesan',
    Match: 'Match',
  },
  match: {
    DMText: 'Obrolan sudah terbuka.',
    DMSubText: 'Kamu bisa mengirim pesan',
    MatchingText: 'Kalian match',
    MatchingSubText: 'Selamat!',
    DontShowThisScreenAgainText: 'Jangan tampilkan layar ini lagi',
  },
  timePeriods: {
    lookAtMe: 'Lihat aku',
    thisWeek: 'Minggu ini',
    thisMonth: 'Bulan ini',
    past: 'Sebelumnya',
    hourAgo: 'Dalam 1 jam terakhir',
    monthsAgo: '{{count}}',
  },
  messageType: {
    like: '{{nickname}}',
    likeResponse: 'Kamu sudah match dengan {{nickname}} yang kamu sukai',
    lookAtMe: "Kamu telah menerima pesan dari {{nickname}} melalui 'Lihat aku'",
    wantedToMeet: '{{nickname}} mengirimkanmu pesan di postmu',
    directMessage: '{{nickname}} mengirimkanmu pesan langsung.',
  },
  messageHeader: {
    toYou: 'Pesan untukmu',
  },
  messageBody: {
    toYou: 'Kamu menerima pesan',
  },
  skip: 'Lewati',
};
