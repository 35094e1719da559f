import { asksForMusic } from './asksForMusic';

test('music is asked for in every whole language', () => {
  const wishes = [
    ...[
      'Play some relaxing music',
      'Could you put on a song?',
      'Spiel bitte ruhige Musik',
      'Mach Entspannungsmusik an',
    ],
    ...[
      'Kannst du etwas Musik abspielen',
      'Mets de la musique douce',
      'Pon música relajante',
      'Põe uma música calma',
    ],
    ...[
      'Включи спокойную музыку',
      'شغل موسيقى هادئة',
      '静かな音楽をかけて',
      '잔잔한 음악 틀어 줘',
      'เปิดเพลงเบา ๆ',
    ],
    ...['Bật nhạc thư giãn', 'Tolong putar musik yang tenang'],
  ];
  expect(wishes.filter((wish) => !asksForMusic(wish))).toEqual([]);
});

test('whoever tells of music or asks about it gets none', () => {
  const others = [
    ...[
      'I play music in a band',
      'How do I play music here?',
      'Play a game with music',
      'Loud music gives me a headache',
    ],
    ...[
      'Ich spiele Musik',
      'Mach die Musik leiser',
      'La musique me fait mal à la tête',
      'Музыка мешает спать',
    ],
    ...['音楽をかけていると眠れない', '음악을 들으면 머리가 아파요'],
  ];
  expect(others.filter(asksForMusic)).toEqual([]);
});
