import { useText } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';

/** Customers see an item, or don't see it, only once the server has answered. */
export function OnTheWay({ hidden }: { hidden: boolean }) {
  const text = useText();
  return (
    <Text preset="caption" role="status" numberOfLines={1} style={{ flexShrink: 1 }}>
      {text(hidden ? 'menuManagement.hiding' : 'menuManagement.showing')}
    </Text>
  );
}
