import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale, openResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Group } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { loadCoverage } from './packCoverage';
import { fillPack, LANG_FILL_LIMIT, usePackFill } from './packFill';

/** How much of the interface the language can say, and the way to more. */
export function CoverageGroup() {
  const { resolvedLanguage, t, refreshLangPack } = useSettings();
  const source = openResource(['translation-coverage', resolvedLanguage], () =>
    loadCoverage(resolvedLanguage),
  );
  const { data: coverage } = useResource(source);
  const { fill: running, empty } = usePackFill();
  if (!coverage) return null;

  const { missing, percent } = coverage;
  const fill = async () => {
    await fillPack(resolvedLanguage, missing);
    await refreshLangPack();
    await markStale(source);
  };
  const progress = running?.done === undefined ? '' : ` ${running.done}/${running.total}`;
  const idleLabel = missing.length
    ? tpl(t, '一键补全翻译（本次 {n} 条）', { n: Math.min(LANG_FILL_LIMIT, missing.length) })
    : t('已全部覆盖');

  return (
    <Group title={t('翻译覆盖度')}>
      <View style={styles.block}>
        <Text size="body">
          {tpl(t, '当前语言已覆盖 {n}%，剩余 {m} 条待翻译', { n: percent, m: missing.length })}
        </Text>
        <FillBar percent={percent} label={t('翻译覆盖度')} />
        {empty?.tag === resolvedLanguage ? (
          <Announced size="detail" tone={empty.isFailure ? 'danger' : 'text'}>
            {t(empty.reason)}
          </Announced>
        ) : (
          <Text size="note" tone="sub">
            {t('补全由 AI 翻译后保存在本机，仅当前语言生效，可随时重复执行直到 100%')}
          </Text>
        )}
        <Button
          kind={missing.length ? 'primary' : 'quiet'}
          disabled={!missing.length || !!running}
          label={running ? t('正在补全…') + progress : idleLabel}
          onPress={fill}
        />
      </View>
    </Group>
  );
}

const styles = StyleSheet.create({
  block: { padding: 16, gap: 12 },
});
