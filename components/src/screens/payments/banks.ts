/*
 * Lists the banks that a customer can pay through, each with its back-end id, its name and its
 * logo. The ids are constants of their own, and both the type of a bank and the list draw on them.
 */
import type { ImageSourcePropType } from 'react-native';
import { pictures } from '@assets/pictures';

/** The names by which the payment back end knows the banks. */
export const BankIds = {
  nordea: 'nordea',
  danske: 'danskebank',
  op: 'op_new',
  handelsbanken: 'handelsbanken',
  saastopankki: 'sp',
  pop: 'pop',
  kovra: 'kovra',
  spankki: 'spankki',
  alandsbanken: 'alandsbanken',
} as const;

interface Bank {
  /**
   * One of the values of `BankIds`, not of its keys: 'danskebank' compiles here, 'danske' does
   * not.
   */
  id: (typeof BankIds)[keyof typeof BankIds];
  /** Read out in place of the logo. */
  name: string;
  image: ImageSourcePropType;
  /**
   * Set for OP alone. For the other banks it is undefined, so whoever draws the logo needs a
   * height to fall back on.
   */
  logoHeight?: number;
}

export const BANKS: readonly Bank[] = [
  { id: BankIds.nordea, name: 'Nordea', image: pictures.bankNordea },
  { id: BankIds.danske, name: 'Danske Bank', image: pictures.bankDanske },
  { id: BankIds.op, name: 'OP', image: pictures.bankOp, logoHeight: 80 },
  { id: BankIds.handelsbanken, name: 'Handelsbanken', image: pictures.bankHandelsbanken },
  { id: BankIds.saastopankki, name: 'Säästöpankki', image: pictures.bankSaastopankki },
  { id: BankIds.pop, name: 'POP Pankki', image: pictures.bankPop },
  { id: BankIds.kovra, name: 'Kovra', image: pictures.bankKovra },
  { id: BankIds.spankki, name: 'S-Pankki', image: pictures.bankSpankki },
  { id: BankIds.alandsbanken, name: 'Ålandsbanken', image: pictures.bankAlandsbanken },
];
