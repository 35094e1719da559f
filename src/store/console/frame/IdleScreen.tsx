import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { VOICE_UI_ENABLED } from '@/core/config/variant';
import { REACH } from '@/core/theme/responsive';
import { useCustomerList, useHasHidden } from '@/store/customers/archive/customerList';
import { isGranted } from '@/store/customers/archive/endedGrant';
import { shichen } from '@/almanac/doubleHours';
import { currentTerm, seasonalSkyText } from '@/almanac/solarTerms';
import { TYPE } from '@/core/theme/type';
import type { SkyNow } from '@/store/customers/sky/skyService';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { Pill } from '@/store/kit/Pill';
import { useNow } from '@/store/kit/useNow';

import { ClockFace } from './ClockFace';
import { DayDial } from './DayDial';
import { Human } from './Human';
import { useVoiceWake, VoiceWakeButton } from './VoiceWake';

/** Before a mirror people read from further away than the rest of the console. */
const FAR = REACH > 1 ? 1.25 : 1;

const HINT = VOICE_UI_ENABLED ? '轻触镜面，或说一句「小岚，看看我」' : '轻触镜面，开始今天的守候';

type IdleScreenProps = { sky: SkyNow | null; onWake: (line?: string) => void };

/** What the mirror shows while nobody needs it. */
export function IdleScreen({ sky, onWake }: IdleScreenProps) {
  const now = useNow();
  const voice = useVoiceWake(onWake);
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const isWide = width > height;

  const today = (
    <Today now={now} sky={sky} clockHeight={Math.min(width * 0.19, height * (isWide ? 0.2 : 0.11))} />
  );
  const invitation = (
    <View style={styles.invitation}>
      <ConsoleText size={TYPE.detail * FAR} tone="sub" style={styles.whisper}>
        {voice.isListening ? '正在听…' : '今日已守候 · 随时可唤醒'}
      </ConsoleText>
      {VOICE_UI_ENABLED && <VoiceWakeButton {...voice} />}
      <ConsoleText size={TYPE.heading * FAR} weight="500" style={styles.hint}>
        {HINT}
      </ConsoleText>
      <Counts now={now} />
    </View>
  );
  return (
    <>
      <Pressable
        role="button"
        aria-label="轻触镜面唤醒"
        android_disableSound
        onPress={() => onWake()}
        style={StyleSheet.absoluteFill}
      />
      <View
        style={[
          styles.screen,
          isWide && styles.wide,
          { paddingTop: insets.top + height * 0.045, paddingBottom: insets.bottom + height * 0.03 },
        ]}
      >
        {isWide ? (
          <View style={styles.side}>
            {today}
            {invitation}
          </View>
        ) : (
          today
        )}
        <View style={styles.scene}>
          <DayDial now={now} />
          <Human isListening={voice.isListening} />
        </View>
        {!isWide && invitation}
      </View>
    </>
  );
}

type TodayProps = { now: Date; sky: SkyNow | null; clockHeight: number };

function Today({ now, sky, clockHeight }: TodayProps) {
  const term = currentTerm(now);
  const { branch, meridian } = shichen(now);
  return (
    <View style={styles.today}>
      <ClockFace now={now} height={clockHeight} />
      <ConsoleText size={TYPE.heading * FAR} tone="sub" style={styles.date}>
        {`${now.getMonth() + 1}月${now.getDate()}日 · 周${'日一二三四五六'[now.getDay()]}`}
      </ConsoleText>
      <View style={styles.pills}>
        <Pill
          size={TYPE.detail * FAR}
          tone="gold"
          text={`${term.name} · ${term.nextName}还有${term.daysToNext}天`}
        />
        <Pill size={TYPE.detail * FAR} text={sky ? `${sky.text} ${sky.temp}°` : seasonalSkyText(term.name)} />
        <Pill size={TYPE.detail * FAR} tone="mute" text={`${branch}时 · ${meridian}当令`} />
      </View>
    </View>
  );
}

function Counts({ now }: { now: Date }) {
  const customers = useCustomerList();
  const hasHidden = useHasHidden();
  const reports = customers.reduce((sum, customer) => sum + customer.reports.length, 0);
  const granted = customers.filter((customer) => isGranted(customer, now.getTime())).length;
  return (
    <ConsoleText size={TYPE.note * FAR} tone="dim">
      {hasHidden
        ? '客户档案都在：轻触镜面，请店员到「门店」重新登录'
        : `${customers.length} 位客户 · ${granted} 位已授权 · ${reports} 份报告`}
    </ConsoleText>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', pointerEvents: 'box-none' },
  wide: { flexDirection: 'row', paddingHorizontal: '4%' },
  side: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    pointerEvents: 'box-none',
  },
  scene: { flex: 1, alignSelf: 'stretch', marginTop: 26 * REACH, pointerEvents: 'none' },
  today: { alignItems: 'center', gap: 12 * REACH, pointerEvents: 'none' },
  date: { letterSpacing: 3 * REACH },
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 * REACH },
  invitation: { alignItems: 'center', gap: 10 * REACH, pointerEvents: 'box-none' },
  whisper: { letterSpacing: 2 },
  hint: { letterSpacing: 1 },
});
