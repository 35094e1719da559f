import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { addToAlbum, mayAddToAlbum } from '@/core/images/album';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PROFILE } from '@/core/profiles/profileApi';
import { markStale, ownResource, showChanged } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { useAuth } from '@/core/session/AuthProvider';
import { useSessionToken } from '@/core/session/useSessionToken';
import { listed } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import {
  deletePersona,
  fetchPersonaMe,
  generateMyPersona,
  generatePresetImage,
  publishPersona,
  setActivePersona,
  type PersonaImage,
  type PersonaMe,
  type PersonaVisibility,
} from '../generation/personaApi';
import { usePaintingRun } from './usePaintingRun';

/** Each painter's sitter has their own. */
const personaMe = (token: string | undefined) =>
  ownResource(['persona-me'], () => fetchPersonaMe(token), { isForGuests: true });

/** The painted figures of the user and all that can be done with them. */
export function useMyFigures() {
  const { t } = useSettings();
  const { user, isInitialized } = useAuth();
  const token = useSessionToken();
  const source = personaMe(token);
  const me = useResource(source, { enabled: isInitialized && (!user || !!token) });
  const preset = usePaintingRun();
  const custom = usePaintingRun();

  /** Changes what is shown as the service has changed it, from its latest state. */
  const change = (next: (me: PersonaMe) => PersonaMe) => showChanged(source, (shown) => shown && next(shown));

  const paintPreset = (style: string) =>
    preset.start(
      (onEvent) => generatePresetImage({ style }, token, onEvent),
      (image) =>
        change((shown) => ({
          ...shown,
          presets: shown.presets.map((entry) =>
            entry.style === style ? { ...entry, ready: true, image } : entry,
          ),
        })),
    );

  const paintCustom = (request: { style: string; note: string }) =>
    custom.start(
      (onEvent) => generateMyPersona(request, token, onEvent),
      (image, missing = []) => {
        change((shown) => ({ ...shown, gallery: [image, ...shown.gallery] }));
        const done = t('专属形象已生成，可在下方设为我的形象');
        const lack =
          missing.length && tpl(t, '这几样这次没有画出来：{wishes}', { wishes: listed(t, missing) });
        showAlert(t('已完成'), [done, lack].filter(Boolean).join('\n'));
      },
    );

  const wear = async (image: PersonaImage) => {
    try {
      await setActivePersona(image.id, token);
    } catch {
      return showAlert(t('设置失败'), t('请稍后重试'));
    }
    change((shown) => ({
      ...shown,
      current: { ...image, isActive: true },
      gallery: shown.gallery.map((other) => ({ ...other, isActive: other.id === image.id })),
    }));
    // The figure looks out of the profile, too.
    void markStale(PROFILE);
    showAlert(t('已设为我的形象'), t('澄岚头像已同步更新'));
  };

  const save = async ({ url }: PersonaImage) => {
    if (!url) return;
    try {
      if (!(await mayAddToAlbum())) return tellToAllow(t('需要相册权限'), t('请在系统设置中允许访问相册'));
      await addToAlbum(url, `persona_${Date.now()}.png`);
      showAlert(t('已保存'), t('数字人形象已保存到相册'));
    } catch {
      showAlert(t('保存失败'), t('请稍后重试'));
    }
  };

  /** Resolves to whether it went out. */
  const publish = async ({ id }: PersonaImage, visibility: PersonaVisibility): Promise<boolean> => {
    try {
      await publishPersona({ id, visibility }, token);
    } catch {
      showAlert(t('发布失败'), t('请稍后重试'));
      return false;
    }
    if (visibility === 'public') showAlert(t('已发布到气场'), t('同修可在气场「数字人形象」看到'));
    else showAlert(t('已存为私密记忆'), t('仅自己可见，可稍后发布'));
    return true;
  };

  const remove = async ({ id }: PersonaImage) => {
    try {
      await deletePersona(id, token);
      change((shown) => ({ ...shown, gallery: shown.gallery.filter((image) => image.id !== id) }));
    } catch {
      showAlert(t('删除失败'), t('请稍后重试'));
    }
  };

  const askToRemove = (image: PersonaImage) =>
    showAlert(t('删除这张形象？'), t('删除后不可恢复'), [
      { text: t('取消'), style: 'cancel' },
      { text: t('删除'), style: 'destructive', onPress: () => void remove(image) },
    ]);

  return { me, preset, custom, paintPreset, paintCustom, wear, save, publish, askToRemove };
}

export type MyFigures = ReturnType<typeof useMyFigures>;
