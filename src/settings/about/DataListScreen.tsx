import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { FirstRows } from '@/core/screen/frame/Further';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { DisclosureCard, DisclosurePage, Tags } from './DisclosurePage';
import { DATA_COLLECTION_ITEMS, NEVER_COLLECTED } from './disclosures';

const INTRO = zh(
  '依据《个人信息保护法》，我们在此公示澄岚收集的个人信息。我们遵循「最小必要」原则，只收集各项功能所必需的信息；你可以随时在「设置 - 隐私设置」中管理或导出自己的数据。',
);

export function SettingsDataListScreen() {
  const { t } = useSettings();
  return (
    <DisclosurePage
      title="个人信息收集清单"
      icon="shield-checkmark-outline"
      intro={INTRO}
      promise={{ icon: 'close-circle-outline', title: '我们承诺不收集', lines: NEVER_COLLECTED }}
      updated="更新日期：2026 年 8 月 · 如清单内容发生变更，我们将在应用内提前公示"
    >
      <FirstRows count={4}>
        {DATA_COLLECTION_ITEMS.map(({ icon, scene, method, items, purpose }) => (
          <DisclosureCard key={scene} icon={icon} title={t(scene)} badge={t(method)}>
            <Tags labels={items} />
            <Text size="detail" tone="sub">
              {tpl(t, '使用目的：{v}', { v: t(purpose) })}
            </Text>
          </DisclosureCard>
        ))}
      </FirstRows>
    </DisclosurePage>
  );
}
