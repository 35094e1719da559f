import type { ReactNode } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import type { ArchiveModuleDetail } from './moduleRecords';

type FullAnalysisSheetProps = {
  open: boolean;
  detail: ArchiveModuleDetail;
  onClose: () => void;
  /** The analyses. */
  children: ReactNode;
};

/** All that is said of a module, to be read at one go. */
export function FullAnalysisSheet({ open, detail, onClose, children }: FullAnalysisSheetProps) {
  const { t } = useSettings();
  const { title, score, rating, dayDelta } = detail;
  return (
    <Sheet isHeld open={open} title={tpl(t, '{title} · 完整分析报告', { title })} onClose={onClose}>
      <Text weight="600" tone="primaryDeep">
        {tpl(t, '当前得分：{score}分 ｜ 评级：{rating} ｜ 较昨日：{delta}', {
          score: score ?? '--',
          rating: t(rating),
          delta: dayDelta,
        })}
      </Text>
      {children}
      <Text size="note" tone="sub">
        {t('* 本数据仅供参考，不构成医疗诊断 *')}
      </Text>
    </Sheet>
  );
}
