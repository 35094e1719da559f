/*
 * Supplies Indonesian pattern sources for reading a reminder's clock time and whether it repeats
 * daily.
 */
import type { ReminderWords } from '../reminders/reminderWords';

/**
 * The lookbehind tells clock time from duration: 'jam 8' passes, '2 jam ' does not. notDaily holds
 * bare 'hari', which 'setiap hari' contains too, so it tells something only once the daily phrase
 * is out of the text.
 */
export const INDONESIAN_REMINDERS: ReminderWords = {
  writing: 'indonesian',
  before: '(?<!\\d )(?:jam|pukul) ',
  unit: '',
  early: 'pagi|siang',
  late: 'malam|sore',
  daily:
    '(?:setiap|tiap) (?:hari(?! (?:senin|isnin|selasa|rabu|kh?amis|jum|sabtu|minggu|ahad|kerja|libur|raya|sekolah|kuliah))|pagi|siang|sore|malam)',
  notDaily:
    'minggu|bulan|tahun|senin|selasa|rabu|kamis|jumat|sabtu|kecuali|tanpa|tidak|jangan|selama|sampai|hingga|selang|sekali|jika|kalau|saat|hanya|hari ini|kerja|libur|besok|genap|ganjil|berhenti|jeda|hari|bila|perlu|akhir' +
    '|(?:se)?pekan|seperlu|se(?:minggu|bulan|tahun)|dwi|kalo|ketika|waktu|apabila|pas |ber(?:gantian|selang)|kadang|sampe|jum|ahad|malam ini|kali(?!\\p{L})|habis(?! makan)|sakit|nyeri|demam|pusing|haid' +
    '|sementara|sesuai|tanggal|andai|(?:dua|tiga|empat|lima|enam|tujuh|sepuluh) (?:pagi|siang|sore|malam)',
  wish: 'ingatkan',
  asks: '(?:tolong )?ingatkan(?: saya| aku)?(?: untuk)?',
};
