import { useEffect, useEffectEvent, useRef } from 'react';

import { useAuth } from '@/core/session/AuthProvider';

/** Reports once that the first session check has ended, and lets the first screen draw before. */
export function AppInitializer({ onReady }: { onReady: () => void }) {
  const { loading } = useAuth();
  const reported = useRef(false);
  const report = useEffectEvent(() => {
    if (reported.current) return;
    reported.current = true;
    onReady();
  });
  useEffect(() => {
    if (loading) return;
    const timer = setTimeout(report, 50);
    return () => clearTimeout(timer);
  }, [loading]);
  return null;
}
