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

const signIn = ({ email, password }: { email: string; password: string }) => ({ email, password });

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
];
