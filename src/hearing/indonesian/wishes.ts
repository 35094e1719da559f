/*
 * Supplies Indonesian pattern sources for wishes to have a plan made or changed. Some entries
 * point towards such a wish, others to questions, unrelated subjects or medical treatment, and the
 * rest pick out the length, the subject and the wanted effort.
 */
import type { WishWords } from '../wishes/wishWords';

/**
 * The keys of lengths are days, with a month taken as 30: 'dua minggu' gives 14 and 'tiga bulan'
 * 90. The lookaheads in units drop past spans such as 'minggu lalu'. gentler and harder mirror
 * each other: 'terlalu mudah' is barred from gentler by its lookbehind and matches harder, while
 * 'terlalu berat' matches gentler. Change one with the other in mind.
 */
export const INDONESIAN_WISHES: WishWords = {
  writing: 'spaced',
  makes: 'buat|bikin|susun|siapkan|rancang|atur|jadwalkan|rencanakan|sesuaikan|ubah|ganti|berikan|beri saya',
  wants: 'ingin|mau\\b|butuh|perlu|minta|bantu|tolong|pengen',
  plan: 'rencana\\b|program|jadwal\\b|rutinitas|waktu luang',
  wonders:
    '^(apa|mengapa|kenapa|kapan|siapa)\\b|(apa itu|cara (membuat|menyusun|bikin))|(hapus|batalkan|hentikan|lihat|jelaskan|tampilkan|tunjukkan)( saya)? (rencana|program|jadwal)',
  elsewhere:
    'liburan|perjalanan|wisata|jalan-jalan|bisnis|usaha|keuangan|tabungan|anggaran|pensiun|asuransi|pernikahan|belajar|ujian|pelajaran|pemasaran|ponsel|kota\\b|evakuasi|proyek|komputer|ulang tahun',
  treatment:
    '(rencana|program|jadwal) (pengobatan|perawatan|terapi|kemo\\w*|radiasi|operasi|obat|minum obat|cuci darah|vaksin\\w*|imunisasi|bayi tabung)|(dokter|rumah sakit)( \\w+)? (memberi|membuat|mengubah|mengganti|menyusun|kasih|ganti|buat)',
  units: ['hari(?! (lalu|yang))', 'minggu(?! (lalu|yang))', 'bulan(?! (lalu|yang))'],
  lengths: {
    3: 'tiga hari',
    5: 'lima hari',
    7: 'seminggu|satu minggu|tujuh hari',
    10: 'sepuluh hari',
    14: 'dua minggu',
    21: 'tiga minggu',
    30: 'sebulan|satu bulan',
    60: 'dua bulan',
    90: 'tiga bulan',
  },
  matters: {
    sleep: 'tidur|insomnia|begadang',
    food: 'pencernaan|perut|lambung|usus|pola makan|makan(an)? (sehat|lebih)|gizi|nutrisi|sembelit|maag|kembung',
    mood: 'stres\\b|suasana hati|cemas|kecemasan|emosi\\b|tenang|santai|rileks|sedih|gelisah',
    movement: 'olahraga|gerakan|bergerak|latihan|senam|jalan kaki|kebugaran|bugar|otot|peregangan|fisik',
  },
  gentler:
    '(?<!terlalu )(ringan|mudah|lembut|gampang|santai|sederhana)|kurangi|lebih sedikit|pelan|terlalu (berat|sulit|banyak|susah|melelahkan|lama)',
  harder:
    'lebih (berat|banyak|sulit|kuat|intens)|tambah|tingkatkan|terlalu (ringan|mudah|sedikit|gampang)|kurang (berat|menantang)',
};
