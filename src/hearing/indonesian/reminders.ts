import type { ReminderWords } from '../reminders/reminderWords';

export const INDONESIAN_REMINDERS: ReminderWords = {
  before: '(?<!\\d )(?:jam|pukul) ',
  unit: '',
  early: 'pagi|siang',
  late: 'malam|sore',
  daily:
    '(?:setiap|tiap) (?:hari(?! (?:senin|selasa|rabu|kamis|jum|sabtu|minggu|kerja|libur))|pagi|siang|sore|malam)',
  notDaily:
    'minggu|bulan|tahun|senin|selasa|rabu|kamis|jumat|sabtu|kecuali|tanpa|tidak|jangan|selama|sampai|hingga|selang|sekali|jika|kalau|saat|hanya|hari ini|kerja|libur|besok|genap|ganjil|berhenti|jeda|hari|bila|perlu|akhir',
  asks: '(?:tolong )?ingatkan(?: saya| aku)?(?: untuk)?',
};
