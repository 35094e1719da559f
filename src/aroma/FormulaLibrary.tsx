import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fmtDate } from '@/almanac/calendarDays';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { TintedBadge } from '@/core/screen/marks/elementParts';
import { page } from '@/core/screen/page';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { apart } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import { deleteAromaFormula, FORMULAS } from './aromaApi';
import type { AromaFormula } from './aromaRecords';
import { BlendBody } from './BlendBody';

const dayOf = ({ createdAt }: AromaFormula) => fmtDate(new Date(createdAt));

const SHOWN_FIRST = 10;

/** The blends that somebody has kept. */
export function FormulaLibrary({ formulas }: { formulas: readonly AromaFormula[] }) {
  const { t, palette } = useSettings();
  const [openId, setOpenId] = useState<string>();
  const [shown, setShown] = useState<AromaFormula>();
  const [isWhole, setIsWhole] = useState(false);
  const erase = useWrite(
    async ({ id }: AromaFormula) => {
      await deleteAromaFormula(id);
      setOpenId((open) => (open === id ? undefined : open));
    },
    {
      stale: [FORMULAS],
      otherwise: '网络异常',
      onFailure: (reason) => showAlert(t('删除失败'), t(reason)),
    },
  );
  const remove = (formula: AromaFormula) =>
    showAlert(t('删除香方'), tpl(t, '确定删除「{name}」吗？', { name: formula.name }), [
      { text: t('取消'), style: 'cancel' },
      { text: t('删除'), style: 'destructive', onPress: () => void erase.run(formula) },
    ]);
  const open = (formula: AromaFormula) => {
    setShown(formula);
    setOpenId(formula.id);
  };
  return (
    <>
      {formulas.length > 0 && (
        <View style={page.section}>
          <View style={styles.line}>
            <Icon name="bookmark-outline" size={20} tone="primaryDeep" />
            <Text role="heading" size="heading" weight="700" style={styles.words}>
              {t('我的香方')}
            </Text>
            <Text size="note" tone="sub">
              {tpl(t, '{n} 支', { n: formulas.length })}
            </Text>
          </View>
          {formulas.slice(0, isWhole ? undefined : SHOWN_FIRST).map((formula) => (
            <View
              key={formula.id}
              style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}
            >
              <Touch onPress={() => open(formula)} style={styles.open}>
                <Icon name="flask-outline" size={22} tone="primaryDeep" />
                <View style={styles.words}>
                  <Text weight="600">{formula.name}</Text>
                  <Text size="note" tone="sub">
                    {formula.purposeLabel && `${formula.purposeLabel} · `}
                    {apart(
                      t,
                      formula.blend.oils.map(({ name }) => t(name)),
                    )}
                  </Text>
                  <Text size="mark" tone="sub">
                    {dayOf(formula)}
                  </Text>
                </View>
              </Touch>
              <IconButton
                icon="trash-outline"
                label={tpl(t, '删除{name}', { name: formula.name })}
                onPress={() => remove(formula)}
              />
            </View>
          ))}
          {!isWhole && formulas.length > SHOWN_FIRST && (
            <Button kind="quiet" label={t('查看全部')} onPress={() => setIsWhole(true)} />
          )}
        </View>
      )}
      {shown && (
        <Sheet hasFoot open={openId === shown.id} title={shown.name} onClose={() => setOpenId(undefined)}>
          <SheetContent>
            <FormulaDetails formula={shown} />
          </SheetContent>
          <SheetFoot>
            <View style={styles.line}>
              <View style={styles.words}>
                <Button kind="quiet" label={t('关闭')} onPress={() => setOpenId(undefined)} />
              </View>
              <View style={styles.words}>
                <Button kind="danger" label={t('删除此方')} onPress={() => remove(shown)} />
              </View>
            </View>
          </SheetFoot>
        </Sheet>
      )}
    </>
  );
}

function FormulaDetails({ formula }: { formula: AromaFormula }) {
  const { t } = useSettings();
  const { purposeType, purposeLabel, blend } = formula;
  return (
    <>
      <View style={styles.badges}>
        {purposeType === 'health' ? (
          <TintedBadge element="木">{t('按健康调香')}</TintedBadge>
        ) : (
          <TintedBadge>{t('按场景调香')}</TintedBadge>
        )}
        {!!purposeLabel && <TintedBadge element="土">{purposeLabel}</TintedBadge>}
        <TintedBadge element={blend.element}>{tpl(t, '{el}行主调', { el: t(blend.element) })}</TintedBadge>
      </View>
      <Text size="note" tone="sub">
        {tpl(t, '{date} 收藏 · 原方「{name}」', { date: dayOf(formula), name: t(blend.name) })}
      </Text>
      <BlendBody blend={blend} />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingEnd: 14,
    borderRadius: 18,
    borderWidth: 1,
  },
  open: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
});
