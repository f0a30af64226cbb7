/** An SVG drawing in progress. Hands out ids, and collects gradients, clips and patterns. */

export type Stop = [offset: number, colour: string, opacity?: number];
export type Point = [x: number, y: number];

export const n = (value: number) => Math.round(value * 10) / 10;

/** Marks every clipped group; `keepOnCanvas` in goods.ts tells why. */
export const CLIP_MARK = '<!---->';

export class Sheet {
  private defs = '';
  private count = 0;

  /** `bleed` is the height above and below the composition where only the background continues. */
  constructor(
    readonly width: number,
    readonly height: number,
    readonly bleed = 0,
  ) {}

  private add(tag: string, attributes: string, content: string): string {
    const id = `i${this.count++}`;
    this.defs += `<${tag} id="${id}" ${attributes}>${content}</${tag}>`;
    return id;
  }

  private stops(stops: Stop[]) {
    return stops
      .map(([at, colour, opacity = 1]) => {
        const alpha = opacity === 1 ? '' : ` stop-opacity="${opacity}"`;
        return `<stop offset="${at}" stop-color="${colour}"${alpha}/>`;
      })
      .join('');
  }

  /** Gradient over the filled shape's own box, from one corner to another (0 to 1). */
  linear(stops: Stop[], from: Point = [0, 0], to: Point = [1, 0]): string {
    const line = `x1="${from[0]}" y1="${from[1]}" x2="${to[0]}" y2="${to[1]}"`;
    return `url(#${this.add('linearGradient', line, this.stops(stops))})`;
  }

  /** Gradient between two points of the drawing itself. */
  line(stops: Stop[], from: Point, to: Point): string {
    const line = `gradientUnits="userSpaceOnUse" x1="${n(from[0])}" y1="${n(from[1])}" x2="${n(to[0])}" y2="${n(to[1])}"`;
    return `url(#${this.add('linearGradient', line, this.stops(stops))})`;
  }

  radial(stops: Stop[], centre: Point = [0.5, 0.5], radius = 0.5): string {
    const circle = `cx="${centre[0]}" cy="${centre[1]}" r="${radius}"`;
    return `url(#${this.add('radialGradient', circle, this.stops(stops))})`;
  }

  /** Shows `content` only inside the outlines. */
  inside(outlines: string | string[], content: string): string {
    const id = this.add(
      'clipPath',
      '',
      [outlines]
        .flat()
        .map((d) => `<path d="${d}"/>`)
        .join(''),
    );
    return `<g clip-path="url(#${id})">${CLIP_MARK}${content}</g>`;
  }

  pattern(width: number, height: number, content: string, transform = ''): string {
    const size = `patternUnits="userSpaceOnUse" width="${width}" height="${height}" patternTransform="${transform}"`;
    return `url(#${this.add('pattern', size, content)})`;
  }

  svg(body: string): string {
    const { width, bleed } = this;
    const height = this.height + 2 * bleed;
    return (
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
      `viewBox="0 ${-bleed} ${width} ${height}"><defs>${this.defs}</defs>${body}</svg>`
    );
  }
}
