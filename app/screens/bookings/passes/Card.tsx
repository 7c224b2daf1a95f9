import { Image } from 'react-native';
import { Icon } from '@/components/Icon';
import { images } from '@/components/images';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { formatDateShort, formatTimeToHourMinute } from '@/helpers/dates';
import { type BoardingPassCardData, zoneOf } from './boardingPassCards';
import { CardFrame, City, Place, PlaceCode, PriorityBand, Row, Rows, Value } from './Card.styles';
import { Field } from './Field';
import { MissingPass } from './MissingPass';
import { QRContent } from './QRContent';

interface Props extends BoardingPassCardData {
  /** The passes could not be loaded again: what they say may no longer hold. */
  isOutdated: boolean;
}

/** The boarding pass of one passenger on one flight. */
export function Card({ isOutdated, itineraryDetailOrQrError, skyPriorityPassenger, ...pass }: Props) {
  if (isOutdated || itineraryDetailOrQrError) {
    return (
      <CardFrame $isTall={false}>
        <MissingPass pnr={pass.reservationCode} lastName={pass.lastName} />
      </CardFrame>
    );
  }

  return (
    <CardFrame $isTall={skyPriorityPassenger}>
      {skyPriorityPassenger && (
        <PriorityBand>
          <Image source={images.sky_priority_banner} testID="sky-priority-banner" />
        </PriorityBand>
      )}
      <Rows>
        <Row>
          <Field label="checkin.date" value={formatDateShort(pass.departureDate, true)} />
          <Image source={images.logo_tovi} testID="logo" />
          <Field
            label="checkin.flight"
            value={`${pass.airline}${pass.flightNumber}`}
            side="right"
            testID="flight-number"
          />
        </Row>
        <Row>
          <Field label="checkin.passenger" value={pass.name} testID="name">
            <Value $side="left" testID="last-name">
              {pass.lastName}
            </Value>
          </Field>
          <Field label="checkin.seat" value={pass.seat} side="right" isNarrow testID="seat" />
        </Row>
        <Row>
          <Field label="checkin.booking-class" value={pass.cabinClassName} testID="booking-class" />
          <Field label="checkin.zone" value={zoneOf(pass.groupZone)} side="center" testID="zone" />
          <Field label="checkin.departure-door" value={pass.door} side="right" testID="departure-door" />
        </Row>
        <Row>
          <Field
            label="checkin.boarding"
            value={formatTimeToHourMinute(pass.boardingTime)}
            testID="boarding"
          />
          <Field
            label="checkin.departure-time"
            value={formatTimeToHourMinute(pass.departureTime)}
            side="center"
            testID="departure-time"
          />
          <Field
            label="checkin.scheduled-arrival-time"
            value={formatTimeToHourMinute(pass.scheduledArrivalTime)}
            side="right"
            testID="scheduled-arrival-time"
          />
        </Row>
        <Row>
          <Place>
            <PlaceCode $side="left" testID="origin">
              {pass.origin}
            </PlaceCode>
            <City $side="left" testID="origin-city">
              {pass.originCity}
            </City>
          </Place>
          <Icon
            name={IconNames.AirplaneHorizontal}
            size={50}
            color={theme.colors.silver}
            testID="icon-airplane-gray"
          />
          <Place>
            <PlaceCode $side="right" testID="destination">
              {pass.destination}
            </PlaceCode>
            <City $side="right" testID="destination-city">
              {pass.destinationCity}
            </City>
          </Place>
        </Row>
        <QRContent {...pass} />
      </Rows>
    </CardFrame>
  );
}
