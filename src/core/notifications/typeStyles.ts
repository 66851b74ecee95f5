import { ZEZ_COLORS } from '@/kit/theme';

interface TypeStyle {
  icon: string;
  color: string;
  tile: string;
}

const SYSTEM: TypeStyle = { icon: 'solar:info-circle-linear', color: '#6B7280', tile: '#F3F4F6' };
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
  booking_reminder: { icon: 'solar:bell-linear', color: '#F59E0B', tile: '#FEF3C7' },
  tier_upgrade: { icon: 'solar:crown-star-linear', color: '#8B5CF6', tile: '#EDE9FE' },
  points_earned: { icon: 'solar:star-shine-linear', ...brand },
  referral: { icon: 'solar:users-group-rounded-linear', color: '#6366F1', tile: '#EEF2FF' },
  system: SYSTEM,
};

export const getTypeStyle = (type: string) => NOTIFICATION_TYPE_STYLES[type] ?? SYSTEM;
