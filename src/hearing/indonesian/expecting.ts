/*
 * Supplies Indonesian pattern sources for pregnancy now, for wordings that speak against it, and
 * for its end.
 */
import type { ExpectingWords } from '../expecting/expectingWords';

/**
 * notYet spans up to two words, so 'belum juga hamil' matches it as well as expects.
 */
export const INDONESIAN_EXPECTING: ExpectingWords = {
  writing: 'spaced',
  expects:
    'hamil|(sedang|lagi) mengandung|mengandung (anak|bayi|\\d+ (bulan|minggu))|bumil|kehamilan|ibu hamil|nanti (lahiran|melahirkan)|(lahiran|melahirkan) (nanti|bulan depan)|hpl\\b',
  notYet:
    '(tidak|tak|gak|nggak|belum|bukan|ingin|mau|pengen|pengin|cepat|program|promil|apakah|kalau|takut|rencana|merencanakan|waktu|dulu|saat dulu|tes|pernah)( [^ ]+){0,2} (hamil|kehamilan)|test ?pack',
  isOver: 'sudah (melahirkan|lahiran)|(baru|habis|setelah|pasca) (melahirkan|lahiran)|keguguran',
};
