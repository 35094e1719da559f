import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { bracketed, said } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { Points, Quotation } from '@/reckoning/look/Lines';

import type { LifeIndexReport, LifeIndexShichen } from './lifeIndexReport';
import { getShengKeRelation, relationKindOf } from './lifeIndexRules';

const VALUES = zh({ jing: '精指数', qi: '气指数', shen: '神指数', score: '生命指数' });
type Value = keyof typeof VALUES;

const MEANINGS = zh({
  same: { text: '气质与时辰同气相求，状态协调顺畅。', tip: '气质调和：同气相求，保持节律即可' },
  overcoming: {
    text: '{rel}，注意避免因过度耗散影响{organ}的运化，宜收敛节律、按时作息。',
    tip: '气质调和：{rel}，宜收敛蓄养',
  },
  generating: { text: '{rel}，气质与时辰相生相助，顺势而为状态更佳。', tip: '气质调和：{rel}，宜顺势生发' },
});

type ShichenDetailPanelProps = {
  visible: boolean;
  shichen?: LifeIndexShichen;
  /** The double-hour before; the day's first has none. */
  prev?: LifeIndexShichen;
  constitution: LifeIndexReport['constitution'];
  onClose: () => void;
  onExplore: () => void;
};

/** All about one double-hour of today. */
export function ShichenDetailPanel(props: ShichenDetailPanelProps) {
  const { t } = useSettings();
  const { visible, shichen, prev, constitution, onClose, onExplore } = props;
  const { name = '', time = '' } = shichen ?? {};
  return (
    <Sheet
      open={visible}
      title={tpl(t, '{name}详细分析（{time}）', { name: t(name), time })}
      onClose={onClose}
      hasFoot
    >
      <SheetContent>
        {shichen && <HourDetail shichen={shichen} prev={prev} constitution={constitution} />}
      </SheetContent>
      <SheetFoot>
        <Button label={t('探索时辰养生')} onPress={onExplore} />
        <Button kind="quiet" label={t('查看其他时辰')} onPress={onClose} />
      </SheetFoot>
    </Sheet>
  );
}

type HourDetailProps = Pick<ShichenDetailPanelProps, 'prev' | 'constitution'> & { shichen: LifeIndexShichen };

function HourDetail({ shichen, prev, constitution }: HourDetailProps) {
  const { t } = useSettings();
  const { element, fullName = '' } = constitution;
  const relation = getShengKeRelation(element, shichen.element);
  const { text, tip } = MEANINGS[relationKindOf(relation)];
  const words = {
    name: t(shichen.name),
    meridian: t(shichen.meridian),
    organ: t(shichen.organ),
    shichenEl: t(shichen.element),
    rel: t(relation),
  };
  return (
    <>
      <Section title={t('时辰信息')}>
        <Text size="body">
          {tpl(t, '时辰：{name} ｜ 经络：{meridian} ｜ 脏腑：{organ} ｜ 五行：{shichenEl}', words)}
        </Text>
        <Quotation>{said(t, t(shichen.desc))}</Quotation>
      </Section>
      <Section title={t('指数变化（对比上一时辰）')}>
        {(Object.keys(VALUES) as Value[]).map((key) => (
          <View key={key} style={styles.row}>
            <Text size="body" tone="sub">
              {t(VALUES[key])}
            </Text>
            <Text size="body" weight="600">
              {prev
                ? bracketed(t, `${prev[key]} → ${shichen[key]}`, stepText(prev[key], shichen[key]))
                : tpl(t, '{cur}（今日首个时辰）', { cur: shichen[key] })}
            </Text>
          </View>
        ))}
      </Section>
      <Section title={t('气质-时辰关联')}>
        <Text size="body">
          {element
            ? tpl(t, '您为【{fullName}】（{el}型），此时{meridian}当令（五行属{shichenEl}）。', {
                ...words,
                fullName: t(fullName),
                el: t(element),
              }) + tpl(t, text, words)
            : t('完成五行气质测定后解锁')}
        </Text>
      </Section>
      <Section title={t('时辰专属建议')}>
        <Points
          lines={[
            tpl(t, '时辰指引：{desc}', { desc: t(shichen.desc) }),
            tpl(t, '经络养护：关注{organ}经气血流注，顺时而为', words),
            !!element && tpl(t, tip, words),
          ]}
        />
      </Section>
    </>
  );
}

const stepText = (before: number, now: number) =>
  now === before ? '0' : `${now > before ? '↑' : '↓'}${Math.abs(now - before)}`;

const Section = ({ title, children }: { title: string; children: React.ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" size="body" weight="700" tone="primaryDeep">
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 6, paddingBottom: 6 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
