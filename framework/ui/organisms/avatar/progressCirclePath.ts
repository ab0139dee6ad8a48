/** An arc that runs clockwise from three o'clock over `progress` percent of the circle. */
export function progressCirclePath(side: number, lineWidth: number, progress: number): string {
  const centre = side / 2;
  const radius = (side - lineWidth) / 2;
  // An arc that ends where it starts is not drawn at all.
  const angle = 2 * Math.PI * Math.min(progress / 100, 0.9999);
  const end = `${centre + radius * Math.cos(angle)} ${centre + radius * Math.sin(angle)}`;
  return `M ${centre + radius} ${centre} A ${radius} ${radius} 0 ${angle > Math.PI ? 1 : 0} 1 ${end}`;
}
