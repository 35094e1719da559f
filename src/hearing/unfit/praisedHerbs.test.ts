import { GLOSSARY_DETAIL_EN } from '@/i18n/glossary/detailsEn';
import { GLOSSARY_DETAIL_ZH } from '@/i18n/glossary/detailsZh';
import { glossaryByCat } from '@/i18n/glossary/glossary';

import { isFit, unfitFor } from './unfitFor';

test.each([
  ['怀孕', /孕/, /pregnan/i],
  ['服华法林', /抗凝/, /blood thinner|warfarin/],
  ['刚做过手术', /手术/, /operation|surgery/],
  ['肾病', /肾病|肾功能/, /kidney/],
  ['孩子', /孩子/, /child/i],
])(
  '%s: a herb that the app leaves out then is not praised without that warning',
  (told, chinese, english) => {
    const { foods } = unfitFor({ words: [told] });
    const silent = glossaryByCat('herb').filter(
      ({ zh }) =>
        !isFit(zh, foods) && !(chinese.test(GLOSSARY_DETAIL_ZH[zh]) && english.test(GLOSSARY_DETAIL_EN[zh])),
    );
    expect(silent).toEqual([]);
  },
);
