import { StyleSheet, View } from 'react-native';

import { FIVE_ELEMENTS, isElement } from '@/almanac/fiveElements';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { DigitalHumanAvatar } from '@/persona/digitalHuman';

import type { CurrentState } from './currentStateApi';
import { diseaseList, weightDiseaseShares } from './diseaseShares';
import { DiseaseRing } from './DiseaseRing';
import { ELEMENT_NATURES, influenceSentence, natureOf, writtenProfileOf } from './natureTexts';

/** The nature that somebody was born with, and what it means today. */
export function NatureTab({ state }: { state: CurrentState }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { report, overview, serverRisks, indexValue = 0, currentPeriod: hour } = state;
  const { innate, constitution: found = {} } = report ?? {};
  // Without the hour of birth it is what an inquiry has found.
  const constitution = innate?.element ? innate : found;
  const { element = '' } = constitution;
  const profile = writtenProfileOf(element);
  const nature = natureOf(t, constitution);
  const { seasonal } = profile?.identification ?? {};
  const { breathing } = profile?.health ?? {};
  const shares = weightDiseaseShares(
    // The service goes by the type that was found: of another one they say nothing.
    diseaseList({ found: element === found.element ? serverRisks : [], profile, element }),
    overview?.jingQiShen,
  );
  const influence = influenceSentence(t, { constitution, hour, index: indexValue });
  return (
    <>
      <Plaque title={t('影响解析')} icon="git-merge-outline">
        {!!influence && <Text>{influence}</Text>}
        <Told tag={t('命理禀赋')} text={nature?.gift} />
        <Told tag={t('基因特质')} text={nature?.blood} />
        <Told tag={t('易感倾向')} text={nature?.tendency} />
        {innate && !innate.element && (
          <>
            <Text size="detail" tone="sub">
              {t('补全出生信息（含出生时辰）后，即可按八字排盘查看你的先天五行人')}
            </Text>
            <Button kind="quiet" label={t('去补全出生信息')} onPress={router.to('/life-archive-profile')} />
          </>
        )}
        <Button kind="quiet" label={t('查看先天档案')} onPress={router.to('/innate')} />
      </Plaque>

      <FigureCard constitution={constitution} meridian={hour?.meridian} />

      <Plaque title={t('特征分析')} icon="body-outline">
        <Told tag={`1 ${t('外貌形态')}`} text={nature?.look} />
        <Told tag={`2 ${t('生理特征')}`} text={nature?.organs} />
        <Told tag={`3 ${t('心理性格')}`} text={nature?.mind} />
        {shares.length > 0 && (
          <View style={styles.section}>
            <Text size="detail" weight="700" tone="primaryDeep">
              {t('易患疾病')}
            </Text>
            <Text size="note" tone="sub">
              {t('占比按你当前精气神实测与体质倾向综合计算，随状态变化，非医学诊断')}
            </Text>
            <View style={styles.rings}>
              {shares.map(({ name, pct }) => (
                <DiseaseRing key={name} label={t(name)} pct={pct} emptyText={t('待测')} />
              ))}
            </View>
          </View>
        )}
        {seasonal && (
          <Told
            isApart
            tag={t('时令适应')}
            text={[seasonal.adaptation, seasonal.sensitivity].join(t('；'))}
          />
        )}
        {profile && breathing && (
          <Told
            isApart
            tag={t('修行指引')}
            text={tpl(t, '入「{totem}」之境，修「{jt}」，{ins}。', {
              totem: profile.totem,
              jt: breathing.technique,
              ins: breathing.instructions[0],
            })}
          />
        )}
        {profile && <Told tag={t('体质真言')} text={profile.motto} />}
      </Plaque>
    </>
  );
}

type FigureCardProps = {
  constitution: NonNullable<NonNullable<CurrentState['report']>['innate']>;
  /** In charge now. */
  meridian?: string;
};

function FigureCard({ constitution, meridian = '' }: FigureCardProps) {
  const { t, palette } = useSettings();
  const { element, elegantName, fullName } = constitution;
  const profile = writtenProfileOf(element);
  const nature = isElement(element) ? ELEMENT_NATURES[element] : undefined;
  const [first, ...rest] = element
    ? [t(elegantName || fullName || ''), tpl(t, '{el}形', { el: t(element) }), t(nature?.tone ?? '')].filter(
        Boolean,
      )
    : [t('气质分型待测定')];
  return (
    <Plaque style={styles.figure}>
      <Text role="heading" size="heading" weight="700" style={styles.centred}>
        <Text size="heading" weight="700" style={styles.underlined}>
          {first}
        </Text>
        {rest.map((part) => ` · ${part}`).join('')}
      </Text>
      {isElement(element) && nature && profile && (
        <View>
          <Text size="detail" tone="sub" style={styles.centred}>
            {tpl(t, '{el}形之质，{core}，主{organ}', {
              el: t(element),
              core: profile.core,
              organ: t(FIVE_ELEMENTS[element].organ),
            })}
          </Text>
          <Text size="detail" tone="sub" style={styles.centred}>
            {tpl(t, '{el}{yy}，{mer}当令，{main}为主', {
              el: t(element),
              yy: t(nature.yinYang),
              mer: t(meridian),
              main: profile.identification.physiology.meridians.split('、')[0],
            })}
          </Text>
        </View>
      )}
      <View style={[styles.halo, { backgroundColor: palette.primaryLight }]} />
      <DigitalHumanAvatar names={[elegantName, fullName, profile?.fullName]} style={styles.image} />
    </Plaque>
  );
}

type ToldProps = {
  tag: string;
  /** Missing until an inquiry has found it. */ text?: string;
  isApart?: boolean;
};

/** A short name over what is told under it. */
export function Told({ tag, text, isApart }: ToldProps) {
  const { t, palette } = useSettings();
  return (
    <View style={[styles.fact, isApart && [styles.apart, { borderTopColor: palette.border }]]}>
      <Text size="detail" weight="700" tone="primaryDeep">
        {tag}
      </Text>
      <Text size="body" tone={text ? 'text' : 'sub'}>
        {text ? t(text) : t('完成五行气质测定后解锁')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 6, paddingTop: 4 },
  rings: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-around',
    rowGap: 14,
    paddingTop: 8,
  },
  figure: { alignItems: 'center', overflow: 'hidden' },
  centred: { textAlign: 'center' },
  underlined: { textDecorationLine: 'underline' },
  halo: { position: 'absolute', bottom: -90, width: 320, height: 320, borderRadius: 160 },
  image: { width: 190, height: 230 },
  fact: { gap: 2 },
  apart: { borderTopWidth: StyleSheet.hairlineWidth, paddingTop: 10 },
});
