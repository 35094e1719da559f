/*
 * Shows the calendar, the weather and the sky under which the inquiry takes place, then what they
 * may mean for the user. The values come finished in `context.spacetime`; the work here is to take
 * composite texts apart, translate the pieces and put them together in the reader's language. The
 * weather is the one row that can be left undone, namely when its source is listed as degraded.
 * The step holds no state and hands control back through `onContinue`.
 */
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { pillarsIn } from '@/i18n/pillarWords';

import { degradedSources, type InquiryContext } from '../context/inquiryContext';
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
  // Asks the list of degraded sources rather than the weather values themselves, so the row does
  // not present values from a source that was unavailable.
  const isWeatherKnown = !degradedSources(context).includes('weather');
  return (
    <>
      <GlassCard>
        <SourceHead title="您所处的时空环境" source="实时定位" color={DATA_SOURCE_COLORS.location} />
        <CheckRow
          done
          label="五运六气（当前时运）"
          detail={tpl(t, '{year} ｜ 主气：{host} ｜ 客气：{guest}', {
            year: wuyun.year
              .split(' · ')
              .map((part) => t(pillarsIn(t, part)))
              .join(' · '),
            host: t(wuyun.zhuqi),
            guest: t(wuyun.keqi),
          })}
        />
        <CheckRow
          done
          label="时令节气"
          detail={tpl(t, '{term}（第{n}个节气）· {feature} ｜ 距{next}：{days}天', {
            term: t(jieqi.name),
            n: jieqi.order,
            feature: t(jieqi.feature),
            next: t(jieqi.next.name),
            days: jieqi.next.days,
          })}
        />
        <CheckRow
          done={isWeatherKnown}
          label="天文气象（实时）"
          detail={isWeatherKnown ? weatherIn(t, weather) : t('填写现居地后评定')}
        />
        <CheckRow
          done
          label="天文星象"
          detail={tpl(t, '月相：{moon} ｜ 星宿：{star} ｜ 北斗指向：{dipper}', {
            moon: t(astronomy.moonPhase),
            star: t(astronomy.constellation),
            dipper: t(astronomy.beidou),
          })}
        />
      </GlassCard>
      <GlassCard style={{ borderColor: DATA_SOURCE_COLORS.location }}>
        <SourceHead title="时空环境对您的潜在影响" />
        <Text size="body">
          {t(context.profile.wuxing?.analysis ?? '完成出生信息填写后，可获得时空环境对您的个性化影响分析。')}
        </Text>
        <Text size="detail" tone="sub">{`${t('节气提示：')}${t(jieqi.name)} · ${t(jieqi.feature)}`}</Text>
      </GlassCard>
      <PrimaryBtn label="确认，继续" onPress={onContinue} />
    </>
  );
}

/**
 * Temperature and humidity go in as they are; wind and AQI are replaced after the spread, so the
 * order of the properties matters. The AQI text is translated word by word: "42 优" is looked up as
 * "42" and "优", which spares an entry for each number.
 */
const weatherIn = (t: (text: string) => string, weather: InquiryContext['spacetime']['weather']) =>
  tpl(t, '{temperature} ｜ 湿度{humidity} ｜ {wind} ｜ AQI {aqi}', {
    ...weather,
    wind: windIn(t, String(weather.wind)),
    aqi: String(weather.aqi)
      .split(' ')
      .map((part) => t(part))
      .join(' '),
  });

/** Such as "西北风2级". */
const windIn = (t: (text: string) => string, text: string) => {
  // "西北风2级" gives "西北风" and "2", so that only the name of the wind needs a translation. The
  // pattern wants a single whole number: "东风3-4级" does not match, the empty array leaves `wind`
  // undefined, and the text is translated as a whole.
  const [, wind, force] = /^(\D+)(\d+)级$/.exec(text) ?? [];
  return wind ? tpl(t, '{wind}{force}级', { wind: t(wind), force }) : t(text);
};
