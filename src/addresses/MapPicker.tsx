import { useRef } from 'react';

import type { Position } from '@/platform/position';

import { reverseGeocode } from './geocoding';
import { PinMap } from './PinMap';

interface Props {
  lat?: number;
  lon?: number;
  /** Gets each picked point, and its address in English; an empty text when nobody knows it. */
  onSelect?: (lat: number, lon: number, address: string) => void;
}

// No screen calls what follows yet.

/** A map to pick a point on, for any host. Another starting point begins anew. */
export function MapPicker({ lat = 36.19, lon = 44.01, onSelect }: Props) {
  const start = { latitude: lat, longitude: lon };
  const latest = useRef<Position>(null);
  async function report(picked: Position) {
    latest.current = picked;
    const address = await reverseGeocode(picked, 'en');
    if (latest.current === picked) onSelect?.(picked.latitude, picked.longitude, address);
  }
  return (
    <PinMap
      key={`${lat} ${lon}`}
      label="Pick Location"
      position={start}
      draggable
      onPick={report}
    />
  );
}
