import { useState } from 'react';

import { Choices } from '@/core/form/Choices';
import { Field } from '@/core/form/Field';
import { Labelled } from '@/core/form/Labelled';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { zh } from '@/i18n/zh';

import { AiTextSheet } from '../look/AiTextSheet';

const AI_TONE_STYLES = [
  {
    key: 'checkin',
    label: zh('打卡复盘'),
    hint: '以第一人称记录今日养生功课的执行情况、身体感受与明日打算，语气真诚朴实',
  },
  {
    key: 'diagnosis',
    label: zh('辨证分享'),
    hint: '分享四诊合参或体质辨析的心得体会，强调个人体验，不做医疗结论',
  },
  {
    key: 'solar',
    label: zh('节气生活'),
    hint: '结合当前五运六气与节气，写当日起居饮食的顺应之法，文白相间有古意',
  },
  {
    key: 'help',
    label: zh('求助请教'),
    hint: '描述身体的小信号与已尝试的方法，向同气相求的同修诚恳请教',
  },
] as const;

const SYSTEM_HINT = '你是澄岚APP气场社区的养生文案助手，输出仅含正文。';
const LONGEST_NOTE = 200;

type AiWriterSheetProps = {
  open: boolean;
  onClose: () => void;
  /** What the post is, in words. */
  kind: string;
  topic?: string;
  constitution?: string | null;
  onText: (text: string) => void;
};

/** Has a post written, in a tone of the user's choice. */
export function AiWriterSheet({ open, onClose, kind, topic, constitution, onText }: AiWriterSheetProps) {
  const { t } = useSettings();
  const [tone, setTone] = useState<(typeof AI_TONE_STYLES)[number]>(AI_TONE_STYLES[0]);
  const [note, setNote] = useState('');
  const prompt = [
    `请帮我写一条养生社区动态正文（类型：${kind}${topic ? `，话题：${topic}` : ''}）。`,
    `语气要求：${tone.hint}。`,
    constitution && `我的五行气质是${constitution}，可自然呼应。`,
    note.trim() && `我的补充：${note.trim()}`,
    '直接输出正文，100-220字，不要标题、不要解释，符合社区规范（不涉及医疗诊断与疗效承诺）。',
  ];
  return (
    <AiTextSheet
      open={open}
      onClose={onClose}
      title={t('AI 辅助编辑')}
      prompt={prompt.filter(Boolean).join('\n')}
      systemHint={SYSTEM_HINT}
      buttonLabel={t('生成文案')}
      note={t('AI 生成内容仅供参考，请结合自身实际调整后发布')}
      onText={(text) => {
        onText(text);
        setNote('');
      }}
    >
      <Labelled label={t('选择语气风格')}>
        <Choices
          options={AI_TONE_STYLES}
          nameOf={({ label }) => t(label)}
          isChosen={({ key }) => key === tone.key}
          onChoose={setTone}
        />
      </Labelled>
      <Field
        label={t('补充说明（可选）')}
        placeholder={t('例如：今早练了八段锦，肩颈松了；想请教晚上睡不好的调理')}
        multiline
        maxLength={LONGEST_NOTE}
        value={note}
        onChangeText={setNote}
      />
    </AiTextSheet>
  );
}
