/*
 * Lets the user check what the archive holds before the inquiry begins, and lets them on only when
 * birth info is there. The rows come from the loaded context, or are drawn as placeholders while
 * there is none. Below them, the notice and the main button are chosen by the same questions in
 * the same order: has loading failed, and is there birth info? These two choices must stay in
 * step, or a notice would stand beside a button that does not fit it.
 */
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { degradedSources, type InquiryContext } from '../context/inquiryContext';
import type { LoadedContext } from '../context/useInquiryContext';
import { CheckRow } from '../look/CheckRow';
import { GlassCard } from '../look/GlassCard';
import { OutlineBtn, PrimaryBtn } from '../look/inquiryButtons';
import { DATA_SOURCE_COLORS } from '../look/inquiryPalette';

import { archiveRows, unreadRows } from './archiveRows';
import { SourceHead } from '../look/SourceHead';
import { StepNotice } from './StepNotice';

type ProfileStepProps = { loading: LoadedContext; openedAt: number; onContinue: () => void };

/** What the user was born with, to be confirmed. Without a birth time there is no going on. */
export function ProfileStep({ loading, openedAt, onContinue }: ProfileStepProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { context, status, hint, reload } = loading;
  // A context that is there is used whatever the status says. Without one the same labels appear
  // undone, with a loading text, or with no detail after a failure, since nothing is being loaded
  // then.
  const rows = context
    ? archiveRows(context, { openedAt, t })
    : unreadRows(status === 'error' ? undefined : t('加载中...'));
  return (
    <>
      <GlassCard>
        <SourceHead title="正在调取您的先天禀赋数据" source="先天推算" color={DATA_SOURCE_COLORS.innate} />
        {rows.map((row) => (
          <CheckRow key={row.label} {...row} />
        ))}
      </GlassCard>

      {status === 'error' ? (
        <StepNotice
          icon="cloud-offline-outline"
          tone="danger"
          title="档案调取失败"
          lines={[
            hint || '档案调取失败，请重试',
            t('未读取到真实档案前不会进行辨证，也不会把空档案误判为未填写。'),
          ]}
        />
      ) : !context ? (
        <GlassCard>
          <Text tone="sub">{t('正在读取生命档案…')}</Text>
        </GlassCard>
      ) : context.profile.birthInfo ? (
        <StateCard context={context} done={rows.filter(({ done }) => done).length} all={rows.length} />
      ) : (
        <StepNotice
          icon="alert-circle-outline"
          tone="warning"
          title="请先填写出生时间"
          lines={[
            t(
              '全息感知辨证需以出生时间推算命理八字与先天五行能量，这是判定五行气质的根基。缺少出生时间无法进行辨证，请先到生命档案完善后再继续。',
            ),
          ]}
        />
      )}

      {status === 'error' ? (
        <>
          <PrimaryBtn label="重新调取档案" onPress={reload} />
          <OutlineBtn label="返回" onPress={() => router.back()} />
        </>
      ) : context?.profile.birthInfo ? (
        <PrimaryBtn label="确认无误，继续" onPress={onContinue} />
      ) : (
        <PrimaryBtn label="去填写出生时间" onPress={router.to('/life-archive-profile')} />
      )}
      <OutlineBtn label="手动补充档案" onPress={router.to('/life-archive')} />
    </>
  );
}

/**
 * Rendered only when birth info exists, so the three rows that hang on it are already done. If
 * temperament, genes and family history are all missing, it reads 3 of 6 in the warning tone; only
 * 6 of 6 turns it to 'safe'.
 */
function StateCard({ context, done, all }: { context: InquiryContext; done: number; all: number }) {
  const { t } = useSettings();
  // Counts sources that could not be used, which is separate from rows left blank: a profile can
  // be complete and still have some, and the reverse.
  const missing = degradedSources(context).length;
  return (
    <GlassCard>
      <Text tone={done < all ? 'warning' : 'safe'}>
        {tpl(t, '当前数据状态：已确认 {n}/{m} 项，未填写项可稍后在生命档案中补充', { n: done, m: all })}
      </Text>
      {missing > 0 && (
        <Text size="detail" tone="sub">
          {tpl(t, '有 {n} 项辅助数据源暂不可用，已按中性处理，不影响已确认的档案项', { n: missing })}
        </Text>
      )}
    </GlassCard>
  );
}
