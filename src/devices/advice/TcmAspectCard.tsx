import { Fold } from '@/core/screen/press/Fold';
import { Text } from '@/core/screen/Text';

import type { TcmAspect } from './adviceRecords';

export const TcmAspectCard = ({ aspect }: { aspect: TcmAspect }) => (
  <Fold icon="medkit-outline" title={aspect.title} summary={aspect.summary}>
    <Text size="body">{aspect.detail}</Text>
  </Fold>
);
