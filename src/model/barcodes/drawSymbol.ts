type Point = readonly [x: number, y: number];

export interface SymbolShape {
  /** Compact symbols have a smaller finder in their middle, and no grid. */
  isCompact: boolean;
  /** Rings of data around the finder, each two cells thick. */
  layers: number;
}

/**
 * The cells at the beginning and end of each side of the finder's edge, clockwise from the top. They show scanners which way is
 * up.
 */
const CORNERS = [
  ['11', '0'],
  ['11', '1'],
  ['00', '0'],
  ['00', '1'],
] as const;

/** Returns the cells row by row: 1 is dark, 0 is light. Inside this function, the point [0, 0] is the middle of the symbol. */
export function drawSymbol({ isCompact, layers }: SymbolShape, modeMessage: string, data: string) {
  const finderEdge = isCompact ? 5 : 7;
  const linesOfData = finderEdge + 2 * layers;
  const edge = linesOfData + (isCompact ? 0 : Math.floor((linesOfData - 1) / 15));
  const width = 2 * edge + 1;
  const lines = Array.from({ length: width }, (_, index) => index - edge);
  const isGridLine = (line: number) => !isCompact && line % 16 === 0;

  const cells = lines.flatMap(y =>
    lines.map((x): number => {
      const ring = Math.max(Math.abs(x), Math.abs(y));
      if (ring < finderEdge) return ring % 2 === 0 ? 1 : 0;
      return (isGridLine(x) || isGridLine(y)) && (x + y) % 2 === 0 ? 1 : 0;
    }),
  );
  const paint = (points: readonly Point[], bits: string) =>
    points.forEach(([x, y], index) => {
      cells[(y + edge) * width + x + edge] = Number(bits[index]);
    });

  const freeLines = lines.filter(line => !isGridLine(line));
  const finderLines = freeLines.filter(line => line >= -finderEdge && line < finderEdge);
  const partLength = modeMessage.length / 4;
  CORNERS.forEach(([start, end], side) => {
    const part = modeMessage.slice(side * partLength, (side + 1) * partLength);
    paint(
      finderLines.map(x => rotate([x, -finderEdge], side)),
      start + part + end,
    );
  });
  paint(listDataPoints(freeLines, layers), data);
  return { cells, width };
}

/**
 * The points of the data in reading order: from the top left corner down, around each layer and then inwards. Each layer is read
 * in pairs of cells across it.
 */
function listDataPoints(lines: readonly number[], layers: number): Point[] {
  const counterclockwise = [0, 3, 2, 1];
  return Array.from({ length: layers }, (_, layer) => {
    const across = lines.slice(2 * layer, 2 * layer + 2);
    const along = lines.slice(2 * layer, -2 * layer - 2);
    const leftSide = along.flatMap(y => across.map((x): Point => [x, y]));
    return counterclockwise.flatMap(side => leftSide.map(point => rotate(point, side)));
  }).flat();
}

/** Rotates a point clockwise around the middle, in quarter turns. */
function rotate([x, y]: Point, quarters: number): Point {
  return quarters === 0 ? [x, y] : rotate([-y, x], quarters - 1);
}
