import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import type { InquiryContext } from '../context/inquiryContext';
import { CheckRow } from '../look/CheckRow';
import { GlassCard } from '../look/GlassCard';
import { PrimaryBtn } from '../look/inquiryButtons';
import { DATA_SOURCE_COLORS } from '../look/inquiryPalette';

import { SourceHead } from '../look/SourceHead';

type SpacetimeStepProps = { context: InquiryContext; onContinue: () => void };

/** Under which sky the user is examined. The lines come as the service has put them. */
export function SpacetimeStep({ context, onContinue }: SpacetimeStepProps) {
  const { t } = useSettings();
  const { wuyun, jieqi, weather, astronomy } = context.spacetime;
  return (
    <>
      <GlassCard>
        <SourceHead title="您所处的时空环境" source="实时定位" color={DATA_SOURCE_COLORS.location} />
        <CheckRow
          done
          label="五运六气（当前时运）"
          detail={`${wuyun.year} ｜ 主气：${wuyun.zhuqi} ｜ 客气：${wuyun.keqi}`}
        />
        <CheckRow
          done
          label="时令节气"
          detail={`${jieqi.name}（第${jieqi.order}个节气）· ${jieqi.feature} ｜ 距${jieqi.next.name}：${jieqi.next.days}天`}
        />
        <CheckRow
          done
          label="天文气象（实时）"
          detail={`${weather.temperature} ｜ 湿度${weather.humidity} ｜ ${weather.wind} ｜ AQI ${weather.aqi}`}
        />
        <CheckRow
          done
          label="天文星象"
          detail={`月相：${astronomy.moonPhase} ｜ 星宿：${astronomy.constellation} ｜ 北斗指向：${astronomy.beidou}`}
        />
      </GlassCard>
      <GlassCard style={{ borderColor: DATA_SOURCE_COLORS.location }}>
        <SourceHead title="时空环境对您的潜在影响" />
        <Text size={14}>
          {t(context.profile.wuxing?.analysis ?? '完成出生信息填写后，可获得时空环境对您的个性化影响分析。')}
        </Text>
        <Text size={13} tone="sub">{`${t('节气提示：')}${t(jieqi.name)} · ${t(jieqi.feature)}`}</Text>
      </GlassCard>
      <PrimaryBtn label="确认，继续" onPress={onContinue} />
    </>
  );
}
