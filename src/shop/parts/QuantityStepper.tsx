import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { IconButton } from '@/core/screen/IconButton';
import { Announced } from '@/core/screen/Announced';

type QuantityStepperProps = {
  quantity: number;
  stock: number | undefined;
  onChange: (quantity: number) => void;
};

/** At least one, and no more than there are. */
export function QuantityStepper({ quantity, stock = 1, onChange }: QuantityStepperProps) {
  const { palette, t } = useSettings();
  return (
    <View
      role="group"
      aria-label={t('数量')}
      style={[styles.stepper, { backgroundColor: palette.primaryLight }]}
    >
      <IconButton
        icon="remove"
        label={t('减少')}
        disabled={quantity <= 1}
        onPress={() => onChange(Math.max(1, quantity - 1))}
      />
      <Announced isStanding size="heading" weight="700" style={styles.quantity}>
        {quantity}
      </Announced>
      <IconButton
        icon="add"
        label={t('增加')}
        disabled={quantity >= Math.max(1, stock)}
        onPress={() => onChange(Math.min(Math.max(1, stock), quantity + 1))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderRadius: 24,
  },
  quantity: { minWidth: 34, textAlign: 'center' },
});
