/** When people eat what, by the hour in which it begins. */
const PERIODS = [
  { from: 23, name: 'late_night', prompt: 'mealLateNight' },
  { from: 18, name: 'dinner', prompt: 'mealDinner' },
  { from: 15, name: 'afternoon_snack', prompt: 'mealLunch' },
  { from: 11, name: 'lunch', prompt: 'mealLunch' },
  { from: 7, name: 'breakfast', prompt: 'mealBreakfast' },
  { from: 4, name: 'early_morning', prompt: 'mealBreakfast' },
  { from: 0, name: 'late_night', prompt: 'mealLateNight' },
] as const;

/**
 * The list runs from the latest hour down, so the first match is the period under way: 16 passes
 * 23 and 18 and stops at 15. Every hour from 0 to 23 finds one.
 */
export const getMealPeriod = (hour = new Date().getHours()) =>
  PERIODS.find(({ from }) => hour >= from) ?? PERIODS[1];
