/*
 * Checks the order in which prepareUsername falls back: names first, then the login's user name,
 * then "guest", with null and absent parts alike.
 */
import { prepareUsername } from './registration';

it.each([
  [
    { user: { firstName: 'Noor', lastName: 'Ali' }, credentials: { userName: 'n@x.example' } },
    'NoorAli',
  ],
  [{ user: { firstName: null, lastName: 'Ali' } }, 'Ali'],
  [{ user: {}, credentials: { userName: 'n@x.example' } }, 'n@x.example'],
  [{ credentials: { userName: null } }, 'guest'],
])('a login of %j is that of %s', (login, username) => {
  expect(prepareUsername(login)).toBe(username);
});
