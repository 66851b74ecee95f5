import { useState } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { Photo } from '@/kit/Photo';
import { Sheet } from '@/kit/Sheet';
import { ZEZ_COLORS } from '@/kit/theme';
import { useFrameSize } from '@/platform/useFrameSize';

interface Props {
  /** The picture's address; null while there is nothing to look at. */
  address: string | null;
  onClose: () => void;
}

/** A picture large enough to read an invoice on it. */
export function ImagePreview({ address, onClose }: Props) {
  const text = useText();
  // It is still seen while the sheet fades away.
  const [shown, setShown] = useState(address);
  if (address && address !== shown) setShown(address);
  const height = useFrameSize().height * 0.72;
  return (
    <Sheet
      open={!!address}
      onClose={onClose}
      label={text('delivery.tapToEnlarge')}
      closeLabel={text('common.close')}
    >
      <Photo
        source={shown}
        fit="contain"
        style={{ height: height - 52, backgroundColor: ZEZ_COLORS.card }}
      />
    </Sheet>
  );
}
