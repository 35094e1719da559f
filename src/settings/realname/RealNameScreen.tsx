import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Field } from '@/core/form/Field';
import { useAskBeforeLeaving } from '@/core/form/useForm';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';
import { Button } from '@/core/screen/Button';
import { SignInFirst } from '@/core/screen/frame/SignInFirst';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { COMMON_FIGURES } from '@/i18n/languages';
import { tg } from '@/i18n/translate';

import { REAL_NAME, useRealName, verifyRealName, type RealNameStatus } from './realNameApi';

/** Whether the account's holder has proved who they are, and the way to do so. */
export function SettingsRealnameScreen() {
  const { t } = useSettings();
  const { isInitialized, isAuthenticated } = useAuth();
  const realName = useRealName();
  return (
    <Screen>
      <PageHeader title={t('实名认证')} />
      {isInitialized && !isAuthenticated ? (
        <SignInFirst title="请先登录后再实名认证" />
      ) : (
        <Loaded resource={realName}>
          {(status) => (
            <View style={styles.page}>
              {status.verified ? <Verified status={status} /> : <RealNameForm />}
            </View>
          )}
        </Loaded>
      )}
    </Screen>
  );
}

function Verified({ status }: { status: RealNameStatus }) {
  const { palette, t, resolvedLanguage } = useSettings();
  const { realName, idCard, verifiedAt } = status;
  const at = new Date(verifiedAt ?? '');
  const facts = [
    [t('姓名'), realName],
    [t('身份证号'), idCard],
    [
      t('认证时间'),
      Number.isNaN(at.getTime()) ? '-' : at.toLocaleDateString(resolvedLanguage, COMMON_FIGURES),
    ],
  ];
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View style={styles.done}>
        <Icon name="checkmark-circle" size={60} tone="safe" />
        <Text role="heading" size="heading" weight="700">
          {t('身份信息格式已核对')}
        </Text>
      </View>
      {facts.map(([label, value]) => (
        <View key={label} style={[styles.fact, { borderColor: palette.border }]}>
          <Text tone="sub">{label}</Text>
          <Text weight="600" style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
      <Text size="note" tone="sub">
        {t('实名信息仅用于账号安全与合规要求，澄岚不会对外展示或用于其他用途')}
      </Text>
    </View>
  );
}

function RealNameForm() {
  const { palette, t } = useSettings();
  const [name, setName] = useState('');
  const [number, setNumber] = useState('');
  useAskBeforeLeaving({
    isChanged: !!(name.trim() || number.trim()),
    forgetChanges: () => {
      setName('');
      setNumber('');
    },
  });

  const handleSubmit = async () => {
    Keyboard.dismiss();
    const [realName, idCard] = [name.trim(), number.trim()];
    if (!realName) return showAlert(tg('提示'), tg('请输入真实姓名'));
    if (!idCard) return showAlert(tg('提示'), tg('请输入身份证号'));
    try {
      const { verified } = await verifyRealName(realName, idCard);
      if (verified) showAlert(tg('格式已核对'), tg('身份证号格式正确。目前只核对格式，没有与公安系统比对。'));
      else showAlert(tg('认证失败'), tg('请核对信息后重试'));
      await markStale(REAL_NAME);
    } catch (error) {
      if (isRefused(error)) showAlert(tg('认证失败'), error.reason ?? tg('请核对信息后重试'));
      else showAlert(tg('提示'), tg('网络异常，请稍后重试'));
    }
  };

  return (
    <>
      <View style={[styles.intro, { backgroundColor: palette.primaryLight }]}>
        <Icon name="shield-checkmark-outline" size={22} tone="primaryDeep" />
        <Text size="detail" tone="sub" style={styles.words}>
          {t('这里只核对姓名和身份证号的格式，不与公安系统比对，也不影响账号的安全评分。')}
        </Text>
      </View>
      <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
        <Field
          label={t('真实姓名')}
          placeholder={t('请输入与身份证一致的姓名')}
          value={name}
          onChangeText={setName}
          maxLength={20}
          autoCorrect={false}
        />
        <Field
          label={t('身份证号')}
          placeholder={t('请输入 18 位身份证号')}
          value={number}
          onChangeText={setNumber}
          maxLength={18}
          autoCapitalize="characters"
          autoCorrect={false}
        />
        <Button label={t('提交认证')} onPress={handleSubmit} />
      </View>
      <View style={styles.note}>
        <Icon name="lock-closed-outline" size={14} tone="dim" />
        <Text size="note" tone="sub" style={styles.words}>
          {t('身份证号只保留首尾各一位和一段无法还原的校验值。')}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', padding: 16, gap: 16 },
  card: { gap: 18, padding: 20, borderRadius: 22, borderWidth: 1 },
  done: { alignItems: 'center', gap: 10, paddingVertical: 8 },
  fact: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    paddingBottom: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  value: { flexShrink: 1, textAlign: 'right' },
  intro: { flexDirection: 'row', gap: 12, padding: 16, borderRadius: 18 },
  words: { flex: 1 },
  note: { flexDirection: 'row', gap: 8, paddingHorizontal: 4 },
});
