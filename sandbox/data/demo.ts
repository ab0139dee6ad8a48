/**
 * Holds the sign-ins, payment cards and one-time code with which the sandbox is tried out. The
 * seeds of customers, gift cards, loyalty members and orders refer to people by these entries, so
 * a changed e-mail reaches them too.
 */
const password = 'Halvenor#2026';

/**
 * Keep the e-mails in lower case, as first orders and loyalty members are looked up that way.
 */
export const demoSignIns = {
  member: { email: 'layla@example.com', password, note: 'a regular, with a phone and consents' },
  frequent: { email: 'maha@example.com', password, note: 'has orders and returns of every kind' },
  newcomer: { email: 'noor@example.com', password, note: 'a new account without a phone' },
  plusMember: { email: 'sara@example.com', password, note: 'a Plendor Plus member' },
  newMember: { email: 'reem@example.com', password, note: 'new to Plendor, with a birthday gift' },
  editor: { email: 'dana@content.example.com', password, note: 'a member of the content team' },
};

const card = (number: string, note: string) => ({ number, expiry: '12/35', cvv: '100', note });

export const testCards = {
  approved: card('4242 4242 4242 4242', 'approved'),
  challenged: card('5555 5555 5555 4444', 'asks for 3-D Secure'),
  declined: card('4000 0000 0000 0002', 'declined'),
};

/** Every one-time code is this one, as nobody can receive a text message from the sandbox. */
export const ONE_TIME_CODE = '123456';
