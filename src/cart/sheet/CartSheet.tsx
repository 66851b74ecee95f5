import { useState } from 'react';

import type { SavedAddress } from '@/core/records/savedAddress';
import { useHolder } from '@/core/session/holder';

import { useReturnedAddress } from '../address/useReturnedAddress';
import { Checkout } from './Checkout';
import type { CloseCart, MenuTerms } from './menuTerms';

interface CartSheetProps extends MenuTerms {
  open: boolean;
  onClose: CloseCart;
  /** The sheet wants to be open again: the customer returned with an address. */
  onOpen: () => void;
}

/**
 * The cart of one business, up to the order. It stands on the screen of the business's menu. The cart
 * is the phone's, but all else begins anew with each user.
 */
export const MenuCartSheet = (props: CartSheetProps) => <CartSheet key={useHolder()} {...props} />;

function CartSheet({ open, onClose, onOpen, ...menu }: CartSheetProps) {
  // Each opening begins anew; the last one stays while its sheet slides away.
  const [openings, setOpenings] = useState(0);
  const [wasOpen, setWasOpen] = useState(false);
  const [returned, setReturned] = useState<SavedAddress | null>(null);
  if (open !== wasOpen) {
    setWasOpen(open);
    if (open) setOpenings(openings + 1);
    else setReturned(null);
  }
  useReturnedAddress((address) => {
    setReturned(address);
    onOpen();
  });
  return openings ? (
    <Checkout key={openings} open={open} onClose={onClose} returned={returned} menu={menu} />
  ) : null;
}
