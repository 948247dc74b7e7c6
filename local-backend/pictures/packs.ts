/** Bottles, jars, bags and tools: what the shop sells, standing, their foot at the origin. */
import { greens } from './greens';
import { dark, light, type Sheet } from './sheet';

/** Draws the product. Returns the middle, width and height of its label, or null without one. */
type Pack = (sheet: Sheet, colour: string) => [y: number, width: number, height: number] | null;

/**
 * Shades from a lighter to a darker tone across the width, which makes a flat outline look round.
 */
const glass = (sheet: Sheet, outline: string, colour: string) => {
  sheet.path(outline, sheet.across(light(colour, 0.28), dark(colour, 0.4)));
};
const gleam = (sheet: Sheet, x: number, top: number, height: number) =>
  sheet.box(x, top, 12, height, 6, '#ffffff', 'fill-opacity=".4"');
/**
 * Centred on x = 0, with "top" as its upper edge. Call it after the body, because it overlaps the
 * neck: the bottle's lid ends at -446 + 62 = -384, while the glass begins at -396. The pale band
 * lies 9 above the lower edge.
 */
const lid = (sheet: Sheet, width: number, top: number, height: number, colour: string) => {
  sheet.box(
    -width / 2,
    top,
    width,
    height,
    10,
    sheet.across(light(colour, 0.35), dark(colour, 0.25))
  );
  sheet.box(-width / 2, top + height - 9, width, 4, 0, '#ffffff', 'fill-opacity=".3"');
};

/**
 * Heights are negative, as y grows downwards from the foot at 0. A pack does not draw its label
 * but only says where there is room for one, so changing an outline means checking the numbers it
 * returns.
 */
export const packs = {
  bottle(sheet, colour) {
    glass(
      sheet,
      'M-34 -396H34V-346C34 -306 104 -300 104 -236V-26Q104 0 78 0H-78Q-104 0 -104 -26V-236C-104 -300 -34 -306 -34 -346Z',
      colour
    );
    lid(sheet, 82, -446, 62, '#c8452f');
    gleam(sheet, -88, -230, 190);
    // The label spans -208 to -52, within the straight part of the sides (-236 to -26), and is as
    // wide as the body.
    return [-130, 208, 156];
  },
  /** Slim, for oil: one sees how full it is. */
  flask(sheet, colour) {
    glass(
      sheet,
      'M-22 -420H22V-318C22 -276 78 -268 78 -210V-20Q78 0 58 0H-58Q-78 0 -78 -20V-210C-78 -268 -22 -276 -22 -318Z',
      light(colour, 0.15)
    );
    // The glass outline again, but starting 40 lower, at -380: that is the level of the oil. The
    // lid ends at -412, so a short empty stretch of neck stays visible.
    sheet.path(
      'M-22 -380H22V-318C22 -276 78 -268 78 -210V-20Q78 0 58 0H-58Q-78 0 -78 -20V-210C-78 -268 -22 -276 -22 -318Z',
      colour,
      'fill-opacity=".45"'
    );
    lid(sheet, 50, -460, 48, '#b58a5a');
    gleam(sheet, -64, -212, 180);
    return [-118, 156, 150];
  },
  jar(sheet, colour) {
    glass(
      sheet,
      'M-104 -300H104Q130 -290 130 -262V-30Q130 0 100 0H-100Q-130 0 -130 -30V-262Q-130 -290 -104 -300Z',
      colour
    );
    sheet.line(
      sheet.strokes(92, 70, 4),
      light(colour, 0.35),
      7,
      'stroke-opacity=".35" transform="translate(0 -150) scale(1.2 1.4)"'
    );
    lid(sheet, 236, -350, 58, '#e9dfce');
    gleam(sheet, -114, -262, 210);
    return [-140, 260, 150];
  },
  /** Small, with a pipette. */
  drops(sheet, colour) {
    glass(
      sheet,
      'M-40 -236H40V-212Q86 -206 86 -166V-20Q86 0 66 0H-66Q-86 0 -86 -20V-166Q-86 -206 -40 -212Z',
      colour
    );
    lid(sheet, 72, -290, 56, '#3a3a3a');
    // The pipette's bulb stands on the lid's upper edge at -290, so the two have to move together.
    sheet.path(
      'M-22 -290V-340Q-22 -372 0 -372Q22 -372 22 -340V-290Z',
      sheet.across('#6a6a6a', '#2a2a2a')
    );
    gleam(sheet, -70, -160, 120);
    return [-92, 172, 124];
  },
  pouch(sheet, colour) {
    sheet.path(
      'M-132 -384Q0 -374 132 -384L146 -30Q120 4 0 4Q-120 4 -146 -30Z',
      sheet.across(light(colour, 0.22), dark(colour, 0.3))
    );
    sheet.path('M-132 -384Q0 -374 132 -384L134 -346Q0 -336 -134 -346Z', light(colour, 0.35));
    // The dashed seam follows the curve of the top band and runs through its middle, 20 below the
    // upper edge.
    sheet.line('M-128 -364Q0 -354 128 -364', dark(colour, 0.2), 3, 'stroke-dasharray="6 6"');
    sheet.line('M-112 -318Q-120 -150 -124 -50', '#ffffff', 9, 'stroke-opacity=".35"');
    return [-196, 236, 210];
  },
  carton(sheet, colour) {
    sheet.path('M-108 -300L-84 -372H84L108 -300Z', light(colour, 0.35));
    sheet.box(-84, -404, 168, 36, 4, light(colour, 0.15));
    sheet.box(-108, -300, 216, 300, 6, sheet.across(light(colour, 0.2), dark(colour, 0.22)));
    // The two folds meet at (0, -316), just above the front panel, and mark the slanted roof. They
    // are drawn last so that no panel covers them.
    sheet.line('M-84 -372L0 -316L84 -372', dark(colour, 0.2), 3, 'stroke-opacity=".5"');
    return [-148, 200, 190];
  },
  /** Of paper, folded at the top. */
  bag(sheet, colour) {
    sheet.path(
      'M-124 -340Q-112 -180 -128 0H128Q112 -180 124 -340Z',
      sheet.across('#fffaf0', '#d9c6ac')
    );
    sheet.path('M-124 -350H124V-296H-124Z', sheet.across(light(colour, 0.25), dark(colour, 0.1)));
    // The paper keeps its cream tone, and the product's colour appears on the fold and on this
    // strip. The label, from -270 to -70, stays clear of both.
    sheet.box(-128, -44, 256, 44, 0, colour, 'fill-opacity=".85"');
    sheet.line(
      'M-70 -290Q-60 -180 -76 -50M84 -290Q74 -170 90 -50',
      '#b59a78',
      3,
      'stroke-opacity=".4"'
    );
    return [-170, 216, 200];
  },
  tin(sheet, colour) {
    sheet.path(
      'M-110 -260V-16A110 26 0 0 0 110 -16V-260Z',
      sheet.across(light(colour, 0.35), dark(colour, 0.3))
    );
    sheet.oval(0, -260, 110, 28, sheet.across('#f4f1ec', '#bdb6ad'));
    // The shading runs the other way from that of the rim, dark to light, which makes the top look
    // sunken.
    sheet.oval(0, -262, 92, 20, sheet.across('#dcd6cd', '#f8f5f0'));
    return [-126, 212, 160];
  },
  wok(sheet) {
    sheet.line('M150 -250Q240 -306 330 -330', '#7a4a2a', 30);
    sheet.line('M150 -254Q240 -312 330 -336', '#b5794a', 8, 'stroke-opacity=".7"');
    // Drawn over the handle's root. The handle starts at (150, -250), inside the rim's oval, so it
    // seems to be fixed behind the wok.
    sheet.path(
      'M-236 -216C-216 -60 -110 -8 0 -8C110 -8 216 -60 236 -216Z',
      sheet.across('#6a6664', '#1f1d1d')
    );
    sheet.oval(0, -216, 236, 74, sheet.across('#8a8582', '#4a4644'));
    sheet.oval(0, -210, 218, 62, sheet.fade('#55504e', '#2a2726'));
    sheet.line('M-150 -190Q-40 -150 90 -166', '#ffffff', 7, 'stroke-opacity=".22"');
    return null;
  },
  steamer(sheet) {
    // The lower tier comes first, so the curved bottom of the upper one, which sags to -104,
    // overlaps its top edge at -130.
    for (const top of [-130, -240]) {
      sheet.path(
        `M-200 ${top}V${top + 96}A200 40 0 0 0 200 ${top + 96}V${top}Z`,
        sheet.across('#f0cd94', '#a8713a')
      );
      for (const y of [top + 20, top + 92])
        sheet.line(`M-200 ${y}A200 40 0 0 0 200 ${y}`, '#8a5a2c', 8, 'stroke-opacity=".7"');
    }
    sheet.oval(0, -240, 204, 48, '#c99455');
    sheet.path(
      'M-196 -246C-180 -330 180 -330 196 -246A196 42 0 0 1 -196 -246Z',
      sheet.across('#f6dcae', '#b98246')
    );
    sheet.line(
      'M-150 -262Q0 -330 150 -262M-100 -236Q0 -330 100 -236M-176 -240Q0 -230 176 -240',
      '#a06a34',
      4,
      'stroke-opacity=".55"'
    );
    sheet.line('M-26 -312Q0 -350 26 -312', '#8a5a2c', 12);
    return null;
  },
  /** Split bamboo, bound twice. */
  brush(sheet) {
    sheet.placed(0, -210, 24, 1, () => {
      // Nineteen strands fan out from 7 to 13 units apart. The outer ones are shorter, 178 against
      // 196 in the middle, which rounds the tip. The handle is drawn afterwards and hides their
      // upper ends.
      for (let strand = -9; strand <= 9; strand++)
        sheet.line(
          `M${strand * 7} -20Q${strand * 9} 90 ${strand * 13} ${196 - Math.abs(strand) * 2}`,
          strand % 2 ? '#e3b878' : '#c48f4c',
          8
        );
      sheet.box(-72, -196, 144, 190, 20, sheet.across('#f2cf94', '#a8713a'));
      for (const y of [-160, -40]) sheet.box(-76, y, 152, 18, 8, '#7a3f24');
      sheet.circle(0, -100, 13, '#7a4a2a');
    });
    return null;
  },
  spatula(sheet) {
    sheet.placed(0, -220, 20, 1, () => {
      sheet.line('M0 -210V60', '#b5794a', 26);
      sheet.line('M-5 -200V50', '#e3b27a', 6, 'stroke-opacity=".8"');
      // The blade's upper edge curves up to y 40 in the middle, so it covers the end of the stick
      // at 60.
      sheet.path('M-58 60Q0 20 58 60L70 190Q0 220 -70 190Z', sheet.across('#dba66c', '#9a6234'));
    });
    return null;
  },
  /** Open, full of green. */
  crate(sheet, colour) {
    // The stems start at y -120, behind the slats drawn later, and lean outwards: one at x 170
    // ends at 195.5. Every third sprig is lighter.
    for (let sprig = 0; sprig < 26; sprig++) {
      const x = sheet.between(-170, 170);
      const tone = sprig % 3 ? colour : light(colour, 0.3);
      const [tx, ty] = [x * 1.15, sheet.between(-330, -220)];
      sheet.line(
        `M${x.toFixed()} -120Q${x.toFixed()} -200 ${tx.toFixed()} ${ty.toFixed()}`,
        dark(tone, 0.2),
        5
      );
      // Each leaf turns round its own middle. Without that centre in the transform, it would swing
      // round the origin and leave its stem.
      for (const [dx, dy] of [
        [-17, 10],
        [17, 18],
        [0, -14],
        [-18, 44],
        [18, 54],
      ] as const)
        sheet.oval(
          tx + dx,
          ty + dy,
          19,
          11,
          tone,
          `transform="rotate(${dx * 2} ${(tx + dx).toFixed()} ${(ty + dy).toFixed()})"`
        );
    }
    // Three slats of 46 with gaps of 8, through which the green shows.
    for (const y of [-156, -102, -48])
      sheet.box(-206, y, 412, 46, 5, sheet.across('#ecc48c', '#b07a42'));
    for (const x of [-196, 170]) sheet.box(x, -160, 26, 162, 4, '#9a6638');
    return [-78, 250, 96];
  },
  /** Woven, and heaped with chillies. */
  basket(sheet) {
    for (const [index, tone] of ['#4f9a35', '#d8281a', '#f0a02c', '#d8281a', '#d8281a'].entries())
      for (let pod = 0; pod < 8; pod++) {
        const x = sheet.between(-165, 165);
        // Heaps the pods in the middle: at x 0 they rise up to 90, at 165 just 12 or so. Each tone
        // lies 8 lower than the one before and is drawn over it, and the basket's front then
        // covers what hangs below its rim.
        const y = -196 - sheet.between(0, 90) * (1 - Math.abs(x) / 190) + index * 8;
        sheet.placed(x, y, sheet.between(-60, 60), 1.7, () => greens.pod(sheet, tone));
      }
    sheet.path('M-212 -186H212L176 -14Q0 10 -176 -14Z', sheet.across('#e8bd7c', '#9a6432'));
    for (let row = 0; row < 5; row++)
      sheet.line(
        `M${row * 7 - 206} ${row * 34 - 164}H${206 - row * 7}`,
        '#8a5a2c',
        15,
        `stroke-dasharray="1 ${26 + (row % 2) * 3}" stroke-opacity=".55"`
      );
    sheet.line('M-212 -186H212', '#c08a4a', 20);
    return null;
  },
  /** Round, with seven small ones in it, seen from above. */
  spices(sheet) {
    sheet.placed(0, -210, 0, 1, () => {
      sheet.circle(0, 0, 214, sheet.across('#f4f1ec', '#a8a29a'));
      sheet.circle(0, 0, 198, sheet.fade('#cfc9c0', '#8f8980'));
      const colours = ['#e8a41c', '#b8351a', '#7a4a24', '#d9b06a', '#3f2a20', '#c9622a', '#8f9a4a'];
      colours.forEach((colour, index) => {
        const angle = (index * Math.PI) / 3;
        // Six bowls stand 60 degrees apart, and the seventh goes to the middle, because its angle
        // would be a full turn and cover the first. At a distance of 128, neighbours of radius 60
        // leave 8 between them.
        const [x, y] = index === 6 ? [0, 0] : [Math.cos(angle) * 128, Math.sin(angle) * 128];
        sheet.shadow(x, y, 58, 58, 0.3);
        sheet.circle(x, y, 60, '#ece8e1');
        sheet.placed(x, y, 0, 1, () => {
          sheet.path(sheet.blob(0, 0, 50, 50, 0.04, 12), sheet.lit(colour, 0.25));
          sheet.line(sheet.strokes(44, 50, 2), light(colour, 0.35), 4, 'stroke-opacity=".55"');
        });
      });
    });
    return null;
  },
} satisfies Record<string, Pack>;

/**
 * Follows from the keys, so adding a pack above extends it.
 */
export type PackName = keyof typeof packs;
