import { isFreeSizeValue } from './freeSize';
import { BODY_SIZE_CHARTS } from './sizeCharts';
import { sizeKey } from './sizeLabels';
import { getClosestAvailableSize, kidsSizeRank, sizeCompareIndex } from './sizeOrder';

/**
 * The available size that is nearest to the wanted one, as long as it can be worn: the size itself,
 * a neighbour of it, or what fits everybody. Nothing when all others are too far away.
 */
export function findWearableSize(wanted: string, available: readonly string[]) {
  const size = getClosestAvailableSize(wanted, available);
  return canWear(wanted, size) ? size : available.find(isFreeSizeValue);
}

function canWear(wanted: string, size: string) {
  if (isFreeSizeValue(size) || sizeKey(size) === sizeKey(wanted)) return true;
  const [from, to] = [wanted, size].map((one) => CHILDRENS_SIZES.indexOf(one));
  if (from! >= 0 && to! >= 0) return Math.abs(from! - to!) <= 1;
  // Letters on children's clothes cover two years each.
  const ages = [wanted, size].map(kidsSizeRank);
  if (from! >= 0) return ages[1] !== null && Math.abs(ages[0]! - ages[1]!) <= 2.5;
  // Below the smallest letter there is only what fits everybody.
  return Math.abs(Math.max(0, sizeCompareIndex(wanted)) - sizeCompareIndex(size)) <= 1;
}

const CHILDRENS_SIZES = BODY_SIZE_CHARTS.Kids.map(({ size }) => size);
