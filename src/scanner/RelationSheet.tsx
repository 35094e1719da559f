import { ActivityIndicator } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { INVITE_RELATIONS } from '@/core/profiles/relations';
import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

type RelationSheetProps = {
  /** Whose family it is; without one the sheet is closed. */
  inviterName: string | undefined;
  isJoining: boolean;
  onChoose: (relation: string) => void;
  onCancel: () => void;
};

/** Before one joins a family's archive. */
export function RelationSheet({ inviterName, isJoining, onChoose, onCancel }: RelationSheetProps) {
  const { t } = useSettings();
  const cancel = () => {
    if (!isJoining) onCancel();
  };
  const name = inviterName ?? '';
  return (
    <Sheet
      open={!!inviterName}
      title={tpl(t, '加入{name}的家庭', { name })}
      icon="people-outline"
      onClose={cancel}
    >
      <Text size="heading" weight="600">
        {tpl(t, '您是{name}的什么人？', { name })}
      </Text>
      <Text size="body" tone="sub">
        {tpl(
          t,
          '例如选「妈妈」，就是说您是{name}的妈妈。加入后对方看得到您的称呼和关系；健康数据按您在「数据与隐私」里的选择开放。',
          {
            name,
          },
        )}
      </Text>
      <Choices
        label={tpl(t, '您是{name}的什么人？', { name })}
        options={INVITE_RELATIONS}
        nameOf={t}
        isChosen={() => false}
        onChoose={(relation) => {
          if (!isJoining) onChoose(relation);
        }}
      />
      {isJoining ? <ActivityIndicator /> : <Button kind="quiet" label={t('取消')} onPress={cancel} />}
    </Sheet>
  );
}
