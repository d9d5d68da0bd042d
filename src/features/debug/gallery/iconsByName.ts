/*
 * Gathers icons from many modules into one record, so that an icon can be found by its name. Names
 * that would clash are taken out of their groups first and put back with a suffix, because a later
 * key in the literal silently replaces an equal earlier one.
 */
import * as actions from '@/ui/theme/icons/actions';
import { Vipps } from '@/ui/theme/icons/brands';
import * as devices from '@/ui/theme/icons/devices';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { Map, Pin, PinInvalid, PinValid } from '@/ui/theme/icons/map';
import { BatteryHigh } from '@/ui/theme/icons/mobility';
import * as navigation from '@/ui/theme/icons/navigation';
import * as places from '@/ui/theme/icons/places';
import * as profile from '@/ui/theme/icons/profile';
import * as status from '@/ui/theme/icons/status';
import * as tabs from '@/ui/theme/icons/tabs';
import * as ticketing from '@/ui/theme/icons/ticketing';
import * as time from '@/ui/theme/icons/time';
import * as transportation from '@/ui/theme/icons/transportation';
import * as transportationEntur from '@/ui/theme/icons/transportationEntur';

/**
 * Names with an underscore are taken out only to keep them from the rest object, so these two
 * arrows are not offered.
 */
const { ArrowDown: _down, ArrowUp: _up, ...arrows } = navigation;
const { Student: _student, Youth, ...tickets } = ticketing;
/**
 * Both this module and `devices` have a `Phone`, so each is entered with its group.
 */
const { Phone: profilePhone, User, ...account } = profile;
const { Unknown: unknownStatus, Warning, ...statuses } = status;
const { Boat, Bus, Ferry, Train, Tram, Car, Flexible, Unknown, Walk, Bicycle } = transportation;
/**
 * What is left gets a suffix below: a `Bus` here becomes "Bus (Entur)" and does not replace the
 * plain `Bus`.
 */
const { Boat: _boat, Night: _night, Unknown: _unknown, ...solidTransport } = transportationEntur;

/** The icons that the gallery offers. Those of two groups with the same name also say which group they are from. */
export const iconsByName: Record<string, Drawing> = {
  ...actions,
  Laptop: devices.Laptop,
  'Phone (Devices)': devices.Phone,
  Logo: devices.Logo,
  Map,
  Pin,
  PinInvalid,
  PinValid,
  ...arrows,
  ...places,
  ...account,
  'Phone (Profile)': profilePhone,
  User,
  ...statuses,
  'Unknown (Status)': unknownStatus,
  Warning,
  ...tabs,
  ...tickets,
  Vipps,
  Youth,
  ...time,
  Boat,
  Bus,
  Ferry,
  Train,
  Tram,
  Car,
  Flexible,
  'Unknown (Transportation)': Unknown,
  Walk,
  ...Object.fromEntries(Object.entries(solidTransport).map(([name, icon]) => [`${name} (Entur)`, icon])),
  Battery: BatteryHigh,
  Bicycle,
};
