import { useEffect, useEffectEvent, useState } from 'react';

import { useZezPoints } from '@/account/points/ZezPointsProvider';
import { serverNow } from '@/core/api/serverClock';
import { useAuth } from '@/core/session/AuthProvider';
import { useUserKey } from '@/core/session/userKey';

import type { Challenge } from '../challenge';
import type { FootballMatch } from '../matches/matchRecord';
import { readWholeId } from '../prediction';
import type { FinalDraw } from './finalDraw';
import { buildFinalReveal, canRevealFinalDraw, type FinalDrawRevealRecord } from './finalReveal';
import {
  buildMatchReveal,
  canRevealDraw,
  freshReveals,
  type MatchRevealRecord,
} from './matchReveal';
import { markRevealSeen, wasRevealSeen } from './seenReveals';

/**
 * The reveals that are open. One of a draw that has just begun opens by itself, once on each device;
 * a `busy` user is left alone until they have finished.
 */
export function useReveals(challenge: Challenge | undefined, busy: boolean) {
  const [matchReveal, setMatchReveal] = useState<MatchRevealRecord | null>(null);
  const [finalReveal, setFinalReveal] = useState<FinalDrawRevealRecord | null>(null);
  const { matches, draw } = challenge ?? {};
  const refreshAfterOwnWin = useOwnWinRefresh();
  const refreshAfterMissedWin = useEffectEvent(refreshAfterOwnWin);

  useEffect(() => {
    // On a phone the window that opens last covers all others, and the final draw goes first.
    if (!matches || matchReveal || finalReveal || busy) return;
    let current = true;
    (async () => {
      for (const reveal of freshReveals(matches, serverNow())) {
        const seen = await wasRevealSeen(reveal.key);
        if (!current) return;
        if (seen) continue;
        if (serverNow() < reveal.closesAt) return setMatchReveal(reveal);
        // Nothing is left of it to watch.
        if (!reveal.match.draw.isWinnerExposed) continue;
        markRevealSeen(reveal.key);
        refreshAfterMissedWin(reveal.match);
      }
    })();
    return () => {
      current = false;
    };
  }, [matches, matchReveal, finalReveal, busy]);

  useEffect(() => {
    if (!draw || finalReveal || busy || !canRevealFinalDraw(draw)) return;
    let current = true;
    wasRevealSeen(draw.reveal.key).then((seen) => {
      if (!current || seen) return;
      const reveal = buildFinalReveal(draw, serverNow());
      if (serverNow() < reveal.closesAt) setFinalReveal(reveal);
      else markRevealSeen(reveal.key);
    });
    return () => {
      current = false;
    };
  }, [draw, finalReveal, busy]);

  // The winner comes while the window is open, with a newer record of the same draw.
  const newestMatch = matches?.find(({ id }) => id !== null && id === matchReveal?.match.id);
  const isSameDraw = draw?.id === finalReveal?.draw.id;
  const newestDraw = isSameDraw ? draw : undefined;

  return {
    matchReveal: matchReveal && { ...matchReveal, match: newestMatch ?? matchReveal.match },
    finalReveal: finalReveal && { ...finalReveal, draw: newestDraw ?? finalReveal.draw },

    openMatchReveal(match: FootballMatch) {
      if (canRevealDraw(match)) setMatchReveal(buildMatchReveal(match, serverNow(), true));
    },
    openFinalDrawReveal(shown: FinalDraw) {
      if (canRevealFinalDraw(shown)) setFinalReveal(buildFinalReveal(shown, serverNow(), true));
    },

    closeMatchReveal() {
      if (!matchReveal) return;
      const match = newestMatch ?? matchReveal.match;
      // Without its winner, nobody has seen the draw. The newest record has another key when the draw
      // has gone on meanwhile.
      if (match.draw.isWinnerExposed) markRevealSeen(matchReveal.key, match.draw.reveal.key);
      refreshAfterOwnWin(match);
      setMatchReveal(null);
    },
    closeFinalReveal() {
      if (!finalReveal) return;
      markRevealSeen(finalReveal.key, (newestDraw ?? finalReveal.draw).reveal.key);
      setFinalReveal(null);
    },
  };
}

/** Whoever has won has more points now. */
function useOwnWinRefresh() {
  const userId = readWholeId(useUserKey());
  const { refreshUser } = useAuth();
  const { refreshZezPoints } = useZezPoints();
  return ({ draw: { winner } }: FootballMatch) => {
    if (userId === null || readWholeId(winner.userId) !== userId) return;
    void refreshZezPoints({ silent: true });
    void refreshUser({ silent: true });
  };
}
