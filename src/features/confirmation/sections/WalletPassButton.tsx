/*
 * Shows a card whose button adds the order's pass to the wallet. A truthy answer from
 * `WalletPass.add` hides the whole card; a falsy one leaves the button for another try.
 */
import { useState } from 'react';
import { AddPassButton } from '@/components/button/AddPassButton';
import { Card } from '@/components/wrappers/Card';
import { WalletPass } from '@/platform/WalletPass';
import type { Confirmation } from '../Confirmation';

/** Puts the order into the phone's wallet, once. */
export function WalletPassButton({ order }: Confirmation) {
  const [isAdded, setAdded] = useState(false);
  if (isAdded) return null;
  return (
    <Card testID="walletPass">
      <AddPassButton
        addPass={async () => setAdded(await WalletPass.add(order.applePassUrl))}
        testID="btnWalletPass"
      />
    </Card>
  );
}
