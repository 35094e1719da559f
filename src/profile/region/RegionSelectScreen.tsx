import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { prefetch } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';

import { useLevels } from '../useLevels';
import { composeValue } from './composeValue';
import { RegionList } from './RegionList';
import { regionsAt, type RegionItem, type RegionLevel } from './regionsApi';
import { setRegionSelection, targetOf } from './regionSelection';
import { RegionStart } from './RegionStart';

const CHINA = '中国';
const UNNAMED_CITY = '市辖区';

/** From the countries down to a county: the place goes to whichever screen asked. */
export function RegionSelectScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const target = targetOf(useSafeSearchParams<'/region-select'>().target);
  const { level, enter, goBack } = useLevels<RegionLevel>({ kind: 'countries' });
  const regions = useResource(regionsAt(level));
  const [isLookingAhead, setIsLookingAhead] = useState(false);
  const shown = useRef<RegionLevel>(undefined);
  useEffect(() => {
    shown.current = level;
    return () => {
      shown.current = undefined;
    };
  }, [level]);

  const pick = (value: string) => {
    setRegionSelection(target, value);
    router.back();
  };

  /** A place with nothing below it is picked; else what lies below it opens. */
  const enterOrPick = async (next: RegionLevel, value: string) => {
    setIsLookingAhead(true);
    const below = await prefetch(regionsAt(next), null);
    setIsLookingAhead(false);
    // Whoever has gone back meanwhile wants something else.
    if (!below || shown.current !== level) return;
    if (!below.length) pick(value);
    else if (next.kind === 'cities' && below.length === 1 && below[0].name === UNNAMED_CITY) {
      enter({ kind: 'counties', province: next.province, city: UNNAMED_CITY });
    } else enter(next);
  };

  const choose = ({ name, hasDivisions }: RegionItem) => {
    if (isLookingAhead) return;
    switch (level.kind) {
      case 'countries':
        if (name === CHINA) return enter({ kind: 'provinces' });
        return hasDivisions ? enter({ kind: 'divisions', country: name }) : pick(name);
      case 'divisions':
        return pick(composeValue(level.country, name));
      case 'provinces':
        return void enterOrPick({ kind: 'cities', province: name }, name);
      case 'cities':
        return void enterOrPick(
          { kind: 'counties', province: level.province, city: name },
          composeValue(level.province, name),
        );
      case 'counties':
        return pick(composeValue(level.province, level.city, name));
    }
  };

  const leadsOn = ({ name, hasDivisions }: RegionItem) =>
    level.kind === 'provinces' || level.kind === 'cities' || name === CHINA || !!hasDivisions;

  return (
    <Screen scrollable>
      <PageHeader title={t('选择地区')} onBack={goBack} />
      <Loaded resource={regions} isEmpty={() => false}>
        {(items) => (
          <RegionList
            key={JSON.stringify(level)}
            items={items}
            leadsOn={leadsOn}
            onChoose={choose}
            head={
              level.kind === 'countries' && (
                <RegionStart
                  target={target}
                  onPick={pick}
                  onChina={() => choose({ name: CHINA, initial: 'Z' })}
                />
              )
            }
          />
        )}
      </Loaded>
      {isLookingAhead && (
        <View style={styles.ahead}>
          <ActivityIndicator />
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  ahead: { position: 'absolute', top: 64, left: 0, right: 0, pointerEvents: 'none' },
});
