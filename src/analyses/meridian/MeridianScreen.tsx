/*
 * Loads the meridian record and lays its parts out as cards in one scrolling column. Loaded takes
 * charge of the request; a missing record leads to NeverExamined, a present one is split up so
 * that each card gets just its own part. The sources come first, then the current meridian and the
 * bars, with reading and acupoints inside Further.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { Further } from '@/core/screen/frame/Further';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';

import { NeverExamined } from '../NeverExamined';
import { AcupointsCard, MeridianReadingCard } from './MeridianAdvice';
import { CurrentMeridianCard, MeridianBarsCard } from './MeridianBars';
import { MERIDIANS } from './meridianApi';
import { MeridianSourcesCard } from './MeridianSourcesCard';

/** The twelve meridians as they are in the present double-hour. */
export function MeridianScreen() {
  const { t } = useSettings();
  const meridians = useResource(MERIDIANS);
  // The service may answer null, which isEmpty catches; the check of data inside the function also
  // narrows the type for the lines below. Sources are optional, and an empty list of acupoints
  // drops its whole card, title included.
  return (
    <Screen scrollable>
      <PageHeader title={t('经络穴位')} />
      <Loaded resource={meridians} isEmpty={(data) => !data} empty={<NeverExamined />}>
        {(data) =>
          data && (
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={page.column}>
              {data.dataSources && <MeridianSourcesCard {...data.dataSources} />}
              <CurrentMeridianCard current={data.current} />
              <MeridianBarsCard meridians={data.meridians} />
              <Further>
                <MeridianReadingCard reading={data.meridianReading} />
                {data.keyAcupoints.length > 0 && <AcupointsCard points={data.keyAcupoints} />}
                <Text size="note" tone="sub" style={styles.foot}>
                  {t('* 经络能量数据仅供养生参考，不构成医疗诊断 *')}
                </Text>
              </Further>
            </ScrollView>
          )
        }
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({ foot: { textAlign: 'center' } });
