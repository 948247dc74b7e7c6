/** What lies on a plate or in a bowl, seen from above. */
import { dark, light, mix, type Sheet } from './sheet';

/** Fills the circle (0, 0, r) of a dish. */
type Base = (sheet: Sheet, r: number, colour: string) => void;
/** Lies on top at the origin; most are about 60 wide. */
type Piece = (sheet: Sheet, colour: string) => void;

/** Many short strokes, as one outline. */
function strokes(sheet: Sheet, r: number, count: number, length: number): string {
  // One string for all strokes lets a caller draw them as a single line with one colour and width.
  // A stroke from (3, -2) at angle 0 with length 8 becomes "M3.0 -2.0l8.0 0.0".
  return Array.from({ length: count }, () => {
    const [x, y] = sheet.within(0, 0, r);
    // Half a turn is enough, since a stroke looks the same from either end. Only its start is kept
    // within r, so it may reach beyond by its length.
    const angle = sheet.between(0, Math.PI);
    const dx = Math.cos(angle) * length;
    const dy = Math.sin(angle) * length;
    return `M${x.toFixed(1)} ${y.toFixed(1)}l${dx.toFixed(1)} ${dy.toFixed(1)}`;
  }).join('');
}

/**
 * White that fades to nothing, up and to the left like the other highlights. For r = 100 it
 * reaches from -88 to 32 across and from -80 to 16 down. Call it last, or what follows would lie
 * on top of the light.
 */
const shine = (sheet: Sheet, r: number, strength = 0.3) =>
  sheet.oval(
    -r * 0.28,
    -r * 0.32,
    r * 0.6,
    r * 0.48,
    sheet.fade('#ffffff', '#ffffff', strength, 0)
  );

/** A shade beneath something that isn't round. */
const under = (sheet: Sheet, outline: string, down = 5) =>
  sheet.path(outline, '#4a1f0c', `transform="translate(2 ${down})" fill-opacity=".35"`);

/**
 * `leaves` uses `pieces`, which is declared further down. That works because it is read only when
 * a dish is drawn, after the whole module has loaded; don't use it while this object is being
 * built.
 */
export const bases = {
  rice(sheet, r, colour) {
    sheet.shadow(0, 0, r * 0.92, r * 0.92, 0.35);
    sheet.path(sheet.blob(0, 0, r, r, 0.05, 14), sheet.lit(colour, 0.18));
    // Four layers of 190 strokes, 760 grains in just four lines. The lightest must come last to
    // lie on top.
    for (const tone of [
      dark(colour, 0.25),
      dark(colour, 0.08),
      light(colour, 0.22),
      light(colour, 0.45),
    ])
      sheet.line(strokes(sheet, r * 0.96, 190, 8), tone, 6);
    shine(sheet, r);
  },
  soup(sheet, r, colour) {
    sheet.circle(0, 0, r, sheet.fade(light(colour, 0.1), dark(colour, 0.13)));
    // Drops of fat keep to 0.93 r. With r = 200 the largest, 13, on the outermost place reaches
    // 199 and stays inside the bowl.
    for (let drop = 0; drop < 34; drop++) {
      const [x, y] = sheet.within(0, 0, r * 0.93);
      const size = sheet.between(3, 13);
      sheet.circle(x, y, size, light(colour, 0.45), 'fill-opacity=".35"');
      sheet.circle(x - size * 0.3, y - size * 0.3, size * 0.25, '#ffffff', 'fill-opacity=".6"');
    }
    shine(sheet, r, 0.2);
  },
  noodles(sheet, r, colour) {
    sheet.shadow(0, 0, r * 0.92, r * 0.92, 0.35);
    sheet.path(sheet.blob(0, 0, r * 0.96, r * 0.96, 0.05, 14), dark(colour, 0.4));
    for (let strand = 0; strand < 90; strand++) {
      const away = r * sheet.between(0.1, 0.93);
      const from = sheet.between(0, Math.PI * 2);
      // Beyond about 0.31 r the angle shrinks as the radius grows, so strands there are 0.4 r to
      // 1.05 r long wherever they lie. The limit of 1.6 keeps the small inner ones from winding
      // round themselves.
      const to = from + sheet.between(0.8, 2.1) * Math.min(1.6, (r * 0.5) / away);
      // An outer strand has little room to move: at 0.9 r its centre shifts by up to 0.05 r, at
      // 0.2 r by up to 0.4 r.
      const [cx, cy] = sheet.within(0, 0, (r - away) * 0.5);
      const at = (angle: number) =>
        `${(cx + Math.cos(angle) * away).toFixed(1)} ${(cy + Math.sin(angle) * away).toFixed(1)}`;
      const d = `M${at(from)}A${away.toFixed(1)} ${away.toFixed(1)} 0 0 1 ${at(to)}`;
      const tone = mix(dark(colour, 0.1), light(colour, 0.25), sheet.random());
      // Edge, strand and gloss follow one curve and must be drawn together. If all edges came
      // first, crossing strands would melt into one another.
      sheet.line(d, dark(colour, 0.45), 11, 'stroke-opacity=".55"');
      sheet.line(d, tone, 8);
      sheet.line(d, light(tone, 0.55), 2, 'stroke-opacity=".6"');
    }
  },
  sauce(sheet, r, colour) {
    const outline = sheet.blob(0, 0, r, r, 0.06, 13);
    under(sheet, outline, 4);
    sheet.path(outline, sheet.lit(colour, 0.25));
    for (let drop = 0; drop < 18; drop++) {
      const [x, y] = sheet.within(0, 0, r * 0.85);
      const size = sheet.between(8, 26);
      sheet.oval(x, y, size, size * 0.5, light(colour, 0.35), 'fill-opacity=".3"');
    }
    // With the length 2 and the width 3.5 these strokes are little more than dots, like ground
    // spice.
    sheet.line(strokes(sheet, r * 0.85, 60, 2), dark(colour, 0.45), 3.5, 'stroke-opacity=".5"');
    shine(sheet, r, 0.22);
  },
  leaves(sheet, r, colour) {
    sheet.shadow(0, 0, r * 0.85, r * 0.85, 0.4);
    sheet.path(sheet.blob(0, 0, r * 0.85, r * 0.85, 0.08, 12), dark(colour, 0.45));
    for (let leaf = 0; leaf < 75; leaf++) {
      const [x, y] = sheet.within(0, 0, r * 0.86);
      // A new tone for each leaf keeps neighbours apart, as there is no edge between them but
      // their shade.
      const tone = mix(dark(colour, 0.35), light(colour, 0.15), sheet.random());
      sheet.placed(x, y, sheet.between(0, 360), sheet.between(1, 1.7), () =>
        pieces.leaf(sheet, tone)
      );
    }
  },
  /** Baked, with a rough golden top. */
  crust(sheet, r, colour) {
    sheet.circle(0, 0, r, sheet.lit(colour, 0.2));
    for (let lump = 0; lump < 130; lump++) {
      const [x, y] = sheet.within(0, 0, r * 0.96);
      const size = sheet.between(7, 19);
      // The highlight below is made from this tone and not from `colour`, so that it suits dark
      // and light lumps alike.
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
    shine(sheet, r, 0.25);
  },
  /** A round cake with one slice pulled out. */
  cake(sheet, r, colour) {
    const inside = '#f8e6b4';
    // A sector: from the centre to the edge, along the circle and back. The flag for the long way
    // round depends on the angle, since the cake needs it and the slice doesn't.
    const arc = (size: number, from: number, to: number) => {
      const at = (angle: number) =>
        `${(Math.cos(angle) * size).toFixed(1)} ${(Math.sin(angle) * size).toFixed(1)}`;
      const large = to - from > Math.PI ? 1 : 0;
      return `M0 0L${at(from)}A${size} ${size} 0 ${large} 1 ${at(to)}Z`;
    };
    // Shade, inside and top are the same sector at three heights. `shift` comes first in the
    // transform, so that the three move together.
    const piece = (from: number, to: number, shift: string) => {
      sheet.path(
        arc(r * 0.9, from, to),
        '#4a1f0c',
        `transform="${shift} translate(5 12)" fill-opacity=".35"`
      );
      sheet.path(arc(r * 0.9, from, to), inside, `transform="${shift} translate(0 7)"`);
      sheet.path(arc(r * 0.9, from, to), sheet.lit(colour, 0.3), `transform="${shift}"`);
    };
    piece(0.62, Math.PI * 2, 'translate(0 0)');
    piece(0, 0.58, 'translate(26 12)');
    for (let spot = 0; spot < 46; spot++) {
      // The cut faces lie at 0.62 and at a full turn. The spots keep away from both, so that their
      // centres stay on the top.
      const angle = sheet.between(0.8, Math.PI * 2 - 0.1);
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
    shine(sheet, r, 0.3);
  },
  /** A tube cake, cut into slices. */
  ring(sheet, r, colour) {
    sheet.shadow(0, 0, r * 0.94, r * 0.94, 0.5);
    sheet.circle(0, 0, r * 0.95, dark(colour, 0.2));
    sheet.circle(-2, -5, r * 0.92, sheet.lit(colour, 0.3));
    for (let spot = 0; spot < 150; spot++) {
      const [x, y] = sheet.within(-2, -5, r * 0.88);
      sheet.circle(x, y, sheet.between(1.5, 4), dark(colour, 0.3), 'fill-opacity=".3"');
    }
    // Eight lines from the centre, 45 degrees apart and turned by 12, so that none is exactly
    // level. The hole has to be drawn after them.
    for (let cut = 0; cut < 8; cut++)
      sheet.line(
        `M0 0L${r * 0.9} 0`,
        dark(colour, 0.35),
        3,
        `transform="rotate(${cut * 45 + 12})"`
      );
    sheet.circle(0, 0, r * 0.24, dark(colour, 0.55));
    sheet.circle(4, 6, r * 0.21, '#efe3d3');
    shine(sheet, r, 0.3);
  },
  pie(sheet, r, colour) {
    sheet.shadow(0, 0, r * 0.97, r * 0.97, 0.5);
    // Neighbours are about 0.17 r apart and 0.21 r wide, so they overlap and form a closed rim.
    for (let crimp = 0; crimp < 34; crimp++) {
      const angle = (crimp / 34) * Math.PI * 2;
      const x = Math.cos(angle) * r * 0.91;
      const y = Math.sin(angle) * r * 0.91;
      sheet.circle(x, y, r * 0.105, sheet.lit(dark(colour, 0.12), 0.3));
    }
    sheet.circle(0, 0, r * 0.87, sheet.lit(colour, 0.28));
    for (let spot = 0; spot < 40; spot++) {
      const [x, y] = sheet.within(0, 0, r * 0.8);
      sheet.circle(x, y, sheet.between(4, 16), dark(colour, 0.35), 'fill-opacity=".14"');
    }
    for (let cut = 0; cut < 6; cut++) {
      const slit = `M0 ${-r * 0.2}Q${r * 0.05} ${-r * 0.36} 0 ${-r * 0.52}`;
      sheet.line(slit, dark(colour, 0.6), 8, `transform="rotate(${cut * 60})"`);
      // The shift comes after the turn and so follows the turned axes: the light edge is on the
      // same side of each slit, not on the right of the picture.
      sheet.line(slit, light(colour, 0.4), 2, `transform="rotate(${cut * 60}) translate(5 0)"`);
    }
    shine(sheet, r, 0.4);
  },
  pizza(sheet, r, colour) {
    const outline = sheet.blob(0, 0, r, r, 0.025, 16);
    under(sheet, outline, 7);
    // The dough has a fixed colour. `colour` is that of the sauce, which leaves about 0.15 r of
    // the dough bare.
    sheet.path(outline, sheet.lit('#dd9c4e', 0.35));
    for (let blister = 0; blister < 26; blister++) {
      const angle = sheet.between(0, Math.PI * 2);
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
    under(sheet, outline, 6);
    sheet.path(outline, sheet.lit(colour, 0.22), `stroke="${dark(colour, 0.25)}" stroke-width="5"`);
    for (let spot = 0; spot < 55; spot++) {
      const [x, y] = sheet.within(0, 0, r * 0.86);
      const size = sheet.between(5, 21);
      sheet.path(sheet.blob(x, y, size, size * 0.7, 0.25, 7), '#a9561a', 'fill-opacity=".26"');
    }
    // Three faint rings at 0.24, 0.48 and 0.72 r, a little off centre. The loop starts at 1
    // because a ring of radius 0 would show nothing.
    for (let turn = 1; turn < 4; turn++)
      sheet.circle(
        r * 0.04,
        0,
        r * turn * 0.24,
        'none',
        `stroke="${dark(colour, 0.3)}" stroke-width="3" stroke-opacity=".25"`
      );
    shine(sheet, r, 0.3);
  },
  /** Shaved ice with syrup running down. */
  ice(sheet, r, colour) {
    sheet.shadow(0, 0, r * 0.85, r * 0.85, 0.3);
    sheet.path(sheet.blob(0, 0, r * 0.9, r * 0.9, 0.06, 14), sheet.lit('#f3f8fb', 0.1));
    const syrups = [colour, '#8a4a1c', '#6fbf5a', colour, '#8a4a1c'];
    syrups.forEach((syrup, index) => {
      const turn = `transform="rotate(${index * 72 + 20})"`;
      sheet.path(
        `M0 -8C${r * 0.4} ${-r * 0.3} ${r * 0.7} ${-r * 0.34} ${r * 0.78} -6C${r * 0.66} ${r * 0.2} ${r * 0.3} ${r * 0.2} 0 -8Z`,
        syrup,
        `${turn} fill-opacity=".62"`
      );
    });
    // White flakes over the syrup make it look soaked in; before it they would be tinted.
    sheet.line(strokes(sheet, r * 0.85, 260, 4), '#ffffff', 4, 'stroke-opacity=".75"');
    shine(sheet, r, 0.5);
  },
} satisfies Record<string, Base>;

/**
 * The keys are the names by which a piece is asked for, and they make up PieceName: a new name
 * must also be changed in `widths`, where the compiler checks it, and in `usual`, where it
 * doesn't. Draw around the origin, from the lowest layer to the top.
 */
export const pieces = {
  /** Rice pressed into a cone. */
  cone(sheet, colour) {
    // The size is fixed, as a piece is told no radius: the foot is 0.62 of 185, about 115, so the
    // cone is some 230 wide.
    const r = 185;
    sheet.shadow(0, 0, r * 0.62, r * 0.62, 0.5);
    const steps = 12;
    for (let step = 0; step < steps; step++) {
      // Seen from above, a cone is a pile of shrinking circles. The step stops at 11 of 12, so the
      // tip still has a radius of about 9.6. Each circle moves further up to the left, by 17.6 and
      // 26.4 in the end.
      const size = r * 0.62 * (1 - step / steps);
      const tone = mix(dark(colour, 0.22), light(colour, 0.55), step / steps);
      sheet.circle(-step * 1.6, -step * 2.4, size, tone);
      // The strokes are made around the origin, so they need the same shift as their circle.
      sheet.line(
        strokes(sheet, size, 26, 7),
        light(tone, 0.35),
        5,
        `transform="translate(${-step * 1.6} ${-step * 2.4})"`
      );
    }
  },
  leaf(sheet, colour) {
    // A curve goes only half as far as its control point, so the 20 here gives a leaf 56 long and
    // about 20 high.
    const outline = 'M-28 0Q-8 -20 28 0Q-8 20 -28 0Z';
    under(sheet, outline, 3);
    sheet.path(outline, sheet.slope(light(colour, 0.2), dark(colour, 0.25)));
    sheet.line(
      'M-26 0H22M-10 0L0 -8M-10 0L0 8M4 0L12 -5M4 0L12 5',
      light(colour, 0.3),
      1.3,
      'stroke-opacity=".8"'
    );
  },
  meat(sheet, colour) {
    const outline = sheet.blob(0, 0, 33, 28, 0.24, 5);
    under(sheet, outline);
    sheet.path(outline, sheet.lit(dark(colour, 0.35), 0.2));
    // The same outline, smaller and moved up by 5, as the top of the piece. Of the dark one below
    // about 10 stays visible at the bottom and almost nothing above, which looks like its side.
    sheet.path(outline, sheet.lit(colour, 0.22), 'transform="translate(-2 -5) scale(.88 .8)"');
    // Made once and drawn twice: the light copy lies 2 above the dark one, so the fibres look like
    // grooves. Two separate sets would be unrelated scratches.
    const fibres = Array.from({ length: 9 }, () => {
      const [x, y] = sheet.within(-5, -2, 16);
      return `M${x.toFixed(0)} ${y.toFixed(0)}q5 -2 11 -1`;
    }).join('');
    sheet.line(fibres, dark(colour, 0.5), 2.2, 'stroke-opacity=".4"');
    sheet.line(
      fibres,
      light(colour, 0.45),
      1.5,
      'transform="translate(0 -2)" stroke-opacity=".45"'
    );
    sheet.oval(-7, -15, 9, 3, '#ffffff', 'fill-opacity=".4"');
  },
  /** Sliced meat with a browned edge. */
  slice(sheet, colour) {
    const outline = 'M-38 16C-40 -24 40 -24 38 16Q0 28 -38 16Z';
    under(sheet, outline);
    sheet.path(outline, sheet.lit(dark(colour, 0.42), 0.3));
    // Here the lighter meat moves down: its top goes from about -14 to -6, while its bottom stays
    // near 22. So the browned edge is broad on one side only.
    sheet.path(outline, sheet.lit(colour, 0.2), 'transform="translate(0 5) scale(.9 .8)"');
    sheet.line('M-24 8Q0 0 24 8M-18 15Q0 9 18 15', dark(colour, 0.25), 2, 'stroke-opacity=".5"');
  },
  /** Meat pulled apart. */
  shreds(sheet, colour) {
    for (let shred = 0; shred < 16; shred++) {
      const [x, y] = sheet.within(0, 0, 22);
      // Turned by at most 40 degrees either way, so that the shreds lie roughly in one direction,
      // as torn meat does.
      const turn = sheet.between(-40, 40);
      const tone = mix(dark(colour, 0.22), light(colour, 0.4), sheet.random());
      sheet.placed(x, y, turn, 1, () => {
        sheet.line(
          'M-17 0Q0 -6 17 2',
          '#4a1f0c',
          8,
          'transform="translate(1 3)" stroke-opacity=".22"'
        );
        sheet.line('M-17 0Q0 -6 17 2', tone, 7.5);
      });
    }
  },
  drumstick(sheet, colour) {
    const leg =
      'M-40 2C-42 -32 -4 -38 18 -16C28 -8 38 -5 44 -3L42 9C34 10 26 14 16 22C-8 40 -40 32 -40 2Z';
    // The bone, with its shade, comes before the leg, which then covers the end at x 40. With its
    // knobs it reaches 75, hence the great width of this piece in `widths`.
    sheet.line('M40 3H68', '#5a2a0c', 10, 'transform="translate(2 5)" stroke-opacity=".35"');
    under(sheet, leg, 6);
    sheet.line('M40 3H66', '#f7ecd8', 9);
    sheet.circle(68, -2, 6.5, '#f7ecd8');
    sheet.circle(69, 8, 6.5, '#efe0c6');
    sheet.path(leg, sheet.lit(colour, 0.34));
    sheet.oval(-16, -13, 14, 6, '#ffffff', 'fill-opacity=".4" transform="rotate(-12)"');
    for (let spot = 0; spot < 9; spot++) {
      const [x, y] = sheet.within(-10, 2, 24);
      sheet.circle(x, y, sheet.between(1.5, 3.5), dark(colour, 0.5), 'fill-opacity=".45"');
    }
  },
  // A piece that takes no colour, like this one, has fixed colours: one given for it in a dish
  // changes nothing.
  friedEgg(sheet) {
    const white = sheet.blob(0, 0, 62, 54, 0.13, 10);
    under(sheet, white, 6);
    sheet.path(white, '#fffdf6', 'stroke="#e2a95c" stroke-width="4"');
    sheet.path(sheet.blob(3, 4, 44, 38, 0.1), '#f3ead9', 'fill-opacity=".7"');
    sheet.circle(-2, -1, 25, sheet.lit('#ffa817', 0.3));
    sheet.oval(-10, -10, 8, 5, '#ffffff', 'fill-opacity=".75"');
  },
  halfEgg(sheet) {
    sheet.shadow(0, 0, 34, 27, 0.4);
    sheet.oval(0, 0, 35, 28, sheet.lit('#fffaf0', 0.12));
    // The yolk is moved by 3, because an egg cut lengthwise has it nearer to one end.
    sheet.circle(3, 0, 17, sheet.lit('#ffa51f', 0.28));
    sheet.oval(-3, -6, 5, 3, '#ffffff', 'fill-opacity=".6"');
  },
  egg(sheet, colour) {
    sheet.shadow(0, 0, 36, 28, 0.4);
    sheet.oval(0, 0, 37, 29, sheet.lit(colour, 0.35));
    sheet.oval(-12, -11, 11, 6, '#ffffff', 'fill-opacity=".6"');
  },
  cucumber(sheet) {
    sheet.shadow(0, 0, 29, 29, 0.35);
    sheet.circle(0, 0, 29, '#4c9a3c');
    sheet.circle(0, 0, 25.5, '#d9f0b4');
    sheet.circle(0, 0, 16, '#c4e596');
    // Each seed is drawn above the centre and turned around it, 8 times 45 degrees. It reaches
    // from 6 to 16 and so just touches the edge of the inner circle.
    for (let seed = 0; seed < 8; seed++)
      sheet.oval(0, -11, 2.2, 5, '#f6ffe2', `transform="rotate(${seed * 45})"`);
  },
  tomato(sheet) {
    sheet.shadow(0, 0, 29, 29, 0.35);
    sheet.circle(0, 0, 29, '#d8311f');
    sheet.circle(0, 0, 25, '#f2583e');
    // Five chambers, 72 degrees apart. They come before the core, which covers the point where
    // they meet.
    for (let seed = 0; seed < 5; seed++)
      sheet.oval(0, -13, 7, 8, '#ffb27a', `transform="rotate(${seed * 72})"`);
    sheet.circle(0, 0, 5, '#ff8d70');
  },
  /** Sliced across: carrots, sausages, bananas, mushrooms. */
  coin(sheet, colour) {
    sheet.shadow(0, 0, 22, 22, 0.35);
    sheet.circle(0, 0, 23, sheet.lit(colour, 0.25));
    sheet.circle(0, 0, 17, light(colour, 0.25), 'fill-opacity=".7"');
    sheet.circle(0, 0, 5, dark(colour, 0.2), 'fill-opacity=".35"');
  },
  lime(sheet) {
    sheet.shadow(0, 0, 29, 29, 0.35);
    sheet.circle(0, 0, 30, '#5aa02c');
    sheet.circle(0, 0, 26, '#eef8c6');
    // A segment spans about 44 of its 45 degrees where it is widest, so a thin pale wall remains
    // between two of them.
    for (let part = 0; part < 8; part++)
      sheet.path('M0 -4L-8 -20Q0 -26 8 -20Z', '#a5d64a', `transform="rotate(${part * 45})"`);
  },
  chilli(sheet, colour) {
    // Two halves, because SVG leaves out an arc that ends where it starts. Drawn as a line, it is
    // a ring and not a disc.
    const ring = 'M-9 0A9 7 0 1 1 9 0A9 7 0 1 1 -9 0';
    sheet.line(ring, '#4a1f0c', 6, 'transform="translate(1 2)" stroke-opacity=".35"');
    sheet.line(ring, colour, 5.5);
    sheet.circle(-2, 1, 1.8, '#ffe9b0');
    sheet.circle(3, -1, 1.8, '#ffe9b0');
  },
  /** A whole pod. */
  pod(sheet, colour) {
    const outline = 'M-34 -7Q-10 -16 14 -6Q34 2 46 16Q20 14 4 10Q-22 10 -34 -7Z';
    under(sheet, outline, 4);
    sheet.path(outline, sheet.lit(colour, 0.35));
    sheet.line('M-24 -8Q-4 -12 14 -3', '#ffffff', 3, 'stroke-opacity=".5"');
    sheet.line('M-33 -7L-46 -14', '#4f8f2a', 5);
  },
  springOnion(sheet) {
    sheet.circle(1, 2, 8, '#4a1f0c', 'fill-opacity=".25"');
    sheet.circle(0, 0, 7.5, '#e8f7c8', 'stroke="#4fa32e" stroke-width="4"');
  },
  shallots(sheet) {
    // Each call gives another curl, so there are five: two dark ones below and three light ones on
    // top. It is a function for that reason; a fixed string would put them in one place.
    const curls = () =>
      `M${sheet.between(-16, 6).toFixed(0)} ${sheet.between(-12, 12).toFixed(0)}q8 -9 16 0`;
    sheet.line(curls() + curls(), '#7d3d10', 5);
    sheet.line(curls() + curls() + curls(), '#c4762a', 4);
  },
  sprouts(sheet) {
    for (let sprout = 0; sprout < 6; sprout++) {
      // From -20 to 20 in steps of 8, which centres the six sprouts. Another number of them needs
      // another start.
      const y = sprout * 8 - 20;
      const stem = `M-30 ${y}Q0 ${(y + sheet.between(-16, 16)).toFixed(0)} 28 ${y}`;
      sheet.line(stem, '#a9905c', 7, 'transform="translate(1 3)" stroke-opacity=".45"');
      sheet.line(stem, '#fffdf0', 6);
      sheet.oval(30, y, 6, 4.5, '#f0d268');
    }
  },
  /** Beans, water spinach, vegetables in batons. */
  stalks(sheet, colour) {
    for (let stalk = 0; stalk < 5; stalk++) {
      const y = stalk * 11 - 22;
      // The bend is random, so the line is kept: shade, stalk and gloss must follow the same one.
      const line = `M-34 ${y}Q0 ${(y + sheet.between(-9, 9)).toFixed(0)} 34 ${(y + sheet.between(-6, 6)).toFixed(0)}`;
      sheet.line(line, '#4a1f0c', 9, 'transform="translate(1 3)" stroke-opacity=".35"');
      sheet.line(line, mix(colour, dark(colour, 0.3), sheet.random()), 9);
      sheet.line(line, light(colour, 0.5), 2, 'transform="translate(0 -2)" stroke-opacity=".6"');
    }
  },
  prawn(sheet, colour) {
    // The body is one thick line along most of a circle with the radius 23, open at the bottom.
    // The bands below are placed for this radius and the width of 20, so change them together.
    const body = 'M-20 14A23 23 0 1 1 16 19';
    sheet.line(body, '#4a1f0c', 21, 'transform="translate(2 5)" stroke-opacity=".35"');
    sheet.line(body, colour, 20);
    sheet.line(body, light(colour, 0.6), 8, 'transform="translate(-2 -3)" stroke-opacity=".7"');
    sheet.line(
      'M-32 1L-17 4M-29 -16L-16 -8M-14 -31L-8 -17M8 -32L4 -18M26 -19L14 -10M31 2L16 4',
      '#ffffff',
      3,
      'stroke-opacity=".55"'
    );
    // The tail comes last and covers the blunt end of the line at (16, 19).
    sheet.path('M12 12L34 24L24 28L20 40L5 25Z', sheet.lit(dark(colour, 0.1), 0.3));
  },
  tofu(sheet, colour) {
    sheet.box(-22, -17, 48, 42, 8, '#4a1f0c', 'fill-opacity=".35"');
    sheet.box(-24, -22, 48, 42, 8, sheet.lit(colour, 0.3));
    sheet.box(-17, -16, 34, 28, 6, light(colour, 0.35), 'fill-opacity=".55"');
  },
  /** A cut piece of something in two layers: its top and, darker, its side. */
  block(sheet, colour) {
    sheet.box(-38, -22, 82, 64, 6, '#4a1f0c', 'fill-opacity=".35"');
    // The side reaches down to 34, the top drawn over it ends at 12: 22 of the side stay visible.
    // The light band starts at 10, so that no gap shows beneath the top.
    sheet.box(-40, -12, 80, 46, 5, dark(colour, 0.35));
    sheet.box(-40, 10, 80, 10, 2, light(colour, 0.35), 'fill-opacity=".6"');
    sheet.box(-40, -32, 80, 44, 6, sheet.lit(colour, 0.25));
    sheet.oval(-14, -20, 20, 6, '#ffffff', 'fill-opacity=".3"');
    // The strokes are moved up by 10, to the middle of the top, and with a radius of 14 they stay
    // off the side.
    sheet.line(
      strokes(sheet, 14, 12, 2),
      dark(colour, 0.4),
      3,
      'stroke-opacity=".35" transform="translate(0 -10)"'
    );
  },
  /** The same with white sticky rice or coconut below. */
  layered(sheet, colour) {
    sheet.box(-32, -30, 70, 70, 5, '#4a1f0c', 'fill-opacity=".35"');
    sheet.box(-34, -8, 68, 44, 4, '#f4efe2');
    sheet.line(
      strokes(sheet, 16, 26, 6),
      '#d8cdb4',
      4,
      'transform="translate(0 22)" stroke-opacity=".7"'
    );
    // Three layers overlap from below: this darker edge hides the white down to 7, and the top
    // then hides the edge down to -4. White remains from 7 to 36, with its grains around 22.
    sheet.box(-34, -8, 68, 15, 2, dark(colour, 0.22));
    sheet.box(-34, -36, 68, 32, 4, sheet.lit(colour, 0.25));
    sheet.oval(-10, -28, 18, 5, '#ffffff', 'fill-opacity=".45"');
  },
  roll(sheet, colour) {
    sheet.box(-50, -13, 106, 36, 17, '#4a1f0c', 'fill-opacity=".35"');
    sheet.box(-53, -20, 106, 37, 17, sheet.lit(colour, 0.32));
    sheet.box(-42, -15, 80, 8, 4, '#ffffff', 'fill-opacity=".32"');
    // Each spot has its own place and size, so two rolls differ even in one colour.
    for (let spot = 0; spot < 8; spot++)
      sheet.circle(
        sheet.between(-42, 42),
        sheet.between(-10, 12),
        sheet.between(2, 6),
        dark(colour, 0.4),
        'fill-opacity=".3"'
      );
  },
  /** A cut roll, standing: its filling shows. */
  maki(sheet, colour) {
    sheet.shadow(0, 0, 31, 31, 0.45);
    sheet.circle(0, 0, 32, sheet.lit(colour, 0.2));
    sheet.circle(0, 0, 25, '#f7ead0');
    // `colour` is for the wrapper only. The fillings lie within 15 of the centre and are at most 9
    // in radius, so they reach 24 and stay inside the pale circle of 25.
    for (const filling of ['#f08a3c', '#79b84a', '#ffd35c', '#e8553c', '#fff6e0', '#8fc45c']) {
      const [x, y] = sheet.within(0, 0, 15);
      sheet.circle(x, y, sheet.between(6, 9), filling);
    }
  },
  ball(sheet, colour) {
    sheet.shadow(0, 0, 28, 28, 0.45);
    sheet.circle(0, 0, 29, sheet.lit(colour, 0.38));
    sheet.oval(-9, -12, 8, 5, '#ffffff', 'fill-opacity=".6"');
  },
  coconutBall(sheet, colour) {
    // Both this and `tart` start from the plain ball, so a change to its size or light changes
    // them too. The strokes must follow it, or it would cover them.
    pieces.ball(sheet, colour);
    sheet.line(strokes(sheet, 26, 34, 7), '#ffffff', 2.6, 'stroke-opacity=".9"');
  },
  tart(sheet, colour) {
    pieces.ball(sheet, colour);
    sheet.circle(0, -2, 3.5, '#4a2410');
    sheet.line('M0 -2L5 5', '#4a2410', 3);
  },
  cookie(sheet, colour) {
    const outline = sheet.blob(0, 0, 46, 45, 0.05, 10);
    under(sheet, outline, 6);
    sheet.path(outline, sheet.lit(colour, 0.28));
    for (let chip = 0; chip < 9; chip++) {
      const [x, y] = sheet.within(0, 0, 35);
      // At most 35 from the centre and about 7 in size, the chips stay inside the edge of about
      // 45.
      sheet.path(sheet.blob(x, y, 7, 6, 0.2, 6), sheet.lit('#4b2412', 0.3));
    }
    sheet.line(strokes(sheet, 36, 14, 1), '#ffffff', 2.6, 'stroke-opacity=".8"');
  },
  /** A little shell-shaped sponge. */
  shell(sheet, colour) {
    const outline = 'M-30 18C-38 -14 -18 -34 0 -34C18 -34 38 -14 30 18C20 30 -20 30 -30 18Z';
    under(sheet, outline);
    sheet.path(outline, sheet.lit(colour, 0.32));
    sheet.line(
      'M0 22V-26M-10 21L-15 -20M10 21L15 -20M-19 18L-26 -8M19 18L26 -8',
      dark(colour, 0.35),
      2.5,
      'stroke-opacity=".5"'
    );
  },
  /** A half-moon of pastry with a crimped edge. */
  puff(sheet, colour) {
    const outline = 'M-50 14A50 44 0 0 1 50 14Q0 30 -50 14Z';
    under(sheet, outline, 7);
    for (let crimp = 0; crimp <= 10; crimp++) {
      // Half a turn from the left corner over the top to the right one. `<=` gives eleven crimps,
      // so that both corners have one: (-48, 14) and (48, 14), with the sixth at (0, -28).
      const angle = Math.PI * (1 + crimp / 10);
      sheet.circle(
        Math.cos(angle) * 48,
        14 + Math.sin(angle) * 42,
        8,
        sheet.lit(dark(colour, 0.12), 0.3)
      );
    }
    // The body covers the inner halves of the crimps, so just a scalloped edge is left of them.
    sheet.path(outline, sheet.lit(colour, 0.34));
    sheet.oval(-8, -8, 20, 7, '#ffffff', 'fill-opacity=".4"');
  },
  toast(sheet, colour) {
    sheet.box(-43, -35, 92, 82, 12, '#4a1f0c', 'fill-opacity=".35"');
    // Crust first, then the crumb, 7 smaller on each side: what stays visible is an even brown
    // frame.
    sheet.box(-46, -41, 92, 82, 12, sheet.lit(dark(colour, 0.2), 0.25));
    sheet.box(-39, -34, 78, 68, 9, sheet.lit(colour, 0.25));
    sheet.line(strokes(sheet, 30, 26, 2), dark(colour, 0.35), 3, 'stroke-opacity=".35"');
  },
  /** A slice of loaf cake. */
  loaf(sheet, colour) {
    const outline = 'M-40 38V-16C-46 -44 46 -44 40 -16V38Q0 44 -40 38Z';
    under(sheet, outline, 7);
    sheet.path(outline, sheet.lit(dark(colour, 0.38), 0.25));
    // The crumb is the outline itself made smaller, so a new shape needs no second path for the
    // crust.
    sheet.path(outline, sheet.lit(colour, 0.2), 'transform="scale(.85 .86) translate(0 2)"');
    sheet.line(strokes(sheet, 27, 26, 2), dark(colour, 0.45), 3.5, 'stroke-opacity=".45"');
  },
  /** Bananas and fruit, cut lengthwise and fried or poached. */
  banana(sheet, colour) {
    const outline = 'M-50 -8Q0 34 50 -8Q56 6 42 18Q0 44 -42 18Q-56 6 -50 -8Z';
    under(sheet, outline);
    sheet.path(outline, sheet.lit(colour, 0.36));
    sheet.line('M-36 8Q0 30 36 8', '#ffffff', 4, 'stroke-opacity=".35"');
    // Few strokes, moved down by 14, because the fruit is curved and its middle lies below the
    // origin.
    sheet.line(
      strokes(sheet, 18, 12, 3),
      dark(colour, 0.4),
      3,
      'transform="translate(0 14)" stroke-opacity=".4"'
    );
  },
  peanut(sheet, colour) {
    sheet.oval(1, 2, 9, 7, '#4a1f0c', 'fill-opacity=".35"');
    sheet.oval(0, 0, 9, 6.5, sheet.lit(colour, 0.35));
  },
  cracker(sheet, colour) {
    const outline = sheet.blob(0, 0, 44, 36, 0.16, 11);
    under(sheet, outline, 6);
    sheet.path(outline, sheet.lit(colour, 0.25));
    for (let bubble = 0; bubble < 12; bubble++) {
      const [x, y] = sheet.within(0, 0, 30);
      sheet.circle(x, y, sheet.between(2, 6), light(colour, 0.6), 'fill-opacity=".6"');
    }
  },
  /** Satay, five of them, side by side. */
  skewers(sheet, colour) {
    // The five lie at -104, -52, 0, 52 and 104, centred like the pieces on each: -78, -36, 6, 48
    // and 90. With another number, change the start too.
    for (let skewer = 0; skewer < 5; skewer++)
      sheet.placed(sheet.between(-8, 16), skewer * 52 - 104, sheet.between(-4, 4), 1.12, () => {
        sheet.line('M-150 0H112', '#4a1f0c', 6, 'transform="translate(2 6)" stroke-opacity=".35"');
        sheet.line('M-150 0H112', '#e0b775', 5.5);
        // The meat is about 62 wide but only 42 apart, so it hides the stick between the pieces
        // and its right end. On the left the stick stays bare from -150 to about -109, as a
        // handle.
        for (let piece = 0; piece < 5; piece++)
          sheet.placed(piece * 42 - 78, 0, sheet.between(-12, 12), 0.95, () =>
            pieces.meat(sheet, colour)
          );
      });
  },
  fish(sheet, colour) {
    const body =
      'M-150 0C-110 -58 20 -66 96 -12L150 -48C142 -14 142 18 150 48L96 14C20 66 -110 58 -150 0Z';
    // About 300 long, five times as much as most pieces, with the head on the left. The fin, the
    // cuts and the eye are placed for this outline.
    under(sheet, body, 9);
    sheet.path(body, sheet.lit(colour, 0.32));
    sheet.path('M-40 -50C-10 -78 40 -66 56 -40Z', dark(colour, 0.25));
    sheet.line(
      'M-60 -34L-30 30M-22 -42L8 40M18 -40L46 32M54 -28L74 20',
      dark(colour, 0.55),
      8,
      'stroke-opacity=".75"'
    );
    sheet.line('M-104 -34Q-86 0 -104 34', dark(colour, 0.4), 4);
    sheet.circle(-122, -8, 8, '#fffaf0');
    sheet.circle(-122, -8, 4, '#2a1710');
    sheet.oval(-40, -30, 52, 8, '#ffffff', 'fill-opacity=".3"');
  },
  fillet(sheet, colour) {
    const outline = 'M-58 -22Q0 -42 56 -20Q66 4 52 26Q0 40 -54 28Q-66 4 -58 -22Z';
    under(sheet, outline, 6);
    sheet.path(outline, sheet.lit(colour, 0.28));
    // The pale lines run across the fillet and bend the same way, like the flakes of the flesh.
    sheet.line(
      'M-38 -26Q-28 0 -38 28M-14 -32Q-2 0 -14 33M12 -32Q24 0 12 33M36 -26Q46 0 36 29',
      light(colour, 0.55),
      3.5,
      'stroke-opacity=".75"'
    );
    sheet.oval(-16, -18, 26, 5, '#ffffff', 'fill-opacity=".4"');
  },
  crab(sheet, colour) {
    // Legs and claw are described once, for the right, and mirrored by the scale of -1. They come
    // before the shell, which hides where they begin. The shell and its highlight stay outside the
    // loop, so that the light falls from one side only.
    for (const side of [-1, 1]) {
      const flip = `transform="scale(${side} 1)"`;
      sheet.line(
        'M50 0Q92 -10 108 24M48 16Q88 16 96 56M40 30Q70 44 70 82',
        dark(colour, 0.15),
        12,
        flip
      );
      sheet.line('M46 -22Q86 -40 88 -74', colour, 17, flip);
      sheet.path(
        'M70 -72C60 -116 84 -132 96 -134L92 -106L112 -126C124 -104 114 -72 88 -66Z',
        sheet.lit(colour, 0.35),
        flip
      );
    }
    sheet.shadow(0, 0, 66, 50, 0.45);
    sheet.path('M-68 -4C-62 -46 62 -46 68 -4C62 50 -62 50 -68 -4Z', sheet.lit(colour, 0.36));
    sheet.oval(-20, -20, 28, 9, '#ffffff', 'fill-opacity=".4"');
    for (const x of [-20, 20]) sheet.circle(x, -40, 6, '#2a1710');
  },
  potato(sheet, colour) {
    const outline = sheet.blob(0, 0, 28, 24, 0.12, 7);
    under(sheet, outline);
    sheet.path(outline, sheet.lit(colour, 0.3));
    sheet.oval(-8, -9, 8, 4, '#ffffff', 'fill-opacity=".45"');
  },
  dumpling(sheet, colour) {
    const outline = 'M-36 12Q-38 -20 0 -24Q38 -20 36 12Q0 28 -36 12Z';
    under(sheet, outline);
    sheet.path(outline, sheet.lit(colour, 0.16));
    // Four folds that meet at one point, (0, -16), where the dough is pinched together.
    sheet.line(
      'M-26 2Q-16 -14 0 -16M26 2Q16 -14 0 -16M-12 8Q-6 -8 0 -16M12 8Q6 -8 0 -16',
      dark(colour, 0.22),
      2.5,
      'stroke-opacity=".6"'
    );
  },
  /** Sweet corn, peas, sago, sesame: small and many. */
  grain(sheet, colour) {
    // Two shapes are enough for a grain. Each one more counts many times over: one dish in
    // dishes.ts has 110 of them.
    sheet.circle(0.8, 1.2, 5.5, '#4a1f0c', 'fill-opacity=".25"');
    sheet.circle(0, 0, 5, sheet.lit(colour, 0.35));
  },
  /** Green jelly strands of cendol. */
  worm(sheet, colour) {
    sheet.line(
      'M-16 0Q-6 -9 2 0T18 0',
      '#4a1f0c',
      8,
      'transform="translate(1 3)" stroke-opacity=".2"'
    );
    // T mirrors the last control point, here (-8, -12) to (12, 12), so the strand bends up and
    // then down without a kink.
    sheet.line('M-20 0Q-8 -12 2 0T22 0', colour, 8);
    sheet.line('M-14 -2Q-6 -9 2 -2', '#ffffff', 2, 'stroke-opacity=".6"');
  },
  /** A crisp little cup with a prawn on top. */
  tartlet(sheet, colour) {
    sheet.shadow(0, 0, 36, 36, 0.45);
    sheet.circle(
      0,
      0,
      37,
      sheet.lit(colour, 0.3),
      `stroke="${dark(colour, 0.2)}" stroke-width="4"`
    );
    sheet.circle(0, 0, 27, '#f3dfae');
    sheet.line(strokes(sheet, 22, 20, 9), '#f5a54a', 4, 'stroke-opacity=".7"');
    // The cup takes the given colour, the prawn the usual one, at 0.62 of its size. `usual` is
    // declared further down, which is fine because it is read only when the piece is drawn.
    sheet.placed(0, 0, 20, 0.62, () => pieces.prawn(sheet, usual.prawn));
  },
  /** A cake of many thin layers, cut. */
  stripes(sheet, colour) {
    sheet.box(-44, -26, 94, 62, 4, '#4a1f0c', 'fill-opacity=".35"');
    sheet.box(-46, -32, 92, 62, 4, colour);
    // Nine lines, 7 apart, from -30 to 26. The last ends at 28.6, just inside the cake, which ends
    // at 30; a tenth would stick out.
    for (let layer = 0; layer < 9; layer++)
      sheet.box(-46, -30 + layer * 7, 92, 2.6, 1, dark(colour, 0.55));
    sheet.box(-46, -32, 92, 62, 4, sheet.fade('#ffffff', '#ffffff', 0.25, 0));
  },
  /** A whole roast bird. */
  roast(sheet, colour) {
    // A drumstick has its bone on the right. Turned by 40 degrees it points down to the right, by
    // 140 down to the left, its mirror image. The body is drawn afterwards and covers the upper
    // ends.
    sheet.placed(-78, 74, 140, 1.25, () => pieces.drumstick(sheet, colour));
    sheet.placed(78, 74, 40, 1.25, () => pieces.drumstick(sheet, colour));
    const body = 'M-92 10C-96 -70 -50 -112 0 -112C50 -112 96 -70 92 10C84 82 -84 82 -92 10Z';
    under(sheet, body, 10);
    sheet.path(body, sheet.lit(colour, 0.36));
    sheet.line('M0 -96Q6 -20 0 60', dark(colour, 0.4), 5, 'stroke-opacity=".4"');
    sheet.path(
      'M-90 -20C-120 -10 -112 44 -72 40Q-66 0 -90 -20Z',
      sheet.lit(dark(colour, 0.1), 0.3)
    );
    sheet.path('M90 -20C120 -10 112 44 72 40Q66 0 90 -20Z', sheet.lit(dark(colour, 0.1), 0.3));
    // The last two numbers of the turn are the middle of the oval. Without them it would turn
    // around the origin and move away from its place.
    sheet.oval(-36, -62, 34, 16, '#ffffff', 'fill-opacity=".4" transform="rotate(-24 -36 -62)"');
    sheet.line(
      strokes(sheet, 76, 60, 3),
      dark(colour, 0.55),
      3,
      'stroke-opacity=".4" transform="translate(0 -16)"'
    );
  },
  /** A small bowl of curry or sauce beside the food. */
  bowlet(sheet, colour) {
    sheet.shadow(0, 0, 62, 62, 0.45);
    sheet.circle(0, 0, 62, sheet.lit('#f7f0e4', 0.15));
    sheet.circle(0, 0, 52, sheet.fade(light(colour, 0.2), dark(colour, 0.2)));
    sheet.oval(-16, -18, 18, 8, '#ffffff', 'fill-opacity=".35"');
    // Spots reach at most 44 plus 5 from the centre, so they stay in the sauce, whose radius is
    // 52.
    for (let spot = 0; spot < 12; spot++) {
      const [x, y] = sheet.within(0, 0, 44);
      sheet.circle(x, y, sheet.between(2, 5), dark(colour, 0.35), 'fill-opacity=".5"');
    }
  },
  bubble(sheet) {
    // Drawn once and kept, because the highlight has to fit the bubble.
    const size = sheet.between(4, 13);
    sheet.circle(0, 0, size, '#f6e2c4', 'fill-opacity=".75" stroke="#fffaf0" stroke-width="1.5"');
    sheet.circle(-size * 0.3, -size * 0.3, size * 0.25, '#ffffff');
  },
  ice(sheet) {
    // Half transparent, so that what lies beneath shows through the cube.
    sheet.box(-16, -15, 34, 32, 7, '#ffffff', 'fill-opacity=".55"');
    sheet.box(-12, -12, 18, 8, 4, '#ffffff', 'fill-opacity=".8"');
  },
  /** A small nest of noodles or a spoon of sauce, on top of something else. */
  noodles: (sheet, colour) => bases.noodles(sheet, 78, colour),
  // These two give a filling a small fixed radius. Its lines keep their width, so the strands are
  // as thick here as on a full plate.
  sauce: (sheet, colour) => bases.sauce(sheet, 74, colour),
  /** Sauce, drawn to and fro in a thin thread. */
  drizzle(sheet, colour) {
    const thread = Array.from({ length: 9 }, (_, turn) => {
      const x = turn * 30 - 135;
      // Keeps the thread in a circle of 150: in the middle a turn aims at 135, at the outer ones,
      // 120 away, at 81. Even turns go up, odd ones down. More turns need a larger circle, or the
      // root becomes NaN.
      const high = Math.sqrt(150 ** 2 - (x + 15) ** 2) * (turn % 2 ? 0.9 : -0.9);
      return `C${x} ${high} ${x + 30} ${high} ${x + 30} 0`;
    });
    const d = `M-135 0${thread.join('')}`;
    sheet.line(d, '#4a1f0c', 8, 'transform="translate(1 4)" stroke-opacity=".25"');
    sheet.line(d, colour, 7);
    sheet.line(d, '#ffffff', 2, 'transform="translate(-1 -1)" stroke-opacity=".35"');
  },
  /** Cream or syrup, poured in and stirred once. */
  swirl(sheet, colour) {
    const curl =
      'M-96 18C-104 -76 84 -104 100 -4C100 74 -42 82 -48 14C-44 -34 42 -36 44 6C40 26 12 26 6 12';
    // A wide faint line under a narrower strong one gives the cream a soft edge.
    sheet.line(curl, colour, 26, 'stroke-opacity=".4"');
    sheet.line(curl, colour, 17, 'stroke-opacity=".85"');
  },
  /** A cut across the fish, with its bone. */
  steak(sheet, colour) {
    const outline = 'M-46 4C-44 -34 40 -38 48 0C50 30 20 34 4 22C-12 36 -46 34 -46 4Z';
    under(sheet, outline, 6);
    // The skin keeps its grey whatever the colour. The flesh is the same outline at 0.9 and 0.86,
    // so a thin rim of skin stays visible.
    sheet.path(outline, sheet.lit('#6d7480', 0.3));
    sheet.path(outline, sheet.lit(colour, 0.16), 'transform="scale(.9 .86)"');
    sheet.line(
      'M-30 2Q-16 -18 0 -6M30 0Q16 -20 0 -6M-24 12Q-12 0 0 -2M24 12Q12 0 0 -2',
      dark(colour, 0.22),
      2.5,
      'stroke-opacity=".6"'
    );
    sheet.circle(0, -4, 6, '#fffaf0', `stroke="${dark(colour, 0.3)}" stroke-width="2"`);
  },
} satisfies Record<string, Piece>;

/**
 * Taken from the object itself, so a new piece is known at once. This needs `satisfies` above:
 * with a plain Record type any string would pass as a name.
 */
export type PieceName = keyof typeof pieces;

/** The colours that things have when a dish doesn't say otherwise. */
export const usual = {
  chilli: '#e02a1c',
  leaf: '#4f9a35',
  peanut: '#dca05a',
  pod: '#d8281a',
  prawn: '#f5824a',
};

/** How wide pieces are, when they are far from 60. */
export const widths: Partial<Record<PieceName, number>> = {
  banana: 108,
  block: 88,
  cookie: 96,
  cracker: 84,
  drumstick: 118,
  egg: 76,
  fillet: 124,
  friedEgg: 124,
  halfEgg: 72,
  layered: 76,
  loaf: 88,
  puff: 108,
  roll: 112,
  stripes: 98,
  tartlet: 78,
  toast: 98,
};
