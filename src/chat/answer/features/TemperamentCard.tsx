import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { IconName } from '@/core/screen/Icon';
import { SealWord } from '@/core/screen/marks/SealWord';
import { Text } from '@/core/screen/Text';
import { WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';
import { DigitalHumanAvatar } from '@/persona/digitalHuman';

import { Cells, DetailLink, FeaturePanel, VersePanel } from './cardParts';
import { Fact } from './Fact';
import { factsOf, type ConstitutionResult, type TemperamentPersona } from './featureRecords';
import { PersonaLife } from './PersonaLife';
import { WellnessPlan } from './WellnessPlan';

type Constitution = ConstitutionResult['constitution'];

/** The user's temperament among the twenty-five. */
export function TemperamentCard({ constitution, persona }: ConstitutionResult) {
  const { palette, t } = useSettings();
  const { element, elegantName, fullName, form } = constitution;
  const accent = constitution.color || palette.primary;
  const kind = [persona?.code, persona?.name && t(persona.name)].filter(Boolean).join('·');
  return (
    <>
      <DigitalHumanAvatar
        names={[persona?.code, persona?.name, elegantName, fullName]}
        style={styles.figure}
      />
      <View style={styles.title}>
        <View style={[styles.badge, { backgroundColor: accent }]}>
          <SealWord word={element ?? ''} size={18} room={32} color={WHITE} />
        </View>
        <Text size="title" weight="700" style={styles.centred}>
          {persona?.title || elegantName}
        </Text>
        <Text size="detail" tone="sub" style={styles.centred}>
          {factsOf(...new Set([kind, fullName]))}
        </Text>
        <Text size="detail" tone="sub" style={styles.centred}>
          {factsOf(element && `${element}型`, form)}
        </Text>
      </View>
      {persona && <Persona persona={persona} constitution={constitution} accent={accent} />}
      <DetailLink label="查看完整气质详情" route="/five-elements-temperament" />
    </>
  );
}

type PersonaProps = { persona: TemperamentPersona; constitution: Constitution; accent: string };

function Persona({ persona, constitution, accent }: PersonaProps) {
  const { radar = [], health } = persona;
  return (
    <>
      <VersePanel verse={persona} title="命息判词" />
      {radar.length > 0 && <Radar radar={radar} accent={accent} />}
      <Dimensions constitution={constitution} accent={accent} />
      {health && <WellnessPlan health={health} accent={accent} />}
      <PersonaLife persona={persona} accent={accent} />
    </>
  );
}

function Radar({ radar, accent }: { radar: NonNullable<TemperamentPersona['radar']>; accent: string }) {
  const { palette, t } = useSettings();
  return (
    <FeaturePanel title="能量雷达图" icon="analytics-outline" accent={accent}>
      <Cells
        cells={radar.map(({ label, value }) => ({
          label: t(label),
          value,
          foot: (
            <FillBar percent={value} color={accent} track={palette.border} height={4} style={styles.track} />
          ),
        }))}
      />
      <Text size="mark" tone="sub">
        {t('此为该气质原型的典籍特征值，非个人实测数据')}
      </Text>
    </FeaturePanel>
  );
}

function Dimensions({ constitution, accent }: { constitution: Constitution; accent: string }) {
  const { visual, trait, tendency, season, nourish = '' } = constitution;
  const rows: readonly { label: string; icon: IconName; text?: string }[] = [
    { label: zh('外貌特征'), icon: 'body-outline', text: visual },
    { label: zh('性格情绪'), icon: 'happy-outline', text: trait },
    { label: zh('生理倾向'), icon: 'pulse-outline', text: tendency },
    { label: zh('季节适应'), icon: 'leaf-outline', text: season && `属${season}季，${nourish}` },
    { label: zh('易感疾病'), icon: 'medkit-outline', text: tendency },
  ];
  return (
    <FeaturePanel title="辨识维度" icon="layers-outline" accent={accent}>
      {rows.map(
        ({ label, icon, text }) =>
          !!text && <Fact key={label} icon={icon} color={accent} label={label} text={text} />,
      )}
    </FeaturePanel>
  );
}

const styles = StyleSheet.create({
  figure: { width: 150, height: 200, alignSelf: 'center' },
  title: { alignItems: 'center', gap: 2 },
  badge: {
    width: 40,
    height: 40,
    marginBottom: 4,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  centred: { textAlign: 'center' },
  track: { width: '80%', marginTop: 3 },
});
