import { setStringAsync } from 'expo-clipboard';
import { createURL } from 'expo-linking';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

import { AGREEMENT_SUMMARY, PRIVACY_SUMMARY } from './legalSummaries';

const TEXTS = zh({
  privacy: {
    title: '隐私政策',
    summary: PRIVACY_SUMMARY,
    note: '以上为内容摘要，完整版《澄岚隐私政策》共十章，包含全部条款与细则',
    type: 'privacy',
  },
  agreement: {
    title: '用户服务协议',
    summary: AGREEMENT_SUMMARY,
    note: '以上为内容摘要，完整版《澄岚用户协议》共十七章，包含全部条款与细则',
    type: 'user',
  },
});
export type LegalText = keyof typeof TEXTS;

/** A legal text in short, and the way to all of it. */
export function LegalSheet({ text, onClose }: { text: LegalText | undefined; onClose: () => void }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { title, summary, note, type } = TEXTS[text ?? 'privacy'];

  const readAll = () => {
    onClose();
    router.push('/settings-agreement', { type });
  };
  const copyLink = async () => {
    try {
      const link = createURL('/settings-agreement', { queryParams: { type } });
      if (!(await setStringAsync(link))) throw new Error('The clipboard took nothing.');
      showAlert(t('链接已复制'), t('完整版协议链接已复制到剪贴板，可粘贴到浏览器地址栏打开查看。'));
    } catch (error) {
      console.warn('[safety-privacy] 复制协议链接失败', error);
      showAlert(t('操作失败'), t('复制失败，请稍后重试'));
    }
  };

  return (
    <Sheet open={!!text} title={t(title)} onClose={onClose} hasFoot>
      <SheetContent>
        <Text size="body">{t(summary)}</Text>
      </SheetContent>
      <SheetFoot>
        <Text size="note" tone="sub">
          {t(note)}
        </Text>
        <Button label={t('查看完整版')} onPress={readAll} />
        <Button kind="quiet" label={t('复制完整版链接')} onPress={copyLink} />
      </SheetFoot>
    </Sheet>
  );
}
