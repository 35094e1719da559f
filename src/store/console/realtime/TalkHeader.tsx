import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { asClock } from '@/almanac/clock';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { useEvery } from '@/core/screen/presence/useEvery';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

import type { ConversationView, RealtimeStage } from './conversationView';

const LABELS: Record<RealtimeStage, string> = zh({
  connecting: '正在连接…',
  listening: '我在听',
  thinking: '让我想想',
  speaking: '正在说',
  closed: '已结束',
});

type TalkHeaderProps = Pick<ConversationView, 'stage' | 'quota'> & { onClose: () => void };

/** Whose turn it is, for how long they have talked, and what time is left when it runs out. */
export function TalkHeader({ stage, quota, onClose }: TalkHeaderProps) {
  const { t } = useSettings();
  const title = useScreenTitle(t('魔镜模式'));
  const seconds = useSeconds(stage !== 'closed');
  const facts = [t(LABELS[stage]), asClock(seconds)];
  if (quota?.warn) facts.push(tpl(t, '额度余{percent}%', { percent: quota.remainPct }));
  return (
    <View style={styles.bar}>
      <Touch aria-label={t('关闭')} onPress={onClose} style={styles.close}>
        <Icon name="close" size={22} color={MK.text} />
      </Touch>
      <View style={styles.titles}>
        <ConsoleText {...title} size="heading" weight="700">
          {t('魔镜模式')}
        </ConsoleText>
        <ConsoleText tone="sub">{facts.join(' · ')}</ConsoleText>
      </View>
      <View style={styles.balance} />
    </View>
  );
}

function useSeconds(isRunning: boolean): number {
  const [seconds, setSeconds] = useState(0);
  useEvery(1000, () => setSeconds((before) => before + 1), isRunning);
  return seconds;
}

const SIDE = 48 * REACH;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 18 * REACH },
  close: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(WHITE, 0.12),
  },
  titles: { flex: 1, alignItems: 'center' },
  balance: { width: SIDE },
});
