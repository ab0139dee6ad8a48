/** On a phone, Back goes to an open modal. */
export { Modal } from 'react-native';
