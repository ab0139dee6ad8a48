/** The rule that turns a web view's page right to left. */
export function useDirectionSupport() {
  return '\n * {\n    direction: rtl\n }\n';
}
