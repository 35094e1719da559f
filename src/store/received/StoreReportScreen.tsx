import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { showToast } from '@/core/dialogs/toast';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { writtenByApp } from '@/core/navigation/writtenByApp';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useProfile } from '@/core/profiles/profileApi';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { FootBar, FootShare } from '@/core/screen/frame/FootBar';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { ScanAgain } from '@/core/screen/ScanAgain';
import { Screen } from '@/core/screen/Screen';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { ReportPaper } from './ReportPaper';
import { keepStoreReport, planStoreReport, storeReportOf } from './storeReport';

const MISSING = zh({
  ended: { title: '报告已过期', text: '报告链接只在 7 天内有效，请让商家重新生成二维码' },
  unknown: { title: '报告不存在', text: '这份报告可能已被商家撤销，请让商家重新生成二维码' },
});

/** The report that a store's mirror has made of the user: from its link, or from their archive. */
export function StoreReportScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { token = '' } = useSafeSearchParams<'/store-report'>();
  const report = useResource(storeReportOf(token));
  const { nickname, real_name: realName } = useProfile().data ?? {};
  const keep = useWrite(
    async (isOfOther: boolean) => {
      await keepStoreReport(token, { isOfOther });
      showToast({
        kind: 'success',
        title: t('已存入生命档案'),
        text: t('这份门店报告已存进「生命档案 · 健康报告」，可随时回看。'),
      });
    },
    { onFailure: (reason) => showAlert(t('无法存档'), t(reason)) },
  );

  const isNamedAsMine = (name = '') => !name || [nickname, realName].includes(name);
  const keepAsTold = (name = '') => {
    if (isNamedAsMine(name)) return keep.run(false);
    showAlert(
      tpl(t, '这是「{name}」的报告', { name }),
      t('是你本人的报告吗？别人的也可以存，调养建议不会照着它来。'),
      [
        { text: t('取消'), style: 'cancel' },
        { text: t('是别人的，也存下来'), onPress: () => void keep.run(true) },
        { text: t('是我本人'), onPress: () => void keep.run(false) },
      ],
    );
  };
  const plan = useWrite(
    async () => {
      const { startDate } = await planStoreReport(token);
      showToast({
        kind: 'success',
        title: t('已放进日历'),
        text: t('照报告排了一周，做到一项打一次卡。'),
      });
      router.push('/cultivation', { date: startDate });
    },
    { onFailure: (reason) => showAlert(t('没能排进日历'), t(reason)) },
  );

  const ask = (...said: (string | undefined)[]) => {
    const question = t('请提炼主要结论、需要重点关注的地方，并给出接下来 1-3 个月可执行的调理建议。');
    const lines = [t('这份门店康养报告请帮我解读：'), ...said, question];
    router.push('/chat', { message: writtenByApp(lines.filter(Boolean).join('\n')) });
  };
  return (
    <Screen scrollable safeAreaEdges={['top', 'left', 'right']}>
      <PageHeader title={t('门店康养报告')} />
      <Loaded resource={report} waiting="正在打开报告…">
        {(opened) => {
          if ('missing' in opened) {
            const { title, text } = MISSING[opened.missing];
            return (
              <Notice icon="document-text-outline" title={t(title)} text={t(text)}>
                <ScanAgain />
              </Notice>
            );
          }
          const { html, isKept, name, summary, details, hasPlan } = opened;
          // A plan is made for the user, by what the user cannot have.
          const isOfOther = opened.isOfOther ?? !isNamedAsMine(name);
          return (
            <View style={styles.fill}>
              <ReportPaper html={html} title={t('门店康养报告')} />
              <FootBar>
                {!isKept && (
                  <FootShare>
                    <Button label={t('保存至生命档案')} onPress={() => keepAsTold(name)} />
                  </FootShare>
                )}
                {isKept && !isOfOther && hasPlan && (
                  <FootShare>
                    <Button label={t('生成每日计划')} onPress={() => void plan.run()} />
                  </FootShare>
                )}
                {summary && (
                  <FootShare>
                    <Button
                      kind="quiet"
                      label={t('AI解读')}
                      onPress={() =>
                        ask(
                          isOfOther && name ? tpl(t, '这是「{name}」的报告', { name }) : '',
                          summary,
                          details,
                        )
                      }
                    />
                  </FootShare>
                )}
              </FootBar>
            </View>
          );
        }}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
