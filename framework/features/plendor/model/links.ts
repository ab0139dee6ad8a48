/** Sets `email` in the address's query, whatever query and fragment it has already. */
export function withEmail(address: string, email: string) {
  const [, path = '', search = '', fragment = ''] = /^([^?#]*)\??([^#]*)(.*)$/s.exec(address) ?? [];
  const others = search.split('&').filter((pair) => pair && pair.split('=')[0] !== 'email');
  return `${path}?${[...others, `email=${encodeURIComponent(email)}`].join('&')}${fragment}`;
}
