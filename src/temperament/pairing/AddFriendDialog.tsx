/*
 * Collects a nickname and a type from the catalogue and saves them as a friend profile. Both
 * inputs live here as drafts, and the saved profile goes to the parent through onAdded. The parent
 * holds the open flag, so it also has to close the dialog after a save.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Choices } from '@/core/form/Choices';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';
import { addFriendProfile, type AvatarProfile } from '@/persona/avatarUnlocks';

import type { TemperamentTypeCard } from './pairingApi';

type AddFriendDialogProps = {
  open: boolean;
  catalog: readonly TemperamentTypeCard[];
  /**
   * Called only after a successful save; onClose isn't called then.
   */
  onAdded: (profile: AvatarProfile) => void;
  onClose: () => void;
};

/** Notes a friend and their type. */
export function AddFriendDialog({ open, catalog, onAdded, onClose }: AddFriendDialogProps) {
  const { t } = useSettings();
  const [name, setName] = useState('');
  // The code of the chosen type, blank until one is tapped.
  const [code, setCode] = useState('');

  const saveFriend = async () => {
    const profile = await addFriendProfile(name, code);
    // No profile means the input wasn't accepted. The dialog stays open with both drafts kept, so
    // the user can complete them.
    if (!profile) return showAlert(t('请填写昵称并选择好友气质'));
    // The component can stay mounted while closed, so the drafts are emptied by hand; otherwise
    // the next friend would start with this one's name and type. Cancelling doesn't pass here and
    // leaves them as they were.
    setName('');
    setCode('');
    onAdded(profile);
  };

  return (
    <Dialog isHeld open={open} label={t('添加好友档案')} onClose={onClose}>
      <Text role="heading" size="heading" weight="700">
        {t('添加好友档案')}
      </Text>
      <TextBox placeholder={t('好友昵称')} maxLength={16} value={name} onChangeText={setName} />
      <Text size="detail" weight="600" tone="sub">
        {t('选择好友气质')}
      </Text>
      <ScrollView style={styles.types}>
        <Choices
          label={t('选择好友气质')}
          options={catalog}
          nameOf={(type) => t(`${type.code}·${type.name}`)}
          isChosen={(type) => type.code === code}
          onChoose={(type) => setCode(type.code)}
        />
      </ScrollView>
      <ButtonRow>
        <Button kind="quiet" label={t('取消')} onPress={onClose} />
        <Button label={t('保存档案')} onPress={saveFriend} />
      </ButtonRow>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  types: { flexShrink: 1, maxHeight: 300 },
});
