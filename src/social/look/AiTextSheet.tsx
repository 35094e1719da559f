import type { ReactNode } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { aiComposeText } from '@/core/requests/aiCompose';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

type AiTextSheetProps = {
  open: boolean;
  onClose: () => void;
  title: string;
  /** What the assistant is asked for; without it there is nothing to ask yet. */
  prompt: string | undefined;
  systemHint: string;
  buttonLabel: string;
  /** What becomes of the text. */
  note: string;
  onText: (text: string) => void;
  /** The wishes that make the prompt. */
  children: ReactNode;
};

/** Has the assistant write a text, which the user changes and sends. */
export function AiTextSheet(props: AiTextSheetProps) {
  const { open, onClose, title, prompt, systemHint, buttonLabel, note, onText, children } = props;
  const { t, resolvedLanguage } = useSettings();
  const writing = useWrite(
    async () => {
      const text = await aiComposeText(prompt ?? '', { lang: resolvedLanguage, systemHint });
      if (!text) return showAlert(t('生成失败'), t('AI 没有返回内容，请稍后重试'));
      onText(text);
      onClose();
    },
    {
      otherwise: zh('网络异常，请稍后重试'),
      onFailure: (reason) => showAlert(t('生成失败'), t(reason)),
    },
  );
  return (
    <Sheet isHeld open={open} title={title} icon="sparkles" onClose={onClose}>
      {children}
      <Button
        icon="sparkles-outline"
        label={writing.isBusy ? t('生成中…') : buttonLabel}
        busy={writing.isBusy}
        disabled={!prompt}
        onPress={writing.run}
      />
      <Text size="note" tone="sub">
        {note}
      </Text>
    </Sheet>
  );
}
