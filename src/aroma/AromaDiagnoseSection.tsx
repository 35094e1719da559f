/*
 * Lets somebody tick what troubles them today and asks the server for a diagnosis of it. The ticks
 * live here as one flat list of symptom names, whichever organ group they come from. A press on
 * the button sends that list through diagnoseAroma, and the answer is drawn underneath by
 * ScentDiagnosis. An empty list may be sent too: the button then offers a diagnosis by
 * constitution instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { toggled } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { TintedBadge, TintedChip } from '@/core/screen/marks/elementParts';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { tpl } from '@/i18n/tpl';

import { diagnoseAroma } from './aromaApi';
import type { AromaDiagnosis, AromaSymptomGroup } from './aromaRecords';
import { ScentDiagnosis } from './ScentDiagnosis';

/**
 * The alert in toggle spells out this 6 in its text, so the two have to change together.
 */
const MOST_SYMPTOMS = 6;
/**
 * How many organ groups show while folded. With two groups or fewer there is nothing to unfold,
 * and the link is left out.
 */
const FOLDED = 2;

/** Finds the scent that answers to what troubles somebody today, or else to how they are. */
export function AromaDiagnoseSection({ groups }: { groups: readonly AromaSymptomGroup[] }) {
  const { t } = useSettings();
  const [isOpen, setIsOpen] = useState(false);
  const [symptoms, setSymptoms] = useState<string[]>([]);
  const [diagnosis, setDiagnosis] = useState<AromaDiagnosis>();
  // The diagnosis is set after the request has succeeded, so a failed attempt leaves the previous
  // answer on screen and shows the reason in an alert.
  const handleDiagnose = useWrite(async () => setDiagnosis(await diagnoseAroma(symptoms)), {
    otherwise: '网络异常，请稍后重试',
    onFailure: (reason) => showAlert(t('辨证失败'), t(reason)),
  });
  // The limit holds for additions alone. With six ticked, a seventh is refused and the list stays
  // as it was, while a tap on one of the six still goes through and unticks it.
  const toggle = (symptom: string) => {
    if (!symptoms.includes(symptom) && symptoms.length >= MOST_SYMPTOMS) {
      return showAlert(t('提示'), t('症状至多选 6 项，抓主证即可'));
    }
    setSymptoms(toggled(symptoms, symptom));
  };
  // Folding hides groups but drops no ticks: a symptom chosen in a hidden group still counts in
  // the button's label and is still sent.
  return (
    <Pane>
      <View>
        <Text role="heading" size="heading" weight="700">
          {t('气味辨证')}
        </Text>
        <Text size="detail" tone="sub">
          {t('五气入鼻，藏于心肺——勾选今日不适，为你辨脏腑之气、组君臣佐使之方')}
        </Text>
      </View>
      {(isOpen ? groups : groups.slice(0, FOLDED)).map(({ organ, element, items }) => (
        <View key={organ} role="group" aria-label={t(organ)} style={styles.group}>
          <TintedBadge element={element}>{tpl(t, '{organ}系', { organ: t(organ) })}</TintedBadge>
          <View style={styles.chips}>
            {items.map((item) => (
              <TintedChip
                key={item}
                several
                label={item}
                element={element}
                isChosen={symptoms.includes(item)}
                onPress={() => toggle(item)}
              />
            ))}
          </View>
        </View>
      ))}
      {groups.length > FOLDED && (
        <TextLink
          size="detail"
          label={isOpen ? t('收起症状 ▲') : t('展开心/脾/肺/肾系症状 ▼')}
          onPress={() => setIsOpen(!isOpen)}
        />
      )}
      <Button
        icon="leaf-outline"
        label={
          symptoms.length > 0
            ? tpl(t, '闻息辨证（已选{n}症）', { n: symptoms.length })
            : t('按体质与精气神辨证')
        }
        busy={handleDiagnose.isBusy}
        onPress={handleDiagnose.run}
      />
      {diagnosis && <ScentDiagnosis diagnosis={diagnosis} groups={groups} />}
    </Pane>
  );
}

const styles = StyleSheet.create({
  group: { gap: 2 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
});
