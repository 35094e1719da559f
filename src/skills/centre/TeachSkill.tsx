import { useEffect, useEffectEvent, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { TextBox } from '@/core/form/TextBox';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { Button } from '@/core/screen/Button';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';

import { generateSkill, SKILLS } from '../skillsApi';
import { useSkillWrite } from '../useSkillWrite';

/** Where a task is described; what another screen has brought is taken up at once. */
export function TeachSkill() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const token = useAuth().session?.access_token;
  const { task: brought = '' } = useSafeSearchParams<'/skill-center'>();
  const [task, setTask] = useState(brought);
  const [lastBrought, setLastBrought] = useState(brought);
  if (brought !== lastBrought) {
    setLastBrought(brought);
    if (brought) setTask(brought);
  }

  const { run, isBusy } = useSkillWrite(async (session: string, words: string) => {
    const { id } = await generateSkill(session, words);
    void markStale(SKILLS);
    setTask('');
    router.push('/skill-detail', { id, draft: '1' });
  }, '造技能失败');
  const teach = async (words: string) => {
    if (!token) return showAlert(t('请先登录'));
    if (words.trim()) await run(token, words.trim());
  };
  const takeUp = useEffectEvent((words: string) => {
    // Else it would be made once more whenever the page is loaded again.
    router.setParams({ task: '' });
    void teach(words);
  });
  const isSignedIn = !!token;
  useEffect(() => {
    if (brought && isSignedIn) takeUp(brought);
  }, [brought, isSignedIn]);

  return (
    <Pane>
      <Text role="heading" size="heading" weight="700">
        {t('让澄岚学一个新技能')}
      </Text>
      <Text size="detail" tone="sub">
        {t(
          '描述一件你想让它帮你做的事，澄岚会自己拆解成技能（含智能体设定与思维链），你确认后即可反复复用。',
        )}
      </Text>
      <TextBox
        multiline
        value={task}
        onChangeText={setTask}
        placeholder={t('例如：每天早晚提醒我喝安神茶')}
      />
      <Button
        icon="sparkles"
        label={t('生成技能')}
        busy={isBusy}
        disabled={!task.trim()}
        onPress={() => teach(task)}
      />
    </Pane>
  );
}
