import { StyleSheet, View } from 'react-native';

import type { QuickFeatureId } from '@/chat/conversation/chatMessage';
import type { InnateBirthChart } from '@/reckoning/innate/innateChart';
import type { LuckToday } from '@/reckoning/luck/luckToday';

import { FULL_WIDTH } from '../fullWidth';

import { FeatureData } from './FeatureData';
import type { ConstitutionResult } from './featureRecords';
import { InnateCard } from './InnateCard';
import { InquiryHub } from './InquiryHub';
import { LuckCard } from './LuckCard';
import { MirrorIntro } from './MirrorIntro';
import { TemperamentCard } from './TemperamentCard';

const FEATURES = {
  1: () => <InquiryHub />,
  2: () => (
    <FeatureData<ConstitutionResult>
      path="/life-archive/constitution"
      record="constitution"
      signedOut="请先登录后查看五行气质"
    >
      {(data) => <TemperamentCard {...data} />}
    </FeatureData>
  ),
  3: () => <MirrorIntro />,
  4: () => (
    <FeatureData<LuckToday> path="/luck/today" record="luck" signedOut="请先登录后查看">
      {(data) => <LuckCard {...data} />}
    </FeatureData>
  ),
  5: () => (
    <FeatureData<InnateBirthChart>
      path="/innate/profile"
      record="innateConstitution"
      signedOut="请先登录后查看天生气质"
      incomplete="请先补全个人档案后查看"
    >
      {(data) => <InnateCard {...data} />}
    </FeatureData>
  ),
} satisfies Record<QuickFeatureId, () => React.ReactNode>;

/** A feature in short, with the way to its own screen. */
export const QuickFeatureCard = ({ featureId }: { featureId: QuickFeatureId }) => (
  <View style={styles.card}>{FEATURES[featureId]()}</View>
);

const styles = StyleSheet.create({ card: { ...FULL_WIDTH, gap: 12 } });
