import { useSettings } from '@/core/preferences/SettingsProvider';
import { useSessionToken } from '@/core/session/useSessionToken';
import { trackSignal } from '@/core/telemetry/signals';
import { PosterSheet } from '@/reckoning/look/PosterSheet';

import type { InnateBirthChart } from './innateChart';
import { InnatePoster } from './InnatePoster';
import { innateShareText } from './innateWords';
import { PairingSection, type usePairing } from './pairing';

type InnateShareSheetProps = {
  reading: InnateBirthChart;
  /** Of the picture, from the top down. */
  colors: readonly [string, string];
  open: boolean;
  onClose: () => void;
  pairing: ReturnType<typeof usePairing>;
};

/** The innate type to be passed on: as a picture, in words, or as an invitation to compare. */
export function InnateShareSheet({ reading, colors, open, onClose, pairing }: InnateShareSheetProps) {
  const { t } = useSettings();
  const token = useSessionToken();
  const { code } = reading.innateConstitution;
  const told = (feature: 'innate_save_card' | 'innate_share_card') =>
    trackSignal('quick_feature', { feature, code }, token);
  return (
    <PosterSheet
      open={open}
      label={t('分享命理卡')}
      name="innate"
      message={innateShareText(t, reading)}
      saved={t('先天命理卡图片已保存，快去分享给好友吧')}
      copied={{ title: t('命理卡已复制'), text: t('粘贴到微信/朋友圈即可分享你的先天命理卡') }}
      poster={<InnatePoster reading={reading} colors={colors} />}
      onSaved={() => told('innate_save_card')}
      onShared={() => told('innate_share_card')}
      onClose={onClose}
    >
      <PairingSection
        link={pairing.link}
        isPairing={pairing.isPairing}
        onPair={() => pairing.pair(reading)}
      />
    </PosterSheet>
  );
}
