import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { FootBar, FootShare } from '@/core/screen/frame/FootBar';
import { zh } from '@/i18n/zh';

type MeasureFooterProps = { onPress: () => void; label?: string; testID?: string };

/** The one thing to do on a page of the archive. */
export function MeasureFooter({
  onPress,
  label = zh('开始测量'),
  testID = 'measure-footer-btn',
}: MeasureFooterProps) {
  const { t } = useSettings();
  return (
    <FootBar>
      <FootShare>
        <Button testID={testID} label={t(label)} onPress={onPress} />
      </FootShare>
    </FootBar>
  );
}
