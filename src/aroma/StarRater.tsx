import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { reasonOf } from '@/core/requests/callServer';
import { Icon } from '@/core/screen/Icon';
import { Announced } from '@/core/screen/Announced';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { tpl } from '@/i18n/tpl';

import { sendAromaFeedback } from './aromaApi';

const STARS = [1, 2, 3, 4, 5];

/** Takes one rating of an oil. One that did not arrive can be given again. */
export function StarRater({ oilId }: { oilId: string }) {
  const { t, palette } = useSettings();
  const [rating, setRating] = useState(0);
  const handleAromaFeedback = async (stars: number) => {
    if (rating) return;
    setRating(stars);
    try {
      await sendAromaFeedback(oilId, stars);
    } catch (error) {
      setRating(0);
      showAlert(t('反馈未记录'), t(reasonOf(error, '网络异常')));
    }
  };
  return (
    <View style={styles.line}>
      <Announced isStanding size="note" tone="sub">
        {rating ? t('已记录') : t('疗效')}
      </Announced>
      {STARS.map((stars) => (
        <Touch
          key={stars}
          aria-label={tpl(t, '{n} 颗星', { n: stars })}
          onPress={() => void handleAromaFeedback(stars)}
          style={styles.star}
        >
          <Icon
            name={stars <= rating ? 'star' : 'star-outline'}
            size={17}
            color={stars <= rating ? PAINT.gold : palette.dim}
          />
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  star: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
