/*
 * Makes a tile for each of Instagram, WhatsApp and the website that getWaysToContact has found, in
 * this fixed order. A way that is missing leaves no gap, as the remaining tiles share the row.
 * Each press opens the target of its contact, WhatsApp with a greeting already written, and passes
 * the promise to ignoreFailure, so that a link which can't be opened doesn't end as an unhandled
 * rejection.
 */
import { GREETING } from '@/directory/businesses/contacts';
import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { ZEZ_COLORS } from '@/kit/theme';
import { openWebPage, openWhatsApp } from '@/platform/links';

import { LinkTile } from './LinkTile';
import { ignoreFailure, type WaysToContact } from './waysToContact';

/** Where a business can be met outside of the app. */
export function SocialTiles({ instagram, whatsapp, website }: WaysToContact) {
  const text = useText();
  return (
    <Row>
      {instagram ? (
        <LinkTile
          icon="mdi:instagram"
          color="#C13584"
          text={text('businessPage.instagram')}
          onPress={() => ignoreFailure(openWebPage(instagram.target))}
        />
      ) : null}
      {whatsapp ? (
        <LinkTile
          icon="mdi:whatsapp"
          color="#128C4A"
          text={text('businessPage.whatsapp')}
          onPress={() => ignoreFailure(openWhatsApp(whatsapp.target, GREETING))}
        />
      ) : null}
      {website ? (
        <LinkTile
          icon="solar:global-linear"
          color={ZEZ_COLORS.purple}
          text={text('businessPage.website')}
          onPress={() => ignoreFailure(openWebPage(website.target))}
        />
      ) : null}
    </Row>
  );
}
