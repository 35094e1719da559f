import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { T } from '@/core/theme/tokens';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { Bar } from '../findings/Bar';
import { FindingCard, FindingLines } from '../findings/FindingCard';
import { FindingTag, FindingTags } from '../findings/FindingTags';
import { percentText } from '../findings/PulseFeatureCells';
import { WenDiagnosisApi, type ExaminationType, type WenDiagnosisResult } from '../listening/wenDiagnosisApi';
import { DiagnosisRecordsScreen } from './DiagnosisRecordsScreen';
import { RecordHero } from './DetailModal';
import type { RecordsKind } from './recordsKind';

/** An organ in the colour of its element. */
const ZANGFU_ELEMENT_COLORS: Readonly<Record<string, string | undefined>> = {
  肝: T.wood,
  心: T.fire,
  脾: T.earth,
  肺: T.metal,
  肾: T.water,
  胃: T.earth,
  大肠: T.metal,
};

const SHARED = {
  route: '/wen-diagnosis',
  latest: {
    label: zh('最近病位'),
    of: ({ dominantZangfu }: WenDiagnosisResult, t: Translate) => t(dominantZangfu),
  },
} as const;

const titleOf = ({ dominantZangfu, syndrome }: WenDiagnosisResult, t: Translate) =>
  `${t(dominantZangfu)} · ${t(syndrome)}`;

const KINDS: Record<ExaminationType, RecordsKind<WenDiagnosisResult>> = {
  voice: {
    ...SHARED,
    title: zh('闻 · 声音记录'),
    icon: 'mic-outline',
    source: WenDiagnosisApi.records('voice'),
    params: { type: 'voice' },
    none: {
      title: zh('暂无声音辨证记录'),
      text: zh('完成一次「闻 · 声音」测量后，辨证结果将自动留存于此'),
    },
    rowOf: (record, t) => ({
      badge: record.feature?.wuyinDominant || record.dominantZangfu,
      title: titleOf(record, t),
      meta: `${t(record.feature?.voiceQuality || '平和')} · ${t(record.feature?.emotionalTone || '平静')}`,
    }),
    Detail: VoiceDetail,
  },
  smell: {
    ...SHARED,
    title: zh('闻 · 气味记录'),
    icon: 'flower-outline',
    source: WenDiagnosisApi.records('smell'),
    params: { type: 'smell' },
    none: {
      title: zh('暂无气味辨证记录'),
      text: zh('完成一次「闻 · 气味」测量后，辨证结果将自动留存于此'),
    },
    rowOf: (record, t) => ({
      badge: record.feature?.smellType || record.dominantZangfu,
      color: entryIn(ZANGFU_ELEMENT_COLORS, record.dominantZangfu),
      title: titleOf(record, t),
      meta: `${tpl(t, '来源 {name}', { name: t(record.feature?.source || '-') })} · ${t(record.feature?.onset || '-')}`,
    }),
    Detail: SmellDetail,
  },
};

const WenRecordsScreen = ({ type }: { type: ExaminationType }) => (
  <DiagnosisRecordsScreen kind={KINDS[type]} />
);

export const WenVoiceRecordsScreen = () => <WenRecordsScreen type="voice" />;
export const WenSmellRecordsScreen = () => <WenRecordsScreen type="smell" />;

type DetailProps = { record: WenDiagnosisResult };

function VoiceDetail({ record }: DetailProps) {
  const { t } = useSettings();
  const { energyDistribution, wuyinDominant, voiceQuality, emotionalTone, pitch, speakingRate } =
    record.feature ?? {};
  const tones = byValue(energyDistribution);
  return (
    <>
      <WenHero record={record} origin={t('按音量给出参考')} />
      {tones.length > 0 && (
        <FindingCard
          icon="musical-notes-outline"
          title={tpl(t, '五音能量分布（主导：{tone}）', { tone: t(wuyinDominant || '-') })}
        >
          {tones.map(([tone, percent]) => (
            <Bar
              key={tone}
              name={tpl(t, '{tone}音', { tone: t(tone) })}
              value={percent / 100}
              highlight={tone === wuyinDominant}
            />
          ))}
          <FindingTags>
            {!!voiceQuality && <FindingTag text={tpl(t, '音质 {name}', { name: t(voiceQuality) })} />}
            {!!emotionalTone && <FindingTag text={tpl(t, '情志 {name}', { name: t(emotionalTone) })} />}
            {typeof pitch === 'number' && (
              <FindingTag text={tpl(t, '音高 {n}Hz', { n: Math.round(pitch) })} />
            )}
            {typeof speakingRate === 'number' && (
              <FindingTag text={tpl(t, '语速 {n}', { n: Math.round(speakingRate) })} />
            )}
          </FindingTags>
        </FindingCard>
      )}
      <WenFindings record={record} />
    </>
  );
}

function SmellDetail({ record }: DetailProps) {
  const { t } = useSettings();
  const { smellType, source, onset, intensity } = record.feature ?? {};
  return (
    <>
      <WenHero record={record} origin={t('按你选的气味给出参考')} />
      <FindingCard icon="flower-outline" title={t('气味特征')}>
        <FindingTags>
          {!!smellType && <FindingTag text={tpl(t, '臭 {name}', { name: t(smellType) })} />}
          {!!source && <FindingTag text={tpl(t, '来源 {name}', { name: t(source) })} />}
          {!!onset && <FindingTag text={t(onset)} />}
          {typeof intensity === 'number' && (
            <FindingTag text={tpl(t, '强度 {pct}', { pct: percentText(intensity) })} />
          )}
        </FindingTags>
      </FindingCard>
      <WenFindings record={record} />
    </>
  );
}

function WenHero({ record, origin }: DetailProps & { origin: string }) {
  const { t } = useSettings();
  const confidence = tpl(t, '置信度 {pct}%', { pct: Math.round(record.confidence * 100) });
  return (
    <RecordHero
      record={record}
      badge={t(record.dominantZangfu)}
      title={t(record.syndrome)}
      text={`${origin} · ${confidence}`}
    />
  );
}

/** What voice and odour tell alike. */
function WenFindings({ record }: DetailProps) {
  const { t } = useSettings();
  const { dominantZangfu, zangfuScores, evidence, fusion, recommendations } = record;
  const organs = byValue(zangfuScores);
  return (
    <>
      {organs.length > 0 && (
        <FindingCard icon="body-outline" title={t('脏腑评分')}>
          {organs.map(([organ, score]) => (
            <Bar
              key={organ}
              name={t(organ)}
              value={score}
              color={entryIn(ZANGFU_ELEMENT_COLORS, organ)}
              highlight={organ === dominantZangfu}
            />
          ))}
        </FindingCard>
      )}
      {!!evidence?.length && (
        <FindingCard icon="analytics-outline" title={t('辨证证据链')}>
          <FindingLines texts={evidence} icon="analytics-outline" />
        </FindingCard>
      )}
      {fusion && fusion.status !== 'none' && (
        <FindingCard icon="git-merge-outline" title={t('声气融合辨证')}>
          <FindingTags>
            {[fusion.syndrome, fusion.yinYang, fusion.xuShi]
              .filter((text): text is string => !!text)
              .map((text) => (
                <FindingTag key={text} text={text} />
              ))}
          </FindingTags>
          {!!fusion.recommendation && <Text size="body">{fusion.recommendation}</Text>}
        </FindingCard>
      )}
      {!!recommendations?.length && (
        <FindingCard icon="leaf-outline" title={t('调养建议')}>
          <FindingLines texts={recommendations} />
        </FindingCard>
      )}
    </>
  );
}

/** The greatest first. */
const byValue = (values: Readonly<Record<string, number>> | null | undefined) =>
  Object.entries(values ?? {}).sort(([, one], [, other]) => other - one);
