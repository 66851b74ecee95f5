/*
 * Offers two map apps as ways to reach a business, with pills above them for the distance and
 * travel times if an estimate was handed in. Both tiles start from the same position, and a link
 * that can't be opened goes through ignoreFailure.
 */
import type { TravelEstimate } from '@/core/records/travelEstimate';
import { useText } from '@/i18n/LocaleProvider';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { openWebPage } from '@/platform/links';
import { openMapPlace } from '@/platform/mapLinks';
import type { Position } from '@/platform/position';
import { settings } from '@/platform/settings';

import { LinkTile } from './LinkTile';
import { ignoreFailure } from './waysToContact';

interface Props {
  position: Position;
  /** How far it is, when the user has found the business on the map. */
  distance?: TravelEstimate;
}

/** The way to a business, in the apps that know it. */
export function Directions({ position, distance }: Props) {
  const text = useText();
  // Latitude first, then longitude, with no space: 36.2 and 44 give "36.2,44".
  const place = `${position.latitude},${position.longitude}`;
  // Empty labels are dropped, so an estimate without a walking time gives two pills; if nothing is
  // left, the row goes too.
  const labels = distance
    ? [distance.distanceLabel, distance.walkingLabel, distance.drivingLabel].filter(Boolean)
    : [];
  return (
    <>
      {labels.length ? (
        <Row style={{ flexWrap: 'wrap' }}>
          {labels.map((label) => (
            <Pill key={label} text={label} />
          ))}
        </Row>
      ) : null}
      <Row>
        <LinkTile
          icon="mdi:google-maps"
          color="#1A73E8"
          text={text('businessPage.googleMaps')}
          onPress={() => ignoreFailure(openMapPlace(position))}
        />
        <LinkTile
          icon="mdi:waze"
          color="#0B7FA5"
          text={text('businessPage.waze')}
          onPress={() => ignoreFailure(openWebPage(`${settings.waze}/ul?ll=${place}&navigate=no`))}
        />
      </Row>
    </>
  );
}
