import { useText } from '@/i18n/LocaleProvider';
import { Notice } from '@/kit/Notice';

import { usePanelNavigation } from './usePanelNavigation';

interface Props {
  icon?: string;
  title: string;
  text?: string;
}

/** What a screen of the panel shows to somebody without a business: the way to register one. */
export function NoBusiness({ icon = 'solar:shop-linear', title, text: help }: Props) {
  const text = useText();
  const navigation = usePanelNavigation();
  return (
    <Notice
      icon={icon}
      title={title}
      text={help ?? text('dashboard.noBusinessesDescription')}
      button={{
        text: text('dashboard.registerYourBusiness'),
        onPress: () => navigation.navigate('NewBusiness'),
      }}
    />
  );
}
