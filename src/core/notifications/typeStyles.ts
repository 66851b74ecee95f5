/*
 * Maps the type of an inbox message to its icon and colours. Lookups go through one function,
 * which gives types without an entry the look of a system message, so a new type from the backend
 * still shows.
 */
import { config, ZEZ_COLORS } from '@/kit/theme';

interface TypeStyle {
  icon: string;
  color: string;
  tile: string;
}

/**
 * Kept apart from the table because it is both the entry for system and the fallback.
 */
const SYSTEM: TypeStyle = {
  icon: 'solar:info-circle-linear',
  color: config.colors.placeholder,
  tile: config.colors.grey,
};
/**
 * Spread into the entries that differ only by icon, so their colours change together.
 */
const brand = { color: ZEZ_COLORS.purple, tile: ZEZ_COLORS.softPurple };

/** How each type of message looks in the inbox. */
const NOTIFICATION_TYPE_STYLES: Record<string, TypeStyle | undefined> = {
  customer_order: { icon: 'solar:bag-4-linear', ...brand },
  marketing: { icon: 'solar:bell-bing-linear', color: ZEZ_COLORS.yellow, tile: '#FFFBE6' },
  delivery_order: { icon: 'solar:delivery-linear', color: '#0EA5E9', tile: '#E0F2FE' },
  booking_confirmed: { icon: 'solar:check-circle-linear', ...brand },
  booking_cancelled: {
    icon: 'solar:close-circle-linear',
    color: ZEZ_COLORS.danger,
    tile: '#FEE2E2',
  },
  booking_reminder: {
    icon: 'solar:bell-linear',
    color: config.colors.amber,
    tile: config.colors.amberSoft,
  },
  tier_upgrade: { icon: 'solar:crown-star-linear', color: config.colors.violet, tile: '#EDE9FE' },
  points_earned: { icon: 'solar:star-shine-linear', ...brand },
  referral: {
    icon: 'solar:users-group-rounded-linear',
    color: config.colors.indigo,
    tile: config.colors.infoSoft,
  },
  system: SYSTEM,
};

/**
 * For example, "referral" finds its own entry, while "unheard_of" gets SYSTEM.
 */
export const getTypeStyle = (type: string) => NOTIFICATION_TYPE_STYLES[type] ?? SYSTEM;
