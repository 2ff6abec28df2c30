/*
 * Turns amounts of carbon dioxide, energy and footprints into short texts with a unit, in whole
 * numbers and with non-breaking spaces. Kilos are converted to tonnes first, so that one limit
 * picks the unit for both, and the estimates wrap the finished text in brackets with a plus.
 */
import { formatNumber, nonBreakingSpaces } from './formatNumbers';
import { formatPercentageFromDecimal } from './formatPercentages';
import { inKilos } from './numbers';

/**
 * The limit itself still shows in kilos: 10 gives "10 000 kg", 12.345 gives "12 t".
 */
const MOST_TONNES_IN_KILOS = 10;

const whole = (value: number, unit: string) =>
  nonBreakingSpaces(`${formatNumber(Math.round(value))} ${unit}`);
const asEstimate = (text: string) => `(+${text})`;

export const formatCo2 = (tonnes: number) =>
  tonnes > MOST_TONNES_IN_KILOS ? whole(tonnes, 't') : whole(inKilos(tonnes), 'kg');

export const formatCo2Kilos = (kilos: number) => formatCo2(kilos / 1000);
export const formatCo2Estimate = (tonnes: number) => asEstimate(formatCo2(tonnes));
export const formatCo2EstimateKilos = (kilos: number) => formatCo2Estimate(kilos / 1000);

export const formatMWh = (megawattHours: number) => whole(megawattHours, 'MWh');
export const formatMWhEstimate = (megawattHours: number) => asEstimate(formatMWh(megawattHours));

/** Counted in the yearly footprints of average persons. */
export const formatFootprint = (persons: number) =>
  persons < 1 ? nonBreakingSpaces(formatPercentageFromDecimal(persons, 0)) : whole(persons, 'hlö');
export const formatFootprintEstimate = (persons: number) => asEstimate(formatFootprint(persons));
