/** What fills a plate or a bowl, seen from above. */
import { greens } from './greens';
import { dark, light, mix, type Sheet } from './sheet';

/** Fills the circle (0, 0, r) of a dish. */
type Filling = (sheet: Sheet, r: number, colour: string) => void;

/**
 * Within a filling the order is shade, body, details, shine, because later shapes cover earlier
 * ones. `satisfies` checks the entries against Filling but keeps their names, so that a misspelt
 * name doesn't compile.
 */
export const fillings = {
  rice(sheet, r, colour) {
    sheet.shadow(0, 0, r * 0.92, r * 0.92, 0.35);
    sheet.path(sheet.blob(0, 0, r, r, 0.05, 14), sheet.lit(colour, 0.18));
    // From dark to light: the last strokes lie on top, so the pale grains seem to be nearest and
    // the dark ones look like gaps between them.
    for (const tone of [
      dark(colour, 0.25),
      dark(colour, 0.08),
      light(colour, 0.22),
      light(colour, 0.45),
    ])
      sheet.line(sheet.strokes(r * 0.96, 190, 8), tone, 6);
    sheet.shine(r);
  },
  soup(sheet, r, colour) {
    sheet.circle(0, 0, r, sheet.fade(light(colour, 0.1), dark(colour, 0.13)));
    for (let drop = 0; drop < 34; drop++) {
      const [x, y] = sheet.within(0, 0, r * 0.93);
      const size = sheet.between(3, 13);
      sheet.circle(x, y, size, light(colour, 0.45), 'fill-opacity=".35"');
      // The highlight sits up and to the left, in proportion to its drop: for a size of 10 it has
      // the radius 2.5 and lies 3 to the left and 3 higher.
      sheet.circle(x - size * 0.3, y - size * 0.3, size * 0.25, '#ffffff', 'fill-opacity=".6"');
    }
    sheet.shine(r, 0.2);
  },
  noodles(sheet, r, colour) {
    sheet.shadow(0, 0, r * 0.92, r * 0.92, 0.35);
    sheet.path(sheet.blob(0, 0, r * 0.96, r * 0.96, 0.05, 14), dark(colour, 0.4));
    for (let strand = 0; strand < 90; strand++) {
      const away = r * sheet.between(0.1, 0.93);
      const from = sheet.between(0, Math.PI * 2);
      // Strands far from the middle turn through a smaller angle, so that they don't get longer:
      // at 0.93 r the factor is 0.54, which gives 0.43 to 1.13 radians. Near the middle it is held
      // at 1.6.
      const to = from + sheet.between(0.8, 2.1) * Math.min(1.6, (r * 0.5) / away);
      // The centre moves by at most half of the room that is left. A strand with the radius 0.6 r
      // moves up to 0.2 r and so ends at 0.8 r, still inside the dish.
      const [cx, cy] = sheet.within(0, 0, (r - away) * 0.5);
      const at = (angle: number) =>
        `${(cx + Math.cos(angle) * away).toFixed(1)} ${(cy + Math.sin(angle) * away).toFixed(1)}`;
      const d = `M${at(from)}A${away.toFixed(1)} ${away.toFixed(1)} 0 0 1 ${at(to)}`;
      const tone = mix(dark(colour, 0.1), light(colour, 0.25), sheet.random());
      // The same curve three times: the dark line is 3 wider than the strand and leaves an edge of
      // 1.5 on both sides. Each strand is finished before the next, so that it crosses the earlier
      // ones as a whole.
      sheet.line(d, dark(colour, 0.45), 11, 'stroke-opacity=".55"');
      sheet.line(d, tone, 8);
      sheet.line(d, light(tone, 0.55), 2, 'stroke-opacity=".6"');
    }
  },
  sauce(sheet, r, colour) {
    // Kept in a variable, because the shade and the sauce need the same outline.
    const outline = sheet.blob(0, 0, r, r, 0.06, 13);
    sheet.under(outline, 4);
    sheet.path(outline, sheet.lit(colour, 0.25));
    for (let drop = 0; drop < 18; drop++) {
      const [x, y] = sheet.within(0, 0, r * 0.85);
      const size = sheet.between(8, 26);
      sheet.oval(x, y, size, size * 0.5, light(colour, 0.35), 'fill-opacity=".3"');
    }
    sheet.line(sheet.strokes(r * 0.85, 60, 2), dark(colour, 0.45), 3.5, 'stroke-opacity=".5"');
    sheet.shine(r, 0.22);
  },
  leaves(sheet, r, colour) {
    sheet.shadow(0, 0, r * 0.85, r * 0.85, 0.4);
    // The dark ground shows between the leaves, so gaps look deep and not like bare plate.
    sheet.path(sheet.blob(0, 0, r * 0.85, r * 0.85, 0.08, 12), dark(colour, 0.45));
    for (let leaf = 0; leaf < 75; leaf++) {
      const [x, y] = sheet.within(0, 0, r * 0.86);
      const tone = mix(dark(colour, 0.35), light(colour, 0.15), sheet.random());
      sheet.placed(x, y, sheet.between(0, 360), sheet.between(1, 1.7), () =>
        greens.leaf(sheet, tone)
      );
    }
  },
  /** Baked, with a rough golden top. */
  crust(sheet, r, colour) {
    sheet.circle(0, 0, r, sheet.lit(colour, 0.2));
    for (let lump = 0; lump < 130; lump++) {
      const [x, y] = sheet.within(0, 0, r * 0.96);
      const size = sheet.between(7, 19);
      const tone = mix(dark(colour, 0.3), light(colour, 0.4), sheet.random());
      sheet.path(sheet.blob(x, y, size, size * 0.8, 0.2, 6), tone, 'fill-opacity=".8"');
      sheet.circle(
        x - size * 0.3,
        y - size * 0.3,
        size * 0.25,
        light(tone, 0.5),
        'fill-opacity=".6"'
      );
    }
    sheet.shine(r, 0.25);
  },
  /** A round cake with one slice pulled out. */
  cake(sheet, r, colour) {
    const inside = '#f8e6b4';
    const arc = (size: number, from: number, to: number) => {
      const at = (angle: number) =>
        `${(Math.cos(angle) * size).toFixed(1)} ${(Math.sin(angle) * size).toFixed(1)}`;
      // SVG draws the shorter way round unless this flag is 1. The cake spans 5.66 radians and
      // needs it, the slice spans 0.58 and must not have it.
      const large = to - from > Math.PI ? 1 : 0;
      return `M0 0L${at(from)}A${size} ${size} 0 ${large} 1 ${at(to)}Z`;
    };
    const piece = (from: number, to: number, shift: string) => {
      sheet.path(
        arc(r * 0.9, from, to),
        '#4a1f0c',
        `transform="${shift} translate(5 12)" fill-opacity=".35"`
      );
      // The inside lies 7 lower than the top and is drawn before it, so just a strip of it shows
      // below, as the height of the cake.
      sheet.path(arc(r * 0.9, from, to), inside, `transform="${shift} translate(0 7)"`);
      sheet.path(arc(r * 0.9, from, to), sheet.lit(colour, 0.3), `transform="${shift}"`);
    };
    piece(0.62, Math.PI * 2, 'translate(0 0)');
    // The slice fills the angles that the cake leaves free, less 0.04, and is moved outwards,
    // roughly along its own middle.
    piece(0, 0.58, 'translate(26 12)');
    for (let spot = 0; spot < 46; spot++) {
      const angle = sheet.between(0.8, Math.PI * 2 - 0.1);
      // The root spreads the spots evenly over the area. Without it half of them would crowd into
      // the inner quarter.
      const away = r * 0.84 * Math.sqrt(sheet.random());
      const size = sheet.between(3, 15);
      sheet.circle(
        Math.cos(angle) * away,
        Math.sin(angle) * away,
        size,
        dark(colour, 0.5),
        'fill-opacity=".16"'
      );
    }
    sheet.shine(r, 0.3);
  },
  /** A tube cake, cut into slices. */
  ring(sheet, r, colour) {
    sheet.shadow(0, 0, r * 0.94, r * 0.94, 0.5);
    sheet.circle(0, 0, r * 0.95, dark(colour, 0.2));
    // Smaller and moved up to the left, so that the darker circle beneath shows as the side of the
    // cake. The spots below use the same centre.
    sheet.circle(-2, -5, r * 0.92, sheet.lit(colour, 0.3));
    for (let spot = 0; spot < 150; spot++) {
      const [x, y] = sheet.within(-2, -5, r * 0.88);
      sheet.circle(x, y, sheet.between(1.5, 4), dark(colour, 0.3), 'fill-opacity=".3"');
    }
    for (let cut = 0; cut < 8; cut++)
      sheet.line(
        `M0 0L${r * 0.9} 0`,
        dark(colour, 0.35),
        3,
        `transform="rotate(${cut * 45 + 12})"`
      );
    // Drawn after the cuts, because they start at the centre and the hole must cover their inner
    // ends. The second circle is off centre and leaves a dark crescent: the inner wall.
    sheet.circle(0, 0, r * 0.24, dark(colour, 0.55));
    sheet.circle(4, 6, r * 0.21, '#efe3d3');
    sheet.shine(r, 0.3);
  },
  pie(sheet, r, colour) {
    sheet.shadow(0, 0, r * 0.97, r * 0.97, 0.5);
    for (let crimp = 0; crimp < 34; crimp++) {
      const angle = (crimp / 34) * Math.PI * 2;
      const x = Math.cos(angle) * r * 0.91;
      const y = Math.sin(angle) * r * 0.91;
      sheet.circle(x, y, r * 0.105, sheet.lit(dark(colour, 0.12), 0.3));
    }
    // The lid ends at 0.87 r and covers the inner part of the crimps, which reach from about 0.8 r
    // to just beyond r.
    sheet.circle(0, 0, r * 0.87, sheet.lit(colour, 0.28));
    for (let spot = 0; spot < 40; spot++) {
      const [x, y] = sheet.within(0, 0, r * 0.8);
      sheet.circle(x, y, sheet.between(4, 16), dark(colour, 0.35), 'fill-opacity=".14"');
    }
    for (let cut = 0; cut < 6; cut++) {
      const slit = `M0 ${-r * 0.2}Q${r * 0.05} ${-r * 0.36} 0 ${-r * 0.52}`;
      sheet.line(slit, dark(colour, 0.6), 8, `transform="rotate(${cut * 60})"`);
      sheet.line(slit, light(colour, 0.4), 2, `transform="rotate(${cut * 60}) translate(5 0)"`);
    }
    sheet.shine(r, 0.4);
  },
  pizza(sheet, r, colour) {
    const outline = sheet.blob(0, 0, r, r, 0.025, 16);
    sheet.under(outline, 7);
    sheet.path(outline, sheet.lit('#dd9c4e', 0.35));
    for (let blister = 0; blister < 26; blister++) {
      const angle = sheet.between(0, Math.PI * 2);
      // At 0.93 r, on the bare rim: the topping that follows ends near 0.85 r. `colour` is for
      // that topping, while the dough keeps its own.
      const [x, y] = [Math.cos(angle) * r * 0.93, Math.sin(angle) * r * 0.93];
      sheet.circle(x, y, sheet.between(3, 8), '#7b3d14', 'fill-opacity=".45"');
    }
    sheet.path(sheet.blob(0, 0, r * 0.85, r * 0.85, 0.03, 15), sheet.lit(colour, 0.2));
    for (let melted = 0; melted < 30; melted++) {
      const [x, y] = sheet.within(0, 0, r * 0.72);
      const size = sheet.between(14, 36);
      sheet.path(sheet.blob(x, y, size, size * 0.8, 0.2, 8), '#ffe2a0', 'fill-opacity=".85"');
      sheet.circle(x + size * 0.2, y, size * 0.25, '#d98a3a', 'fill-opacity=".4"');
    }
  },
  /** Fried flat in a pan: omelettes, pancakes, flat breads. */
  pancake(sheet, r, colour) {
    const outline = sheet.blob(0, 0, r, r * 0.96, 0.05, 13);
    sheet.under(outline, 6);
    sheet.path(outline, sheet.lit(colour, 0.22), `stroke="${dark(colour, 0.25)}" stroke-width="5"`);
    for (let spot = 0; spot < 55; spot++) {
      const [x, y] = sheet.within(0, 0, r * 0.86);
      const size = sheet.between(5, 21);
      sheet.path(sheet.blob(x, y, size, size * 0.7, 0.25, 7), '#a9561a', 'fill-opacity=".26"');
    }
    for (let turn = 1; turn < 4; turn++)
      sheet.circle(
        r * 0.04,
        0,
        r * turn * 0.24,
        'none',
        `stroke="${dark(colour, 0.3)}" stroke-width="3" stroke-opacity=".25"`
      );
    sheet.shine(r, 0.3);
  },
  /** Shaved ice with syrup running down. */
  ice(sheet, r, colour) {
    sheet.shadow(0, 0, r * 0.85, r * 0.85, 0.3);
    sheet.path(sheet.blob(0, 0, r * 0.9, r * 0.9, 0.06, 14), sheet.lit('#f3f8fb', 0.1));
    const syrups = [colour, '#8a4a1c', '#6fbf5a', colour, '#8a4a1c'];
    syrups.forEach((syrup, index) => {
      // Five syrups, 72 degrees apart, make a full turn. With another number of syrups the 72 must
      // change too.
      const turn = `transform="rotate(${index * 72 + 20})"`;
      sheet.path(
        `M0 -8C${r * 0.4} ${-r * 0.3} ${r * 0.7} ${-r * 0.34} ${r * 0.78} -6C${r * 0.66} ${r * 0.2} ${r * 0.3} ${r * 0.2} 0 -8Z`,
        syrup,
        `${turn} fill-opacity=".62"`
      );
    });
    sheet.line(sheet.strokes(r * 0.85, 260, 4), '#ffffff', 4, 'stroke-opacity=".75"');
    sheet.shine(r, 0.5);
  },
} satisfies Record<string, Filling>;
