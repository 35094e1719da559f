import { showAlert } from '@/core/dialogs/showAlert';
import { openWebAddress } from '@/core/navigation/addresses';
import { tg } from '@/i18n/translate';

const SERVICES = [
  { name: '网易云音乐', search: 'https://music.163.com/#/search/m/?s=' },
  { name: 'QQ音乐', search: 'https://y.qq.com/n/ryqq/search?w=' },
];

/** Asks which music app may search for the words, and goes there. */
export function playOutside(keyword: string): void {
  showAlert(tg('在音乐 APP 播放'), tg('将离开澄岚，在所选的音乐 APP 里搜索当前处方的歌单。'), [
    ...SERVICES.map(({ name, search }) => ({
      text: tg(name),
      onPress: () => void openWebAddress(search + encodeURIComponent(keyword)),
    })),
    { text: tg('取消'), style: 'cancel' },
  ]);
}
