import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { OneOf } from '@/core/form/OneOf';
import { TickRow } from '@/core/form/TickRow';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { Row } from '@/core/screen/settingsKit';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { useAuth } from '@/core/session/AuthProvider';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { SafetyCard } from '../parts/SafetyCard';
import { SafetyPage } from '../parts/SafetyPage';
import { DataCard } from './DataCard';
import { LegalSheet, type LegalText } from './LegalSheet';
import { AI_DATA_USE_OPTIONS, FAMILY_VIEW_OPTIONS } from './privacyChoices';
import { SilencedCard } from './SilencedCard';
import { usePrivacyChoice } from './usePrivacyChoice';

export function SafetyPrivacyScreen() {
  const { t } = useSettings();
  const { user } = useAuth();
  const router = useSafeRouter();
  const { settings, choose } = usePrivacyChoice();
  const [read, setRead] = useState<LegalText>();

  return (
    <SafetyPage title={zh('数据与隐私')} over={<LegalSheet text={read} onClose={() => setRead(undefined)} />}>
      {user ? (
        <Loaded resource={settings}>
          {({
            wearableSync,
            aiDataUse,
            healthUse,
            photoUse,
            familyView,
            readers = [],
            exportTask,
            deleteRequest,
          }) => (
            <>
              <SafetyCard icon="pulse-outline" title={t('健康数据授权管理')}>
                <SwitchLine
                  label={t('可穿戴设备数据同步')}
                  text={t('允许手环/戒指等设备同步心率、睡眠等数据')}
                  value={wearableSync}
                  onChange={(value) => void choose({ wearableSync: value })}
                />
              </SafetyCard>
              {healthUse !== undefined && (
                <SafetyCard icon="hand-left-outline" title={t('敏感信息的单独同意')}>
                  <SwitchLine
                    label={t('健康信息')}
                    text={t('疾病、用药、过敏、症状、经期、基因和病历')}
                    value={!!healthUse}
                    onChange={(value) => void choose({ healthUse: value })}
                  />
                  <SwitchLine
                    label={t('面部和舌部照片')}
                    text={t('存进你的档案，供你对照')}
                    value={!!photoUse}
                    onChange={(value) => void choose({ photoUse: value })}
                  />
                  <Text size="detail" tone="sub">
                    {t('关闭后，下次要保存时会先问你。已经保存的，可以在各自的页面删除。')}
                  </Text>
                </SafetyCard>
              )}
              <SafetyCard icon="sparkles-outline" title={t('AI 辨证数据使用')}>
                <OneOf label={t('AI 辨证数据使用')}>
                  {AI_DATA_USE_OPTIONS.map(({ value, label, desc }) => (
                    <TickRow
                      key={value}
                      role="radio"
                      label={t(label)}
                      desc={t(desc)}
                      isTicked={value === aiDataUse}
                      onPress={() => void choose({ aiDataUse: value })}
                    />
                  ))}
                </OneOf>
                <Text size="detail" tone="sub">
                  {t('只用来回答你本人。辨证报告会存进你的生命档案，不用于训练模型。')}
                </Text>
              </SafetyCard>
              <SafetyCard icon="people-outline" title={t('家庭成员数据权限')}>
                <OneOf label={t('家庭成员数据权限')}>
                  {FAMILY_VIEW_OPTIONS.map(({ value, label, desc }) => (
                    <TickRow
                      key={value}
                      role="radio"
                      label={t(label)}
                      desc={t(desc)}
                      isTicked={value === familyView}
                      onPress={() => void choose({ familyView: value })}
                    />
                  ))}
                </OneOf>
                {familyView === 'self' && readers.length > 0 && (
                  <TextLink
                    label={tpl(t, '仍能按授权查看：{names}。去管理授权', { names: readers.join(t('、')) })}
                    onPress={router.to('/authorization-center')}
                  />
                )}
                <TextLink
                  label={t('就医资料、家族病史和基因数据需另外开放')}
                  onPress={router.to('/life-archive-permission')}
                />
                <TextLink label={t('管理家庭成员')} onPress={router.to('/life-archive-family')} />
              </SafetyCard>
              <SilencedCard />
              <DataCard exportTask={exportTask} deleteRequest={deleteRequest} />
              <SafetyCard icon="document-text-outline" title={t('隐私政策与用户协议')}>
                <View style={styles.rows}>
                  <Row icon="shield-outline" label={t('隐私政策')} onPress={() => setRead('privacy')} />
                  <Row
                    icon="reader-outline"
                    label={t('用户服务协议')}
                    last
                    onPress={() => setRead('agreement')}
                  />
                </View>
              </SafetyCard>
            </>
          )}
        </Loaded>
      ) : (
        <Notice icon="lock-closed-outline" title={t('登录后查看隐私设置')} />
      )}
    </SafetyPage>
  );
}

type SwitchLineProps = {
  label: string;
  text: string;
  value: boolean;
  onChange: (value: boolean) => void;
};

const SwitchLine = ({ text, ...choice }: SwitchLineProps) => (
  <View style={styles.line}>
    <View style={styles.words}>
      <Text weight="600">{choice.label}</Text>
      <Text size="detail" tone="sub">
        {text}
      </Text>
    </View>
    <Switch {...choice} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  words: { flex: 1, gap: 2 },
  rows: { marginHorizontal: -14, marginBottom: -10 },
});
