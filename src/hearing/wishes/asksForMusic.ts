import type { WholeLanguage } from '@/i18n/languages';

/** Chinese has its own rule in `detectPlayIntent`. Somebody who only tells of music does not begin so. */
const WISHES: Readonly<Record<'en-US' | WholeLanguage, RegExp>> = {
  'en-US':
    /^(?:(?:hey|ok|please|can you|could you|would you|i want you to)[ ,]+)*(?:play|put on)\b(?!.*\b(?:with|games?)\b).*\b(?:music|songs?|tunes?|melody|melodies)\b/,
  'de-DE':
    /^(?:(?:hey|bitte|kannst du|können sie|könntest du)[ ,]+)*(?:spiele?|spielen sie|leg|mach|mache)\b(?! ich).*\b(?:\S*musik|lied|lieder|song|melodie)\b(?!.*\b(?:aus|leiser|lauter|keine?)\b)|^(?:kannst du|können sie|könntest du) .*\b(?:\S*musik|lied|song)\b.* (?:ab)?spielen/,
  'fr-FR':
    /^(?:(?:peux-tu|pouvez-vous|s'il (?:te|vous) plaît)[ ,]+)*(?:joue[rz]?|mets|mettez|mettre|lance[rz]?|passe[rz]?)(?:-moi)?\b.*(?:musique|chanson|mélodie|morceau)/,
  'es-ES':
    /^(?:(?:por favor|puedes|podrías)[ ,]+)*(?:pon(?:me|er(?:me)?)?|reproduce|reproducir|toca|tocar)(?= ).*(?:música|canción|canciones|melodía)/,
  'pt-PT':
    /^(?:(?:por favor|podes?)[ ,]+)*(?:põe|ponha|pôr|mete|toca|toque|tocar|coloca|reproduz)(?= ).*(?:música|canção|canções|melodia)/,
  'ru-RU':
    /^(?:(?:пожалуйста|можешь|можете)[ ,]+)*(?:включи(?:те|ть)?|поставь(?:те)?|поставить|сыграй(?:те)?)(?= ).*(?:музык|песн|мелоди)/,
  'ar-SA': /^(?:من فضلك[ ،]+)?(?:شغّ?ل|ضع|اعزف|أسمعني)(?:ي|وا)? .*(?:موسيقى|أغنية|لحن)/,
  'ja-JP':
    /(?:音楽|曲|歌|bgm).{0,8}(?:かけて|流して|再生して|聴かせて|聞かせて)(?!(?:い|る|も|から|寝|みた))/,
  'ko-KR': /(?:음악|노래|곡).{0,8}(?:틀어|재생해|들려)\s?(?:줘|주세요|줄래|주실|$)/,
  'th-TH': /^(?:ช่วย)?(?:เปิด|เล่น)(?:เพลง|ดนตรี)/,
  'vi-VN': /^(?:(?:hãy|làm ơn|vui lòng)\s+)*(?:bật|mở|phát|chơi) .{0,12}(?:nhạc|bài hát)/,
  'id-ID': /^(?:(?:tolong|mohon|bisa)\s+)*(?:putar(?:kan)?|setel(?:kan)?|mainkan) .*(?:musik|lagu)/,
};

const ALL = Object.values(WISHES);

/** Whether somebody who speaks no Chinese wants to hear music now. */
export function asksForMusic(text: string): boolean {
  const typed = text.trim().toLowerCase().normalize('NFC').replaceAll('’', "'");
  return typed.length < 120 && ALL.some((wish) => wish.test(typed));
}
