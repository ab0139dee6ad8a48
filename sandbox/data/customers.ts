/*
 * Provides the accounts that the sandbox starts with, taking e-mail and password from demoSignIns
 * and adding a profile to them. Other seeds lean on these rows: a loyalty card names customer 1 by
 * id, and the past orders go to whoever has the frequent shopper's e-mail.
 */
import { demoSignIns } from './demo.ts';

export interface Customer {
  id: number;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  dob?: string;
  gender?: string;
  isSubscribed: boolean;
  /** By attribute code, such as `phone_number`. */
  attributes: Record<string, string>;
}

/**
 * Picks two fields, so that the `note` of a demo sign-in does not end up in the customer.
 */
const signIn = ({ email, password }: { email: string; password: string }) => ({ email, password });

/**
 * A function rather than a constant: a call gives new objects, so a change to one set leaves the
 * others alone.
 */
export const seedCustomers = (): Customer[] => [
  {
    id: 1,
    ...signIn(demoSignIns.member),
    firstName: 'Layla',
    lastName: 'Haddad',
    dob: '1994-03-21',
    gender: 'f',
    isSubscribed: true,
    attributes: { phone_number: '+96550012345', communication_preference: 'email,mobile' },
  },
  {
    id: 2,
    ...signIn(demoSignIns.newcomer),
    firstName: 'Noor',
    lastName: 'Saleh',
    isSubscribed: false,
    attributes: {},
  },
  {
    id: 3,
    ...signIn(demoSignIns.editor),
    firstName: 'Dana',
    lastName: 'Mansour',
    isSubscribed: false,
    attributes: { phone_number: '+96550054321' },
  },
  {
    id: 4,
    ...signIn(demoSignIns.plusMember),
    firstName: 'Sara',
    lastName: 'Khalil',
    dob: '1988-07-09',
    isSubscribed: false,
    attributes: {},
  },
  {
    id: 5,
    ...signIn(demoSignIns.newMember),
    firstName: 'Reem',
    lastName: 'Nasser',
    dob: '1999-12-14',
    isSubscribed: false,
    attributes: {},
  },
  {
    id: 6,
    ...signIn(demoSignIns.frequent),
    firstName: 'Maha',
    lastName: 'Khoury',
    isSubscribed: true,
    attributes: { phone_number: '+96550098765' },
  },
];
