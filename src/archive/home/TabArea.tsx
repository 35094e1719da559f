import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { SELF } from '@/core/profiles/lifeRecords';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Notice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { tpl } from '@/i18n/tpl';

import { GeographyTab } from '../earth/GeographyTab';
import { AstronomyTab } from '../heaven/AstronomyTab';
import { PersonTab } from '../person/PersonTab';
import { ArchiveOwner } from '../sections/whose';

import type { SubTab } from './SubTabs';

/** Whether the archive of the chosen person can be seen. */
export type Access = 'open' | 'locked' | 'failed';

type TabAreaProps = {
  access: Access;
  active: SubTab;
  memberId: string;
  name: string;
  gender: string | undefined;
  refreshKey: number;
  vitalsAnchorRef: ComponentProps<typeof View>['ref'];
};

export function TabArea({
  access,
  active,
  memberId,
  name,
  gender,
  refreshKey,
  vitalsAnchorRef,
}: TabAreaProps) {
  const { t } = useSettings();
  if (access === 'failed') {
    return (
      <Notice
        icon="cloud-offline-outline"
        title={t('档案数据暂不可用')}
        text={t('数据加载失败，请点上方「重试」或稍后再来')}
      />
    );
  }
  if (access === 'locked') {
    return (
      <Notice
        icon="lock-closed-outline"
        title={t('详细档案需本人授权')}
        text={tpl(t, '家庭成员「{name}」的天文运气、地理水土、心身人事等详细数据，需其本人授权后方可查看', {
          name: name || t('成员'),
        })}
      />
    );
  }
  // All three are there at once, so that they load together and keep what was opened in them.
  const bodies = {
    person: <PersonTab refreshKey={refreshKey} gender={gender} vitalsAnchorRef={vitalsAnchorRef} />,
    geography: <GeographyTab refreshKey={refreshKey} />,
    astronomy: <AstronomyTab refreshKey={refreshKey} />,
  };
  return (
    <ArchiveOwner key={memberId} value={{ memberId, isSelf: memberId === SELF, name }}>
      {Object.entries(bodies).map(([key, body]) => (
        <View key={key} style={[page.column, key !== active && styles.hidden]}>
          {body}
        </View>
      ))}
    </ArchiveOwner>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
