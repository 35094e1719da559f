import { StyleSheet, View } from 'react-native';

import { API } from '@/core/config/deployment';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useNoticePermission } from '@/core/notices/useNoticePermission';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { PageHeader } from '@/core/screen/PageHeader';
import { PictureView } from '@/core/screen/PictureView';
import { Screen } from '@/core/screen/Screen';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { CATEGORIES } from '@/core/notices/noticeCategories';
import { switchesOf } from '@/core/notices/noticeSettings';
import { NoticeGroup, NoticeHint, NoticeLine, NoticePage } from './noticeParts';
import { useNoticeSettings } from './useNoticeSettings';

/** Which notices the user wants at all. */
export function NotificationSettingsScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { resource, turn } = useNoticeSettings();
  return (
    <Screen>
      <PageHeader title={t('消息管理')} />
      <Loaded resource={resource}>
        {(settings) => {
          const { isOn, isCategoryOn } = switchesOf(settings);
          return (
            <NoticePage>
              <NoticeGroup>
                <View style={styles.app}>
                  <PictureView source={`${API}/assets/app-logo.png`} style={styles.logo} />
                  <Text size="heading" weight="700">
                    {t('澄岚')}
                  </Text>
                </View>
                <NoticeLine label={t('允许接收消息通知')} isLast>
                  <Switch
                    label={t('允许接收消息通知')}
                    value={isOn}
                    onChange={(master) => void turn({ master })}
                  />
                </NoticeLine>
              </NoticeGroup>
              <PermissionCard />
              <NoticeHint>{t('允许为你在“澄岚”中订阅的具体消息')}</NoticeHint>
              <NoticeGroup>
                {CATEGORIES.map(({ key, label }) => (
                  <NoticeLine
                    key={key}
                    label={t(label)}
                    isDim={!isOn}
                    isLast={key === CATEGORIES.at(-1)?.key}
                    onPress={router.to('/notification-settings-detail', { category: key })}
                  >
                    <Switch
                      label={t(label)}
                      value={isCategoryOn(key)}
                      disabled={!isOn}
                      onChange={(value) => void turn({ [key]: value })}
                    />
                  </NoticeLine>
                ))}
              </NoticeGroup>
              <NoticeHint>{t('点击分类可进入更细分的消息类型设置')}</NoticeHint>
              <NoticeHint>
                {t('总开关关闭后，您自己设的提醒、健康预警、家人变动和需要您答复的消息仍会收到。')}
              </NoticeHint>
            </NoticePage>
          );
        }}
      </Loaded>
    </Screen>
  );
}

function PermissionCard() {
  const { palette, t } = useSettings();
  const { isGranted, ask } = useNoticePermission();
  const label = isGranted ? t('已授权') : t('去授权');
  return (
    <NoticeGroup>
      <NoticeLine
        label={t('在系统通知栏显示')}
        desc={t('澄岚开着时，新消息也显示在手机通知栏；没开时，打开就能看到')}
        isLast
      >
        <Touch
          disabled={isGranted !== false}
          onPress={ask}
          style={[styles.permission, { backgroundColor: palette.primaryLight }]}
        >
          {isGranted && <Icon name="checkmark" size={15} tone="primaryDeep" />}
          <Text size="detail" weight="700" tone="primaryDeep">
            {isGranted === undefined ? '···' : label}
          </Text>
        </Touch>
      </NoticeLine>
    </NoticeGroup>
  );
}

const styles = StyleSheet.create({
  app: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  logo: { width: 44, height: 44, borderRadius: 13 },
  permission: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    minWidth: 76,
    paddingHorizontal: 14,
    borderRadius: 22,
  },
});
