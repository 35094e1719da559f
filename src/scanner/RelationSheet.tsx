import { ActivityIndicator } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { INVITE_RELATIONS } from '@/core/profiles/relations';
import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';

type RelationSheetProps = {
  open: boolean;
  isJoining: boolean;
  onChoose: (relation: string) => void;
  onCancel: () => void;
};

/** Before one joins a family's archive. */
export function RelationSheet({ open, isJoining, onChoose, onCancel }: RelationSheetProps) {
  const { t } = useSettings();
  const cancel = () => {
    if (!isJoining) onCancel();
  };
  return (
    <Sheet open={open} title={t('加入家庭健康档案')} icon="people-outline" onClose={cancel}>
      <Text size={14} tone="sub">
        {t('请选择您与邀请人的关系。加入后仅共享姓名与关系，生日及健康数据默认不共享。')}
      </Text>
      <Choices
        label={t('您与邀请人的关系')}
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
