import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { useAuth } from '@/core/session/AuthProvider';
import { useSessionToken } from '@/core/session/useSessionToken';
import { NightPage } from '@/persona/generation/NightPage';
import { RunFailure, RunPanel } from '@/persona/generation/RunPanel';

import { MyStories } from './MyStories';
import { PartnerCard } from './PartnerCard';
import { FIRST_CHOICES, storyPartnerOf, type StoryChoices } from './storyChoices';
import { StoryResult } from './StoryResult';
import { StoryShapeCard } from './StoryShapeCard';
import { myStories, storyOptions, usePersonaStory } from './usePersonaStory';

/** Tells the user's temperament and somebody else's as a story in four pictures. */
export function PersonaStoryScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { user, isInitialized } = useAuth();
  const token = useSessionToken();
  const isReady = isInitialized && (!user || !!token);
  const options = useResource(storyOptions(token), { enabled: isReady });
  const { data: stories = [] } = useResource(myStories(token), { enabled: isReady });
  const [choices, setChoices] = useState(FIRST_CHOICES);
  const { run, story, isPublishing, ...actions } = usePersonaStory();

  const { data, error } = options;
  const choose = (changes: Partial<StoryChoices>) => setChoices((chosen) => ({ ...chosen, ...changes }));
  const generate = () => {
    if (!data) return;
    const partner = storyPartnerOf(choices, data);
    if ('title' in partner) return showAlert(t(partner.title), t(partner.text));
    const { theme, style, note } = choices;
    // The button says by itself how it gets on.
    void actions.generate({ partner, theme, style, note });
  };

  return (
    <NightPage title={t('气质故事 · 四格条漫')}>
      {!data && !error && <Breath />}
      {!data && error && (
        <Notice icon="cloud-offline-outline" title={t('加载失败')} text={t(error.message.slice(0, 80))}>
          <Button kind="quiet" icon="refresh" label={t('重试')} onPress={options.reload} />
        </Notice>
      )}
      {data && !data.self && (
        <Notice icon="sparkles-outline" title={t('完成一次 AI 探询后，即可生成你的五行气质故事')}>
          <Button label={t('去做 AI 探询')} onPress={router.to('/ai-inquiry')} />
        </Notice>
      )}
      {data?.self && (
        <>
          <PartnerCard options={data} choices={choices} onChoose={choose} />
          <StoryShapeCard options={data} choices={choices} onChoose={choose}>
            <Button
              icon="color-palette-outline"
              label={run.running ? t('AI 正在创作…（约 2-3 分钟）') : t('生成四格条漫')}
              disabled={run.running}
              onPress={generate}
            />
            {run.running ? <RunPanel run={run} /> : <RunFailure error={run.error} />}
          </StoryShapeCard>
          {story && <StoryResult story={story} isPublishing={isPublishing} onPublish={actions.publish} />}
          {stories.length > 0 && (
            <MyStories stories={stories} onPublish={actions.publishFromList} onDelete={actions.remove} />
          )}
        </>
      )}
    </NightPage>
  );
}
