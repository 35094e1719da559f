import { GLOSSARY_DETAIL_EN } from '@/i18n/glossary/detailsEn';
import { GLOSSARY_DETAIL_ZH } from '@/i18n/glossary/detailsZh';
import { ACUPOINTS } from './acupoints';

test('the book of terms puts each point where the answers do, and keeps it from those who are expecting', () => {
  const explained = Object.values(ACUPOINTS).filter(({ name }) => name in GLOSSARY_DETAIL_ZH);
  expect(explained).toHaveLength(8);
  const wrong = explained.filter(
    ({ name, location }) =>
      !GLOSSARY_DETAIL_ZH[name].includes(location.replace('。', '')) ||
      !/怀孕时[^，。]*不/.test(GLOSSARY_DETAIL_ZH[name]) ||
      !/pregnan/.test(GLOSSARY_DETAIL_EN[name]),
  );
  expect(wrong.map(({ name }) => name)).toEqual([]);
});
