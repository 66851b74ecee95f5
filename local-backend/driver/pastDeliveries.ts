import { pastDeliveries as samples } from '../data/deliveries';
import { keep } from '../state';

/** Those of before the start. Only their driver sees them, so they are made when somebody looks. */
export const pastDeliveries = keep(({ startedAt }) => samples(startedAt));
