import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fmtDate } from '@/almanac/calendarDays';
import { Field } from '@/core/form/Field';
import { REACH } from '@/core/theme/responsive';
import { lastBackup, restoreBackup, saveBackup } from '@/store/customers/backup/backup';
import { GhostBtn, SolidBtn } from '@/store/kit/buttons';
import { Card } from '@/store/kit/Card';
import { ConsoleText } from '@/store/kit/ConsoleText';

import type { StaffOnly } from '../staff/useStaffOnly';
import type { Desk } from './useDesk';

const SHORTEST = 8;

type BackupCardProps = { desk: Desk; staffOnly: StaffOnly };

/** Visits and reports are on this mirror alone: staff save them to a file, and bring them to the next mirror. */
export function BackupCard({ desk, staffOnly }: BackupCardProps) {
  const [way, setWay] = useState<'save' | 'restore' | null>(null);
  const [password, setPassword] = useState('');
  const [again, setAgain] = useState('');
  const [savedAt, setSavedAt] = useState<number>();
  useEffect(() => void lastBackup().then(setSavedAt), []);

  const open = (next: 'save' | 'restore' | null) => {
    setPassword('');
    setAgain('');
    setWay(next);
  };
  const isDifferent = way === 'save' && again !== '' && again !== password;
  const isReady = password.length >= SHORTEST && (way === 'restore' || again === password);
  const go = () =>
    desk.attempt(async () => {
      if (way === 'restore') {
        const outcome = await restoreBackup(password);
        open(null);
        return outcome;
      }
      await saveBackup(password);
      setSavedAt(await lastBackup());
      open(null);
      return '备份文件已生成，请存到别的设备上，并记住密码';
    });

  return (
    <Card>
      <ConsoleText size="detail" tone="sub">
        {savedAt
          ? `上次备份：${fmtDate(new Date(savedAt))}。到店记录和报告只在这台镜子上，每月备份一次。`
          : '到店记录和报告只在这台镜子上，镜子坏了就找不回来。每月备份一次。'}
      </ConsoleText>
      {way ? (
        <>
          <Field
            label={way === 'save' ? '给备份设一个密码' : '备份时设的密码'}
            placeholder={`至少 ${SHORTEST} 位`}
            secureTextEntry
            autoComplete="off"
            value={password}
            onChangeText={setPassword}
          />
          {way === 'save' && (
            <Field
              label="再输一次密码"
              hint="忘了密码，谁也打不开这份备份"
              secureTextEntry
              autoComplete="off"
              value={again}
              onChangeText={setAgain}
              error={isDifferent ? '两次输入的密码不一样' : undefined}
            />
          )}
          <View style={styles.row}>
            <GhostBtn tone="mute" label="取消" onPress={() => open(null)} style={styles.way} />
            <SolidBtn
              label={way === 'save' ? '生成备份文件' : '选择备份文件'}
              disabled={!isReady || desk.isBusy}
              onPress={go}
              style={styles.way}
            />
          </View>
        </>
      ) : (
        <View style={styles.row}>
          <GhostBtn
            icon="save-outline"
            label="备份到文件"
            onPress={() => staffOnly(() => open('save'))}
            style={styles.way}
          />
          <GhostBtn
            tone="mute"
            icon="folder-open-outline"
            label="从文件读回"
            onPress={() => staffOnly(() => open('restore'))}
            style={styles.way}
          />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 * REACH },
  way: { flex: 1 },
});
