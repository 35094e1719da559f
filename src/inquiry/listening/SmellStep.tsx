import { useState } from 'react';
import { View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { GlassCard } from '../look/GlassCard';
import { OutlineBtn, PrimaryBtn } from '../look/inquiryButtons';
import type { ExaminationStepProps } from '../wizard/inquiryState';

import { SMELL_INTENSITY_OPTIONS, SMELL_TYPE_OPTIONS } from './examinationWords';
import { wholePercent, smellFindings } from './findingLines';
import { FIRST_SMELL_ANSWERS, smellRequestOf, type SmellAnswers } from './smellAnswers';
import { SmellFields } from './SmellFields';
import { CollectedLines, StepAnalysing, StepDone, StepFailed, StepHead, StepOutcome } from './StepParts';
import { useStepExamination, type Analyse } from './useStepExamination';
import type { SmellMeasureRequest, WenDiagnosisResult } from './wenDiagnosisApi';

type SmellStepProps = ExaminationStepProps & { analyzeSmell: Analyse<SmellMeasureRequest> };

/** A phone smells nothing: the user tells what they have noticed, and has that read. */
export function SmellStep({ analyzeSmell, onCollected, onContinue, onSkip }: SmellStepProps) {
  const { t } = useSettings();
  const [answers, setAnswers] = useState(FIRST_SMELL_ANSWERS);
  const { view, examine, startAgain } = useStepExamination({
    analyse: analyzeSmell,
    linesOf: (result, told: SmellMeasureRequest) => smellFindings(result, told, t),
    onCollected,
  });
  const request = smellRequestOf(answers);
  const analyse = () => request && examine(request);

  return (
    <>
      <StepHead
        icon="sparkles-outline"
        title="AI闻诊 · 气味（五臭）采集识别"
        texts={zh([
          '手机无法代替嗅觉，气味需由您如实自评。请直接点选最接近的气味类型、来源、强度与伴随情况，澄岚据此做五臭辨证，结果与望诊、声音、天地人三才数据一起用于主动问询。',
          '闻诊五臭出自《素问》：臊入肝、焦入心、香入脾、腥入肺、腐入肾，为辨证参考，不构成医疗诊断。',
        ])}
      />
      {view.kind === 'analyzing' ? (
        <StepAnalysing text="正在依据五臭做气味辨证并归集到本次探询…" />
      ) : view.kind === 'error' ? (
        <StepFailed
          text="气味辨证服务暂忙，可重试或跳过本步"
          skip="跳过气味采集"
          onRetry={analyse}
          onSkip={onSkip}
        />
      ) : view.kind === 'result' ? (
        <>
          <GlassCard>
            <StepDone title="气味识别完成 · 采集信息确认" />
            <ToldLines answers={answers} />
            <StepOutcome result={view.result} scoreName="气味评分" />
            <Grounds result={view.result} />
            <CollectedLines lines={view.collected.findings} />
          </GlassCard>
          <PrimaryBtn label="气味采集完成，进入问诊" onPress={onContinue} />
          <OutlineBtn label="重新选择气味" onPress={startAgain} />
        </>
      ) : (
        <>
          <SmellForm answers={answers} onChange={setAnswers} />
          <PrimaryBtn
            label={request ? '开始辨证分析' : '请先选择气味类型'}
            disabled={!request}
            onPress={analyse}
          />
          <OutlineBtn label="未察觉明显气味，跳过本步" onPress={onSkip} />
        </>
      )}
    </>
  );
}

type SmellFormProps = { answers: SmellAnswers; onChange: (answers: SmellAnswers) => void };

function SmellForm({ answers, onChange }: SmellFormProps) {
  const { t } = useSettings();
  const { label, hint } = strengthOf(answers);
  const chosen = answers.symptoms.length;
  return (
    <GlassCard>
      <SmellFields
        answers={answers}
        onChange={onChange}
        labels={{
          smellType: t('① 气味类型（五臭，必选）'),
          source: t('② 气味来源'),
          intensity: tpl(t, '③ 气味强度（当前：{label} · {hint}）', { label: t(label), hint: t(hint) }),
          onset: t('④ 发作特点'),
          symptoms: tpl(t, '⑤ 伴随症状（可多选，最多6项，已选 {n}/6）', { n: chosen }),
        }}
      />
    </GlassCard>
  );
}

const strengthOf = ({ intensity }: SmellAnswers) =>
  SMELL_INTENSITY_OPTIONS.find(({ value }) => value === intensity)!;

/** What was told, once more, so that it can be put right. */
function ToldLines({ answers }: { answers: SmellAnswers }) {
  const { t } = useSettings();
  const { smellType, source, onset, symptoms } = answers;
  const desc = SMELL_TYPE_OPTIONS.find(({ key }) => key === smellType)?.desc ?? '';
  const lines = [
    tpl(t, '① 气味类型：{v}（{desc}）', { v: t(smellType ?? ''), desc: t(desc) }),
    tpl(t, '② 气味来源：{v}', { v: t(source) }),
    tpl(t, '③ 气味强度：{v}', { v: t(strengthOf(answers).label) }),
    tpl(t, '④ 发作特点：{v}', { v: t(onset) }),
    tpl(t, '⑤ 伴随症状：{v}', { v: symptoms.map(t).join(t('、')) || t('无') }),
  ];
  return (
    <View>
      {lines.map((line) => (
        <Text key={line} size="body" tone="sub">
          {line}
        </Text>
      ))}
    </View>
  );
}

function Grounds({ result }: { result: WenDiagnosisResult }) {
  const { t } = useSettings();
  const { confidence, evidence, recommendations } = result;
  const conf = wholePercent(confidence);
  const blocks = [
    [t('辨证依据'), evidence ?? []],
    [t('调护建议'), recommendations ?? []],
  ] as const;
  return (
    <>
      {conf !== undefined && (
        <Text size="detail" tone="sub">
          {tpl(t, '辨证置信度：{conf}%', { conf })}
        </Text>
      )}
      {blocks.map(
        ([title, entries]) =>
          entries.length > 0 && (
            <View key={title}>
              <Text size="body" weight="700">
                {title}
              </Text>
              {entries.map((entry, index) => (
                <Text key={index} size="detail">
                  {`· ${t(entry)}`}
                </Text>
              ))}
            </View>
          ),
      )}
    </>
  );
}
