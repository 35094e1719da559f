import { useState } from 'react';
import { ScrollView } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { Field } from '@/core/form/Field';
import { Labelled } from '@/core/form/Labelled';
import { useAskBeforeLeaving } from '@/core/form/useForm';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { callServer } from '@/core/requests/callServer';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Notice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

const FEEDBACK_TYPES = zh([
  { key: 'bug', label: '功能异常' },
  { key: 'complaint', label: '内容投诉' },
  { key: 'suggestion', label: '产品建议' },
  { key: 'other', label: '其他' },
] as const);

type FeedbackRequest = {
  type: (typeof FEEDBACK_TYPES)[number]['key'];
  content: string;
  contact?: string;
  /** Where in the app it was written, when that matters. */
  source?: string;
};

const LONGEST = 500;

export function FeedbackScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { source } = useSafeSearchParams<'/feedback'>();
  const [type, setType] = useState<FeedbackRequest['type']>('bug');
  const [content, setContent] = useState('');
  const [contact, setContact] = useState('');
  const [isSent, setIsSent] = useState(false);
  useAskBeforeLeaving({ isChanged: !isSent && !!content.trim(), forgetChanges: () => setContent('') });

  // A failure leaves the form as it is, for another try.
  const send = useWrite(async () => {
    const body: FeedbackRequest = {
      type,
      content: content.trim(),
      contact: contact.trim() || undefined,
      source: source || undefined,
    };
    await callServer('feedback', { body });
    setIsSent(true);
  });

  return (
    <Screen>
      <PageHeader title={t('反馈与投诉')} />
      <ScrollView contentContainerStyle={page.column}>
        {isSent ? (
          <Notice
            icon="checkmark-circle"
            title={t('提交成功')}
            text={t('感谢你的反馈，我们会认真阅读并持续改进。')}
          >
            <Button kind="quiet" label={t('返回')} onPress={() => router.back()} />
          </Notice>
        ) : (
          <>
            <Labelled label={t('反馈类型')}>
              <Choices
                options={FEEDBACK_TYPES}
                nameOf={({ label }) => t(label)}
                isChosen={({ key }) => key === type}
                onChoose={({ key }) => setType(key)}
              />
            </Labelled>
            <Field
              multiline
              label={t('问题描述')}
              placeholder={t('请描述你遇到的问题或建议（必填）')}
              aside={
                <Text size="note" tone="sub">
                  {`${content.length}/${LONGEST}`}
                </Text>
              }
              maxLength={LONGEST}
              value={content}
              onChangeText={setContent}
            />
            <Field
              label={t('联系方式（选填）')}
              placeholder={t('手机号或邮箱，便于我们与你联系')}
              maxLength={100}
              value={contact}
              onChangeText={setContact}
            />
            <Button
              label={send.isBusy ? t('提交中...') : t('提交反馈')}
              disabled={!content.trim() || send.isBusy}
              onPress={() => void send.run()}
            />
          </>
        )}
      </ScrollView>
    </Screen>
  );
}
