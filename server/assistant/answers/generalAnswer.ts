import type { Answer, Question } from './answer';

const ABOUT_HEALTH = /痛|疼|酸|麻|胀|痒|肿|不舒服|难受|症状|怎么办|怎么调|调理|养生|病|药|吃|喝|身体/;

/** For what nobody has written about. */
export const generalAnswer = ({ text }: Question): Answer =>
  ABOUT_HEALTH.test(text)
    ? {
        text: [
          '这件事我手边没有写好的答案，不想随口说。先帮你把情况理清楚，去看医生也用得上。',
          [
            '- **多久了**：哪天开始，是一阵一阵，还是一直在。',
            '- **什么时候重**：饭前饭后、白天夜里、动一动还是躺下。',
            '- **还伴着什么**：发烧、体重变化、睡不好，或别的地方也不对。',
          ].join('\n'),
          '把这三样告诉我，换个说法再问一次也行。要是突然加重、发高烧，或疼得做不了事，就不用问了，直接去医院。',
        ].join('\n\n'),
      }
    : {
        text: '这个我帮不上忙。睡觉、吃饭、心情、运动，老人和孩子的小毛病，都可以问我；想要一份计划，就说“帮我制定 7 天的调理计划”。',
      };
