import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { TREASURES } from '@/home/life/treasures';
import { said } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { Points, Quotation } from '@/reckoning/look/Lines';

import type { LifeIndexReport } from './lifeIndexReport';
import {
  changesOf,
  getShengKeRelation,
  hoursOfNow,
  relationKindOf,
  signedDiff,
  TREASURE_NAMES,
  trendWord,
} from './lifeIndexRules';

/** What the double-hour does to somebody of this nature. */
const MEANINGS = zh({
  same: {
    analysis: '气质与时辰同气相求，状态协调顺畅。',
    tip: '气质修正提示：同气相求，保持当前节律即可',
  },
  overcoming: {
    analysis: '{rel}，注意避免过度耗散影响{organ}的运化，宜收敛节律、按时进餐作息。',
    tip: '气质修正提示：{rel}，宜收敛蓄养、避免过劳',
  },
  generating: {
    analysis: '气质与时辰相生相助，顺势而为状态更佳。',
    tip: '气质修正提示：{rel}，宜顺势生发、积极进取',
  },
});

/** The double-hour of now, the user's nature, and how the two go together. */
export function HourAndNature({ report }: { report: LifeIndexReport }) {
  const { t } = useSettings();
  const { current } = hoursOfNow(report);
  const { element, fullName = '' } = report.constitution;
  const relation = getShengKeRelation(element, current.element);
  const { analysis, tip } = MEANINGS[relationKindOf(relation)];
  const changes = changesOf(report);
  const words = {
    name: t(current.name),
    time: current.time,
    meridian: t(current.meridian),
    organ: t(current.organ),
    rel: t(relation),
  };
  return (
    <>
      <Plaque title={tpl(t, '当前时辰：{name}（{time}）', words)} icon="time-outline">
        <Text size="body">{tpl(t, '{meridian}当令 · 气血注于{organ}', words)}</Text>
        <Quotation>{said(t, t(current.desc))}</Quotation>
      </Plaque>
      {element ? (
        <Plaque title={tpl(t, '您的气质修正（{name}）', { name: t(fullName) })} icon="leaf-outline">
          <Points
            lines={[
              tpl(t, '五行属性：{wx}', { wx: t(element) }),
              tpl(t, '当前时辰五行：{wx}（{name}{organ}经属{wx2}）', {
                ...words,
                wx: t(current.element),
                wx2: t(current.element),
              }),
              tpl(t, '生克关系：{rel}', words),
            ]}
          />
          <Text size="body">
            {tpl(t, '分析：您为{wx}型体质，当前{organ}经当令（{wx2}）。', {
              ...words,
              wx: t(element),
              wx2: t(current.element),
            }) + tpl(t, analysis, words)}
          </Text>
        </Plaque>
      ) : (
        <Plaque title={t('您的气质修正')} icon="leaf-outline">
          <Text size="body" tone="sub">
            {t('完成五行气质测定后解锁')}
          </Text>
        </Plaque>
      )}
      <Plaque title={t('此刻状态')} icon="pulse-outline">
        <View style={styles.facts}>
          <Text size="body" weight="600">
            {tpl(t, '生命指数：{score}', { score: report.lifeIndex })}
          </Text>
          <Text size="body" tone="sub">
            {tpl(t, '较上一时辰 {diff}', { diff: signedDiff(changes.lifeIndex) })}
          </Text>
        </View>
        <View style={styles.facts}>
          {TREASURES.map((key) => (
            <Text key={key} size="body" tone="sub">
              {tpl(t, '{name}指数：{n}（{trend}）', {
                name: t(TREASURE_NAMES[key]),
                n: report[key],
                trend: t(trendWord(changes[key])),
              })}
            </Text>
          ))}
        </View>
        {!!element && (
          <Text size="body" weight="600" tone="primaryDeep">
            {tpl(t, tip, words)}
          </Text>
        )}
      </Plaque>
    </>
  );
}

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 2 },
});
