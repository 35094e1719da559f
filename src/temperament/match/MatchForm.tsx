import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Choices } from '@/core/form/Choices';
import { Field } from '@/core/form/Field';
import { Labelled } from '@/core/form/Labelled';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused, reasonOf } from '@/core/requests/callServer';
import { Button } from '@/core/screen/Button';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { joinMatch, type Matched, type MatchInvitation } from './matchApi';
import { MATCH_HOUR_OPTIONS, matchRequestOf, NO_HOUR, type MatchAnswers } from './matchAnswers';
import { PersonaCard } from './PersonaCard';

type MatchFormProps = {
  code: string;
  invitation: MatchInvitation;
  onJoined: (matched: Matched, name: string) => void;
};

const HOURS = [NO_HOUR, ...MATCH_HOUR_OPTIONS];

/** Who invites, and what the friend has to tell of themselves. */
export function MatchForm({ code, invitation, onJoined }: MatchFormProps) {
  const { t } = useSettings();
  const [answers, setAnswers] = useState<MatchAnswers>({ name: '', year: '', month: '', day: '' });
  const { creatorName, creatorSnapshot } = invitation;
  const digits = (field: 'year' | 'month' | 'day') => (text: string) =>
    setAnswers({ ...answers, [field]: text.replace(/\D/g, '') });

  const join = async () => {
    const request = matchRequestOf(answers);
    if (typeof request === 'string') return showAlert(t('提示'), t(request));
    try {
      onJoined(await joinMatch(code, request), request.name);
    } catch (error) {
      showAlert(t('配对失败'), t(isRefused(error) ? reasonOf(error, '配对失败') : '网络异常，请稍后重试'));
    }
  };

  return (
    <>
      <View style={styles.head}>
        <Text role="heading" size="title" weight="800" style={styles.centred}>
          {tpl(t, '「{name}」邀你共测五行契合', { name: creatorName })}
        </Text>
        <Text size="body" tone="sub" style={styles.centred}>
          {t('填写你的生辰，看看二位气质相遇会碰撞出怎样的缘分')}
        </Text>
      </View>
      {creatorSnapshot && (
        <View style={styles.creator}>
          <PersonaCard name={creatorName} snapshot={creatorSnapshot} tone="gold" />
        </View>
      )}
      <Plaque title={t('你的信息')} icon="person-outline" style={styles.form}>
        <Field
          label={t('称呼')}
          placeholder={t('怎么称呼你')}
          maxLength={20}
          value={answers.name}
          onChangeText={(name) => setAnswers({ ...answers, name })}
        />
        <Labelled label={t('出生日期（公历）')}>
          <View style={styles.date}>
            <View style={styles.year}>
              <TextBox
                aria-label={t('年')}
                placeholder={t('年')}
                inputMode="numeric"
                maxLength={4}
                value={answers.year}
                onChangeText={digits('year')}
              />
            </View>
            <View style={styles.part}>
              <TextBox
                aria-label={t('月')}
                placeholder={t('月')}
                inputMode="numeric"
                maxLength={2}
                value={answers.month}
                onChangeText={digits('month')}
              />
            </View>
            <View style={styles.part}>
              <TextBox
                aria-label={t('日')}
                placeholder={t('日')}
                inputMode="numeric"
                maxLength={2}
                value={answers.day}
                onChangeText={digits('day')}
              />
            </View>
          </View>
        </Labelled>
        <Labelled label={t('出生时辰（选填，更精准）')}>
          <Choices
            options={HOURS}
            nameOf={({ label, hour }) => (hour === undefined ? t(label) : label.split(' ').map(t).join(' '))}
            isChosen={({ hour }) => hour === answers.hour}
            onChoose={({ hour }) => setAnswers({ ...answers, hour })}
          />
        </Labelled>
      </Plaque>
      <Button icon="sparkles" label={t('开始配对')} onPress={join} />
    </>
  );
}

const styles = StyleSheet.create({
  head: { gap: 6, marginTop: 10 },
  centred: { textAlign: 'center' },
  creator: { flexDirection: 'row', alignSelf: 'center', width: '72%', maxWidth: 300 },
  form: { gap: 16 },
  date: { flexDirection: 'row', gap: 10 },
  year: { flex: 1.5 },
  part: { flex: 1 },
});
