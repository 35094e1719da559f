import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { GOLD_LINE, T } from '@/core/theme/tokens';
import { titleWithCode } from '@/persona/typeCaption';
import { apart, quoted, said } from '@/i18n/joined';

import { serifStyle } from '../poster/serif';

import { TypeChips, Inset, ResultPanel } from './ResultPanel';
import { titleOf, type TemperamentResult } from './temperamentApi';

type SectionProps = { result: TemperamentResult };

export function GuidanceSection({ result: { growthTips } }: SectionProps) {
  const { t } = useSettings();
  return (
    <ResultPanel icon="compass-outline" title={t('修行指引')}>
      {growthTips.map((tip, index) => (
        <View key={tip} style={styles.step}>
          <View style={styles.number}>
            <Text size="detail" weight="700">
              {index + 1}
            </Text>
          </View>
          <Text style={styles.grow}>{tip}</Text>
        </View>
      ))}
    </ResultPanel>
  );
}

/** A saying stands better in two parts than with a sign left over. */
const inTwoLines = (saying: string) => saying.replace(/，(?=[^，]*$)/, '，\n');

export function MottoSection({ result, fontsLoaded }: SectionProps & { fontsLoaded: boolean }) {
  const { t } = useSettings();
  return (
    <ResultPanel icon="ribbon-outline" title={t('体质真言')}>
      <View style={styles.motto}>
        <Text size="heading" style={[styles.centred, serifStyle(fontsLoaded, '700')]}>
          {quoted(t, inTwoLines(result.coreDrive))}
        </Text>
        <Text
          size="detail"
          tone="sub"
          style={styles.centred}
        >{`—— ${t(titleOf(result))} · ${t(result.code)}`}</Text>
      </View>
    </ResultPanel>
  );
}

export function CareerLoveSection({ result }: SectionProps) {
  const { t } = useSettings();
  const { highFitJobs, lowFitJobs, loveMode, wealthView } = result;
  return (
    <ResultPanel icon="briefcase-outline" title={t('职业情感')}>
      <Inset title={t('高适配职业')}>
        <TypeChips texts={highFitJobs} />
        <Text size="body" weight="700" style={styles.next}>
          {t('低适配职业')}
        </Text>
        <Text size="body" tone="sub">
          {apart(t, lowFitJobs)}
        </Text>
      </Inset>
      <Inset title={t('情感模式')}>
        <Text size="body" tone="sub">
          {loveMode.desc}
        </Text>
        <Lines title={t('恋爱雷区')} color="#FF9C8F" texts={loveMode.redFlags} />
        <Lines title={t('甜蜜点')} color="#8FD9B6" texts={loveMode.sweetSpots} />
      </Inset>
      <Inset title={t('财富观')}>
        <Text size="body" tone="sub">
          {wealthView}
        </Text>
      </Inset>
    </ResultPanel>
  );
}

type LinesProps = { title: string; color: string; texts: readonly string[] };

const Lines = ({ title, color, texts }: LinesProps) => (
  <View>
    <Text size="detail" weight="700" style={{ color }}>
      {title}
    </Text>
    {texts.map((text) => (
      <Text key={text} size="body" tone="sub">{`· ${text}`}</Text>
    ))}
  </View>
);

export function PairingCards({ result }: SectionProps) {
  const { t } = useSettings();
  const { code, elegantName, soulMate, nemesis, bestPartner } = result;
  return (
    <ResultPanel icon="people-outline" title={t('社交配对')}>
      <Text
        size="body"
        tone="sub"
      >{`${t('你的类型：')}${titleWithCode(t, { code, name: elegantName, title: titleOf(result) })}`}</Text>
      <Inset title={t('灵魂伴侣')} edge={PAINT.petal}>
        <Other {...soulMate} />
      </Inset>
      <Inset title={t('最佳搭子')} edge={T.gold}>
        <Text size="body" tone="sub">
          {`${t('事业：')}${bestPartner.career} ｜ ${t('竞技：')}${bestPartner.competition}`}
        </Text>
      </Inset>
      <Inset title={t('最雷配对')} edge={PAINT.coral}>
        <Other {...nemesis} />
      </Inset>
    </ResultPanel>
  );
}

function Other({ code, name, desc }: TemperamentResult['soulMate']) {
  const { t } = useSettings();
  return (
    <>
      <Text weight="700">{t(`${code}·${name}`)}</Text>
      <Text size="body" tone="sub">
        {said(t, desc)}
      </Text>
    </>
  );
}

export function CelebritiesSection({ result }: SectionProps) {
  const { t } = useSettings();
  const { celebrities = [] } = result;
  if (celebrities.length === 0) return null;
  return (
    <ResultPanel icon="star-outline" title={t('名人联想')}>
      <Text size="detail" tone="sub">{`${t('与「')}${t(titleOf(result))}${t('」气质相通的人物')}`}</Text>
      <TypeChips texts={celebrities} icon="person-outline" />
    </ResultPanel>
  );
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  centred: { textAlign: 'center' },
  next: { marginTop: 6 },
  step: { flexDirection: 'row', gap: 12 },
  number: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: T.gold,
  },
  motto: {
    gap: 8,
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: `${GOLD_LINE}80`,
  },
});
