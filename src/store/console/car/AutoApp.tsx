import { LinearGradient } from 'expo-linear-gradient';
import { useIsFocused } from 'expo-router';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { REPORT_FAILURES } from '@/checkup/report/reportFailures';
import { ToastLayer } from '@/core/dialogs/ToastLayer';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { ScreenPath } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Screen } from '@/core/screen/Screen';
import { SpokenTitle } from '@/core/screen/SpokenTitle';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { AT_WHEEL } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { BRAND } from '@/core/theme/tokens';
import { TYPE } from '@/core/theme/type';
import { useKeptInCar } from '@/core/voice/sayAloud';

type Card = { icon: IconName; title: string; description: string; route: ScreenPath; tint: string };

/** The first is what a driver may use: it needs no eyes. */
const [CALL, ...OTHERS]: readonly Card[] = [
  {
    icon: 'mic',
    title: '语音问诊',
    description: '说话就行，全程免触控',
    route: '/voice-call',
    tint: BRAND,
  },
  { icon: 'aperture', title: '魔镜辨证', description: '停车后照一照', route: '/viroza', tint: PAINT.blue },
  { icon: 'camera', title: '拍照识别', description: '舌象 / 面象', route: '/camera', tint: PAINT.coral },
  {
    icon: 'document-text',
    title: '健康报告',
    description: '听报告，不细读',
    route: '/vital-checkup-report',
    tint: PAINT.mint,
  },
  {
    icon: 'people',
    title: '家人共享',
    description: '报告发到家人账号',
    route: '/family-invite',
    tint: PAINT.gold,
  },
  { icon: 'person', title: '账号', description: '账号管理', route: '/settings', tint: PAINT.wisteria },
];

/** The first screen in a car: few, large doors into the app. */
export function AutoApp() {
  const { t } = useSettings();
  useKeptInCar(t(REPORT_FAILURES.unreached));
  return (
    <Screen safeAreaEdges={['left', 'right']} scrollable>
      <SpokenTitle>{t('澄岚')}</SpokenTitle>
      <Doors />
      <ToastsBelow />
    </Screen>
  );
}

/** The sentence above is read while driving. */
const ToastsBelow = () => useIsFocused() && <ToastLayer position="bottom" />;

/** They share the whole height: no tab bar lies over a car's page. */
function Doors() {
  const { palette } = useSettings();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingTop: top + 20, paddingBottom: bottom + 16 }]}>
      <View
        style={[
          styles.banner,
          {
            backgroundColor: hexToRgba(palette.warning, 0.12),
            borderColor: hexToRgba(palette.warning, 0.35),
          },
        ]}
      >
        <Icon name="car-sport" size={26} color={palette.warning} />
        <Text size={TYPE.note * AT_WHEEL} weight="500" style={styles.warning}>
          驾驶时请优先使用语音交互，不要长时间注视屏幕
        </Text>
      </View>
      <View style={styles.grid}>
        <Door card={CALL} isBig />
        {OTHERS.map((card) => (
          <Door key={card.route} card={card} />
        ))}
      </View>
      <Text size="note" tone="sub" style={styles.footer}>
        {'车载版 · 澄岚\u3000支持安卓车机大屏\u3000华为 HiCar 与主流车厂定制车机经厂商接入层适配'}
      </Text>
    </ScrollView>
  );
}

function Door({ card, isBig = false }: { card: Card; isBig?: boolean }) {
  const { palette } = useSettings();
  const router = useSafeRouter();
  const isWide = useWindowDimensions().width >= 700;
  const { icon, title, description, route, tint } = card;
  return (
    <Touch
      aria-label={`${title}，${description}`}
      onPress={router.to(route)}
      style={[
        styles.card,
        { backgroundColor: palette.card, borderColor: hexToRgba(tint, isBig ? 0.65 : 0.25) },
        (isBig || isWide) && styles.across,
        isBig && styles.big,
      ]}
    >
      <LinearGradient
        colors={[hexToRgba(tint, isBig ? 0.26 : 0.16), hexToRgba(tint, 0)]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.seal, isBig && styles.bigSeal, { backgroundColor: hexToRgba(tint, 0.16) }]}>
        <Icon name={icon} size={isBig ? 44 : 30} color={tint} />
      </View>
      <View style={styles.words}>
        <Text size={TYPE[isBig ? 'title' : 'heading'] * AT_WHEEL} weight="700">
          {title}
        </Text>
        <Text size={TYPE[isBig ? 'detail' : 'mark'] * AT_WHEEL} tone="sub">
          {description}
        </Text>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 18, paddingHorizontal: 20 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 18,
    borderRadius: 20,
    borderWidth: 1,
  },
  warning: { flex: 1 },
  grid: {
    flexGrow: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'stretch',
    gap: 16,
  },
  card: {
    // Two in a row; the last one has a row of its own.
    flexGrow: 1,
    flexBasis: '45%',
    minHeight: 104,
    gap: 16,
    padding: 20,
    borderRadius: 26,
    borderWidth: 1,
    overflow: 'hidden',
  },
  across: { flexDirection: 'row', alignItems: 'center' },
  big: { flexBasis: '100%', minHeight: 140, gap: 24, borderWidth: 2 },
  seal: { width: 60, height: 60, borderRadius: 30, alignItems: 'center', justifyContent: 'center' },
  bigSeal: { width: 88, height: 88, borderRadius: 44 },
  words: { flexShrink: 1, gap: 2 },
  footer: { textAlign: 'center' },
});
