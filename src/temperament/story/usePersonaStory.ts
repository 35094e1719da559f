import { useRef, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale, ownResource } from '@/core/requests/resource';
import { useSessionToken } from '@/core/session/useSessionToken';
import {
  deleteStory,
  fetchMyStories,
  fetchStoryMatch,
  generateComicStory,
  publishStory,
  type ComicStory,
  type ComicStoryRequest,
  type PersonaVisibility,
} from '@/persona/generation/personaApi';
import { EMPTY_PERSONA_RUN, withPersonaEvent, type PersonaRunState } from '@/persona/generation/personaRun';

/** Each reader has their own. */
export const storyOptions = (token: string | undefined) =>
  ownResource(['persona-story', 'options'], () => fetchStoryMatch(token), { isForGuests: true });
export const myStories = (token: string | undefined) =>
  ownResource(['persona-story', 'mine'], () => fetchMyStories(token), { isForGuests: true });

const reloadMyStories = () => markStale(['persona-story', 'mine']);

type StoryRun = PersonaRunState & { running: boolean };
const EMPTY_STORY_RUN: StoryRun = { ...EMPTY_PERSONA_RUN, running: false };

/** One story in the making, and the one on show. */
export function usePersonaStory() {
  const { t } = useSettings();
  const token = useSessionToken();
  const isGenerating = useRef(false);
  const [run, setRun] = useState(EMPTY_STORY_RUN);
  const [story, setStory] = useState<ComicStory>();
  const [isPublishing, setIsPublishing] = useState(false);

  const generate = async (request: ComicStoryRequest) => {
    if (isGenerating.current) return;
    isGenerating.current = true;
    setStory(undefined);
    setRun({ ...EMPTY_STORY_RUN, running: true });
    await generateComicStory(request, token, (event) => {
      setRun((state) => withPersonaEvent(state, event));
      if (event.type !== 'result' || !event.story) return;
      setStory(event.story);
      void reloadMyStories();
    });
    isGenerating.current = false;
    setRun((state) => ({ ...state, running: false }));
  };

  const publish = async (visibility: PersonaVisibility) => {
    if (!story || isPublishing) return;
    setIsPublishing(true);
    try {
      await publishStory(story.id, visibility, token);
      // Whatever becomes of it, it is no longer waiting for a decision.
      setStory({ ...story, visibility, postId: story.postId || 'published' });
      if (visibility === 'public') showAlert(t('已发布到气场'), t('同修可在气场「AI 漫画」话题看到'));
      else showAlert(t('已存为私密作品'), t('仅自己可见，可稍后再发布'));
      void reloadMyStories();
    } catch {
      showAlert(t('发布失败'), t('请稍后重试'));
    }
    setIsPublishing(false);
  };

  const publishFromList = (id: string) =>
    publishStory(id, 'public', token).then(reloadMyStories, () => showAlert(t('发布失败'), t('请稍后重试')));

  const remove = async (id: string) => {
    try {
      await deleteStory(id, token);
      setStory((shown) => (shown?.id === id ? undefined : shown));
      await reloadMyStories();
    } catch {
      showAlert(t('删除失败'), t('请稍后重试'));
    }
  };

  return { run, story, isPublishing, generate, publish, publishFromList, remove };
}
