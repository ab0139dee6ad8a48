/*
 * Paints a made-up street grid around the viewpoint. Each block's number, derived from its column
 * and row, decides its colour and which side streets it has, so nothing needs to be stored between
 * drawings.
 */
import { worldSize, type Size, type Viewpoint } from './projection';

const LAND = '#F1EEEA';
const BLOCKS = { park: '#D8E6CC', water: '#C9DFEA', building: '#E7E2DC' };
const TILT = -0.3;
const BLOCK_SIZE = 52;

/** A fixed number from 0 to 1 for each block, so that a place looks the same on every visit. */
function chance(column: number, row: number): number {
  const mixed = Math.imul(Math.imul(column, 374761393) ^ Math.imul(row, 668265263), 1274126177);
  // The unsigned shift turns a negative product positive, which keeps the result at 0 or above and
  // below 1.
  return (Math.imul(mixed ^ (mixed >>> 15), 2246822519) >>> 0) / 2 ** 32;
}

/**
 * For 7.4 and a reach of 2 this gives 5, 6, 7, 8 and 9.
 */
const range = (middle: number, reach: number) =>
  Array.from({ length: 2 * reach + 1 }, (_, index) => Math.floor(middle) - reach + index);

/** An invented town. It shows movement and scale, and needs neither a key nor the network. */
export function drawStreets(
  canvas: HTMLCanvasElement,
  { x, y, zoom }: Viewpoint,
  { width, height }: Size,
): void {
  // Setting the size also clears the canvas and resets its transform, so the scaling and turning
  // below do not pile up over drawings.
  canvas.width = width * devicePixelRatio;
  canvas.height = height * devicePixelRatio;
  const pen = canvas.getContext('2d');
  if (!pen) return;

  // Blocks are 52 pixels wide at zoom 10 and 73.5 at 10.5, and start at 52 again at zoom 11.
  const block = BLOCK_SIZE * 2 ** (zoom % 1);
  const blocksAcrossWorld = worldSize(zoom) / block;
  // Turns the centre back by the tilt, as the pen is turned by it later.
  const middleColumn = (x * Math.cos(TILT) + y * Math.sin(TILT)) * blocksAcrossWorld;
  const middleRow = (y * Math.cos(TILT) - x * Math.sin(TILT)) * blocksAcrossWorld;
  // Half the diagonal covers the view at any tilt, and two more blocks allow for the bends. A view
  // of 300 by 400 with blocks of 52 gives 7.
  const reach = Math.ceil(Math.hypot(width, height) / 2 / block) + 2;
  const columns = range(middleColumn, reach);
  const rows = range(middleRow, reach);

  // The grid is gently bent, as no town is ruled paper.
  const corner = (column: number, row: number): [number, number] => [
    (column - middleColumn + 0.5 * Math.sin(row / 3) + 0.22 * Math.sin(column * 1.7)) * block,
    (row - middleRow + 0.4 * Math.sin(column / 4) + 0.22 * Math.sin(row * 2.3)) * block,
  ];
  const trace = (path: Path2D, corners: [number, number][]) => {
    corners.forEach((at, index) => path[index ? 'lineTo' : 'moveTo'](...corner(...at)));
    return path;
  };

  pen.scale(devicePixelRatio, devicePixelRatio);
  pen.fillStyle = LAND;
  pen.fillRect(0, 0, width, height);
  pen.translate(width / 2, height / 2);
  pen.rotate(TILT);

  const streets = new Path2D();
  const avenues = new Path2D();
  for (const column of columns) {
    for (const row of rows) {
      const luck = chance(column, row);
      if (luck < 0.4) {
        pen.fillStyle = luck < 0.015 ? BLOCKS.water : luck < 0.09 ? BLOCKS.park : BLOCKS.building;
        pen.fill(
          trace(new Path2D(), [
            [column, row],
            [column + 1, row],
            [column + 1, row + 1],
            [column, row + 1],
          ]),
        );
      }
      // Every fifth column and sixth row is an unbroken avenue. Elsewhere a block lacks at most
      // one street: the one along its row at 0.75, the one along its column at 0.9.
      if (column % 5 === 0 || luck < 0.85)
        trace(column % 5 ? streets : avenues, [
          [column, row],
          [column, row + 1],
        ]);
      if (row % 6 === 0 || luck < 0.7 || luck > 0.85)
        trace(row % 6 ? streets : avenues, [
          [column, row],
          [column + 1, row],
        ]);
    }
  }

  pen.lineCap = 'round';
  // Each wide stroke leaves an edge around the narrower one that follows. Avenues come last, to
  // cover the streets they cross.
  for (const [path, lineWidth, strokeStyle] of [
    [streets, 5.5, '#E0DAD5'],
    [streets, 4, '#FFFFFF'],
    [avenues, 10, '#E8D5A8'],
    [avenues, 8, '#FCF1D2'],
  ] as const) {
    Object.assign(pen, { lineWidth, strokeStyle }).stroke(path);
  }
}
