let isPairing = false;

/** While a ring is being paired, nobody else connects one. */
export const isRingPairingActive = () => isPairing;

export function setRingPairingActive(isActive: boolean) {
  isPairing = isActive;
}
