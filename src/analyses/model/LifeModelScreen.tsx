import { ScrollView } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { Further } from '@/core/screen/frame/Further';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';

import { NeverExamined } from '../NeverExamined';
import { DataFlowCard } from './DataFlowCard';
import { FusionCard } from './FusionCard';
import { HeadlineCard } from './HeadlineCard';
import { EndowmentCard } from './EndowmentCard';
import { LIFE_MODEL } from './lifeModelApi';
import { TALENT_DIMENSIONS } from './modelTables';
import { ModelSources } from './ModelSources';
import { TalentCard } from './TalentCard';

/** The life index as it is built, one layer under the other. */
export function LifeModelScreen() {
  const { t } = useSettings();
  const model = useResource(LIFE_MODEL);
  return (
    <Screen scrollable>
      <PageHeader title={t('生命指数 · 量化模型')} />
      <Loaded
        resource={model}
        isEmpty={(data) => !data?.life_index || !data.jing_qi_shen}
        empty={<NeverExamined />}
      >
        {(data) =>
          data && (
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={page.column}>
              <HeadlineCard model={data} />
              <FusionCard model={data} />
              <Further>
                {TALENT_DIMENSIONS.map((dimension) => (
                  <TalentCard key={dimension.key} dimension={dimension} talent={data[dimension.key]} />
                ))}
                <EndowmentCard details={data.tian.details} />
                <DataFlowCard model={data} />
                <ModelSources classics={data.classics} />
              </Further>
            </ScrollView>
          )
        }
      </Loaded>
    </Screen>
  );
}
