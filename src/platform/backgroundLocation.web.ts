/*
 * Answers each question about background location with no, so that callers need no case of their
 * own for the web. Defining or stopping a task quietly does nothing.
 */
import type { TrackingNotice } from './backgroundLocation';
import type { Steps } from './location';
import type { PositionFix } from './position';

export type { TrackingNotice };

/** A page knows where it is only while it is open. */
export const offersBackgroundLocation = false;

export const mayLocateInBackground = async () => false;

export const askToLocateInBackground = async () => false;

export const canAskToLocateInBackground = async () => false;

export function defineLocationTask(_: string, __: (fixes: PositionFix[]) => Promise<void>) {}

export const isLocationTaskRunning = async (_: string) => false;

/**
 * Rejects instead of throwing, so a caller's `catch` on the promise gets it.
 */
export const startLocationTask = (_: string, __: Steps, ___: TrackingNotice, ____: string) =>
  Promise.reject(new Error('A browser has no background location.'));

export const stopLocationTask = async (_: string) => {};
