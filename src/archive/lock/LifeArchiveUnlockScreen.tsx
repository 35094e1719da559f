import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Icon } from '@/core/screen/Icon';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';
import { tg } from '@/i18n/translate';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { chooseUnlockMode, readUnlockMode, useArchiveLock, type ArchiveUnlockMode } from './archiveLockStore';
import { GesturePad } from './GesturePad';
import { setGesture, SHORTEST_GESTURE, type Gesture } from './gesturePassword';
import { canCheckFingerprint, UnlockCheck } from './UnlockCheck';

const OPTIONS: readonly { mode: ArchiveUnlockMode; title: string; text: string }[] = zh([
  { mode: 'none', title: '无需验证', text: '无需验证即可查看健康档案数据' },
  { mode: 'fingerprint', title: '指纹解锁', text: '通过验证指纹解锁查看健康档案数据' },
  { mode: 'gesture', title: '手势密码', text: '通过验证手势密码解锁查看健康档案数据' },
]);

/** What a choice still asks for: to pass the present lock, or a figure for the next one. */
type Question = { asks: 'present'; next: ArchiveUnlockMode } | { asks: 'gesture' };

/** Chooses how the archive on this device is opened. */
export function LifeArchiveUnlockScreen() {
  const { t, palette } = useSettings();
  const { mode = 'none' } = useArchiveLock();
  const [question, setQuestion] = useState<Question>();
  useFocusEffect(
    useCallback(() => {
      readUnlockMode().catch((error: unknown) => console.warn('[life-archive-unlock] 读取失败', error));
    }, []),
  );

  const take = async (next: ArchiveUnlockMode) => {
    setQuestion(undefined);
    if (next === 'gesture') return setQuestion({ asks: 'gesture' });
    if (next === 'fingerprint' && !(await canCheckFingerprint())) {
      return showAlert(tg('提示'), tg('此设备没有可用的指纹，请先在系统设置中录入，或改用手势密码。'));
    }
    await chooseUnlockMode(next);
  };
  const handleSelect = (next: ArchiveUnlockMode) =>
    mode === 'none' ? take(next) : setQuestion({ asks: 'present', next });

  return (
    <Screen>
      <PageHeader title={t('档案解锁设置')} />
      <View style={page.column}>
        <View
          role="radiogroup"
          aria-label={t('档案解锁设置')}
          style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}
        >
          {OPTIONS.map((option, index) => (
            <Touch
              key={option.mode}
              role="radio"
              aria-checked={mode === option.mode}
              onPress={() => handleSelect(option.mode)}
              style={[styles.row, index > 0 && { borderTopWidth: 1, borderColor: palette.border }]}
            >
              <View style={styles.words}>
                <Text weight="600">{t(option.title)}</Text>
                <Text size="detail" tone="sub">
                  {t(option.text)}
                </Text>
              </View>
              {mode === option.mode && <Icon name="checkmark" size={20} tone="primary" />}
            </Touch>
          ))}
        </View>
      </View>
      <Sheet
        open={question?.asks === 'present'}
        title={t('请先通过当前验证')}
        onClose={() => setQuestion(undefined)}
      >
        {question?.asks === 'present' && mode !== 'none' && (
          <UnlockCheck mode={mode} onPassed={() => take(question.next)} />
        )}
      </Sheet>
      <Sheet
        open={question?.asks === 'gesture'}
        title={t('设置手势密码')}
        onClose={() => setQuestion(undefined)}
      >
        {question?.asks === 'gesture' && <NewGesture onSet={() => setQuestion(undefined)} />}
      </Sheet>
    </Screen>
  );
}

/** A figure counts when it was drawn twice; until then the former way stays. */
function NewGesture({ onSet }: { onSet: () => void }) {
  const { t } = useSettings();
  const { user } = useAuth();
  const [first, setFirst] = useState<Gesture>();
  const [complaint, setComplaint] = useState('');

  const draw = async (gesture: Gesture) => {
    setComplaint('');
    if (gesture.length < SHORTEST_GESTURE) {
      return setComplaint(tpl(tg, '至少连接 {n} 个点', { n: SHORTEST_GESTURE }));
    }
    if (!first) return setFirst(gesture);
    if (first.join() !== gesture.join()) {
      setFirst(undefined);
      return setComplaint(tg('两次绘制不一致，请重新绘制'));
    }
    try {
      await setGesture(user?.id ?? '', gesture);
    } catch {
      return setComplaint(tg('保存失败，请重试'));
    }
    await chooseUnlockMode('gesture');
    onSet();
  };
  return (
    <View style={styles.drawing}>
      <Announced isStanding size="body" tone={complaint ? 'danger' : 'sub'}>
        {complaint || t(first ? '请再次绘制以确认' : '请绘制手势密码')}
      </Announced>
      <GesturePad label={t('手势密码')} onDrawn={draw} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 20, borderWidth: 1, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 68, paddingHorizontal: 18 },
  words: { flex: 1, gap: 2, paddingVertical: 12 },
  drawing: { alignItems: 'center', gap: 20, paddingVertical: 12 },
});
