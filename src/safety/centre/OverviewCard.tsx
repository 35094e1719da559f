import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { useAuth } from '@/core/session/AuthProvider';
import { isZhLang } from '@/i18n/languageGroups';

import { SafetyCard, StateBadge } from '../parts/SafetyCard';
import type { SafetyTone } from '../safetyColors';
import { SAFETY_OVERVIEW, type SafetyOverview } from '../safetyRequests';

/** How safe the account is, and what would help where it is not safe enough. */
export function OverviewCard() {
  const { t } = useSettings();
  const { user } = useAuth();
  const overview = useResource(SAFETY_OVERVIEW);
  const { score = 100, alertCount = 0, suggestions = [] } = overview.data ?? {};
  return (
    <>
      <SafetyCard icon="stats-chart-outline" title={t('安全概览')}>
        {user ? (
          <Loaded resource={overview}>{(data) => <Overview overview={data} />}</Loaded>
        ) : (
          <Text size="body" tone="sub">
            {t('登录后查看安全概览')}
          </Text>
        )}
      </SafetyCard>
      {(score < 70 || alertCount > 0) && suggestions.length > 0 && (
        <SafetyCard icon="bulb-outline" tone="warning" title={t('安全优化建议')}>
          {suggestions.map((suggestion) => (
            <Advice key={suggestion} text={suggestion} />
          ))}
        </SafetyCard>
      )}
    </>
  );
}

function scoreColor(score: number): SafetyTone {
  if (score >= 90) return 'safe';
  if (score >= 70) return 'primary';
  return score >= 50 ? 'warning' : 'danger';
}

function Overview({ overview }: { overview: SafetyOverview }) {
  const { palette, t, resolvedLanguage } = useSettings();
  const { score, level, deviceCount, loginDeviceCount, alertCount } = overview;
  const tone = scoreColor(score);
  const figures = [
    [t('设备数'), deviceCount],
    [t('登录设备'), loginDeviceCount],
    [t('异常提醒'), alertCount],
  ] as const;
  return (
    <>
      <View style={styles.figures}>
        {figures.map(([label, value], index) => (
          <View
            key={label}
            style={[styles.figure, index > 0 && [styles.next, { borderColor: palette.border }]]}
          >
            <Text size="title" weight="700" tone={index === 2 && value > 0 ? 'danger' : 'text'}>
              {value}
            </Text>
            <Text size="note" tone="sub">
              {label}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.score}>
        <View style={[styles.mark, LEFT_TO_RIGHT]}>
          <Text size="figure" weight="700" tone={tone}>
            {score}
          </Text>
          <Text tone="sub" style={styles.unit}>
            {/* The word for a mark is also that for a minute, as the dictionaries have it. */}
            {isZhLang(resolvedLanguage) ? '分' : '/ 100'}
          </Text>
        </View>
        <StateBadge tone={tone} text={t(level)} />
      </View>
      <FillBar percent={score} color={palette[tone]} height={8} />
      <Text size="note" tone="sub">
        {t('评分维度：密码强度 · 手机绑定 · 邮箱验证 · 设备数量 · 异常登录')}
      </Text>
    </>
  );
}

function Advice({ text }: { text: string }) {
  const { palette, t } = useSettings();
  return (
    <View style={styles.advice}>
      <View style={[styles.dot, { backgroundColor: palette.warning }]} />
      <Text size="body" style={styles.words}>
        {t(text)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center' },
  next: { borderStartWidth: StyleSheet.hairlineWidth },
  score: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  unit: { paddingTop: 16 },
  advice: { flexDirection: 'row', gap: 10 },
  dot: { width: 7, height: 7, marginTop: 8, borderRadius: 4 },
  words: { flex: 1 },
});
