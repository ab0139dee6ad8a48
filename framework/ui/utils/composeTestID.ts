/** The first level is joined with an underscore, every deeper one in camel case. */
export function composeTestID(parentTestID: string | undefined, part: string): string {
  if (!parentTestID) return part;
  if (parentTestID.includes('_'))
    return parentTestID + part.charAt(0).toUpperCase() + part.slice(1);
  return `${parentTestID}_${part}`;
}
