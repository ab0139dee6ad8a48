// The sheet's own field asks for the focused input in a way that the browser lacks.
export { TextInput as SheetTextInput } from 'react-native';
