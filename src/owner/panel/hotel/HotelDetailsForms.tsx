/*
 * Offers two forms over one shared record: HotelInfo edits the texts and the stars, HotelPolicies
 * the times, the rules and the switches. Neither keeps state. A control calls onChange with just
 * the field it edits, and the parent has to merge that into the record and pass it back, or the
 * control goes on showing the old value.
 */
import { View } from 'react-native';

import { Field } from '@/kit/Field';
import { IconButton } from '@/kit/IconButton';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';

import { ToggleRow } from './hotelControls';

export interface HotelDetails {
  tagline: string;
  description: string;
  /** 1 to 5. */
  stars: number;
  /**
   * Both times are free text. The forms neither check nor reformat them, and 14:00 and 12:00 are
   * shown there only as placeholders.
   */
  checkIn: string;
  checkOut: string;
  cancellation: string;
  children: string;
  pets: boolean;
  smoking: boolean;
}

interface Props {
  details: HotelDetails;
  /**
   * Gets only what changed, such as stars: 3 alone. Putting that in place of the details would
   * lose all the other fields.
   */
  onChange: (changed: Partial<HotelDetails>) => void;
}

/**
 * Pressing a star sets the rating to its number and fills the stars up to it: with 3, the first
 * three are bold and amber, the last two outlined and slate. No button stands for 0, so a rating
 * can be changed here but not cleared.
 */
export const HotelInfo = ({ details, onChange }: Props) => (
  <View style={{ gap: 16 }}>
    <Field
      label="Tagline"
      placeholder="e.g. Luxury stay in the heart of Erbil"
      value={details.tagline}
      onChangeText={(tagline) => onChange({ tagline })}
    />
    <Field
      multiline
      numberOfLines={4}
      label="Description"
      placeholder="Describe your hotel..."
      value={details.description}
      onChangeText={(description) => onChange({ description })}
    />
    <View>
      <Text preset="label">Star Rating</Text>
      <Row gap={0}>
        {[1, 2, 3, 4, 5].map((star) => (
          <IconButton
            key={star}
            icon={star <= details.stars ? 'solar:star-bold' : 'solar:star-linear'}
            label={`${star} stars`}
            size={30}
            color={star <= details.stars ? config.colors.amber : config.colors.slate}
            onPress={() => onChange({ stars: star })}
          />
        ))}
      </Row>
    </View>
  </View>
);

/**
 * Each time field sits in a View with flex 1, so the two share the width equally.
 */
export const HotelPolicies = ({ details, onChange }: Props) => (
  <View style={{ gap: 16 }}>
    <Row gap={12} align="flex-start">
      <View style={{ flex: 1 }}>
        <Field
          label="Check-in Time"
          placeholder="14:00"
          value={details.checkIn}
          onChangeText={(checkIn) => onChange({ checkIn })}
        />
      </View>
      <View style={{ flex: 1 }}>
        <Field
          label="Check-out Time"
          placeholder="12:00"
          value={details.checkOut}
          onChangeText={(checkOut) => onChange({ checkOut })}
        />
      </View>
    </Row>
    <Field
      multiline
      numberOfLines={2}
      label="Cancellation Policy"
      value={details.cancellation}
      onChangeText={(cancellation) => onChange({ cancellation })}
    />
    <Field
      label="Children Policy"
      value={details.children}
      onChangeText={(children) => onChange({ children })}
    />
    <ToggleRow
      text="Pets allowed"
      icon="solar:paw-linear"
      on={details.pets}
      onChange={(pets) => onChange({ pets })}
    />
    <ToggleRow
      text="Smoking allowed"
      icon="solar:danger-linear"
      on={details.smoking}
      onChange={(smoking) => onChange({ smoking })}
    />
  </View>
);
