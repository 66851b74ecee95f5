import type { ComponentProps } from 'react';

import { Text } from '@/kit/Text';

/** What the size guide says is English in every language, and begins where the other texts do. */
export const EnglishText = (props: ComponentProps<typeof Text>) => (
  <Text latin anyLanguage {...props} />
);
