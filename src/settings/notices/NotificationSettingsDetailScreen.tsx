import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';

import { getCategory, UNUSED } from '@/core/notices/noticeCategories';
import { NoticeGroup, NoticeHint, NoticeLine, NoticePage } from './noticeParts';
import { switchesOf } from '@/core/notices/noticeSettings';
import { useNoticeSettings } from './useNoticeSettings';

/** The notices of one kind, each with its switch. */
export function NotificationSettingsDetailScreen() {
  const { t } = useSettings();
  const category = getCategory(useSafeSearchParams<'/notification-settings-detail'>().category);
  const { resource, turn } = useNoticeSettings();
  return (
    <Screen>
      <PageHeader title={t('消息管理')} />
      {!category ? (
        <Notice icon="notifications-off-outline" title={t('没有这类消息')} />
      ) : (
        <Loaded resource={resource}>
          {(settings) => {
            const { key, label, desc, subs } = category;
            const { isOn, isCategoryOn, isSubOn } = switchesOf(settings);
            return (
              <NoticePage>
                <NoticeGroup>
                  <NoticeLine label={t(label)} desc={t(desc)} />
                  <NoticeLine label={t('允许接收消息通知')} isLast>
                    <Switch
                      label={t(label)}
                      value={isCategoryOn(key)}
                      disabled={!isOn}
                      onChange={(value) => void turn({ [key]: value })}
                    />
                  </NoticeLine>
                </NoticeGroup>
                {!isOn && (
                  <Text size="detail" tone="danger">
                    {t('消息总开关已关闭，请先在上一级开启')}
                  </Text>
                )}
                <NoticeHint>{t('是否允许以下发送信息')}</NoticeHint>
                <NoticeGroup>
                  {subs.map((sub) => (
                    <NoticeLine
                      key={sub.key}
                      label={t(sub.label)}
                      desc={'isUnused' in sub ? `${t(sub.desc)}\n${t(UNUSED)}` : t(sub.desc)}
                      isDim={!isCategoryOn(key)}
                      isLast={sub.key === subs.at(-1)?.key}
                    >
                      <Switch
                        label={t(sub.label)}
                        value={isSubOn(key, sub.key)}
                        disabled={!isCategoryOn(key)}
                        onChange={(value) => void turn({ sub: { [key]: { [sub.key]: value } } })}
                      />
                    </NoticeLine>
                  ))}
                </NoticeGroup>
              </NoticePage>
            );
          }}
        </Loaded>
      )}
    </Screen>
  );
}
