/** What the shop sells: alone, and in use. */
import { icon } from './icons';
import { packs, type PackName } from './packs';
import { serveAcross } from './setting';
import { chance, colourOf, dark, light, Sheet } from './sheet';
import { titleOf, linesByName } from './themes';
import { words } from './words';

/** The package and its colour; two illustrations beside it; a dish that is cooked with it. */
const products = linesByName(`
kecap-manis: bottle#4a2010; beans honey-pot; nasi-goreng
fried-shallots: jar#c97a2e; onion onion; soto-ayam
light-soy-sauce: bottle#8a3f1c; beans steaming-bowl; steamed-fish
rendang-paste: pouch#a5482a; hot-pepper coconut; rendang
satay-sauce: jar#b5692c; peanuts lime; satay-ayam
laksa-paste: pouch#e8743a; shrimp lime; laksa
sambal-tumis: jar#c4291a; hot-pepper tomato; nasi-lemak
pandan-extract: drops#4f9f45; leaf-fluttering-in-wind herb; pandan-chiffon-cake
coconut-cream: carton#2f8f8a; coconut palm-tree; gulai-ayam
coconut-milk: tin#3f9fa0; coconut palm-tree; opor-ayam
palm-sugar-syrup: flask#8a4a1c; palm-tree pancakes; cendol
turmeric-powder: pouch#e8a41c; ginger-root cooked-rice; nasi-tumpeng
tamarind-paste: jar#6b3a24; beans lime; asam-pedas
carbon-steel-wok: wok; fire egg; char-kway-teow
wok: wok; fire egg; char-kway-teow
bamboo-steamer: steamer; dumpling dumpling; steamed-fish
wok-brush: brush; bubbles droplet; udang-balado
spatula: spatula; egg garlic; mie-goreng
cake-flour: bag#e88f8a; cupcake egg; banana-cake
rolled-oats: bag#d9a04a; bowl-with-spoon blueberries; apple-crumble
sesame-oil: flask#b5702c; sheaf-of-rice chopsticks; sesame-ginger-chicken
peanut-oil: flask#e0b040; peanuts peanuts; ayam-goreng-kuning
peeled-prawns: pouch#3f86b5; shrimp ice; cereal-prawns
herb-box: crate#5a9f3f; lime hot-pepper; kangkung-belacan
chilli-basket: basket; garlic lime; telur-balado
spice-tin: spices; hot-pepper ginger-root; fish-curry
`);

/** "kecap-manis"; "kecap-manis-2" shows what is cooked with it. */
export async function product(name: string): Promise<Sheet> {
  if (name.endsWith('-nutrition')) return nutrition(name);
  // Takes off a single digit, so "kecap-manis-2" finds the entry of "kecap-manis". The seed below
  // uses the full name.
  const own = name.replace(/-\d$/, '');
  const sheet = new Sheet(600, 600, chance(name));
  // An entry has three parts, separated by a semicolon and a space: package, two illustrations,
  // dish. The guess for unlisted products has the same form, so the rest needn't tell them apart.
  const [pack = '', beside = '', dish = ''] = (products.get(own) ?? likely(own)).split('; ');
  const [kind = '', code = 'c98a5a'] = pack.split('#');
  // Packages without a colour, such as the wok, get one derived from the product's name.
  const colour = pack.includes('#') ? `#${code}` : colourOf(own);
  const names = beside.split(' ');
  const [left = '', right = ''] = await Promise.all(names.map(icon));
  sheet.box(0, 0, 600, 430, 0, sheet.slope(light(colour, 0.86), light(colour, 0.6)));
  sheet.box(0, 430, 600, 170, 0, sheet.down(light(colour, 0.48), light(colour, 0.68)));
  // The plain name shows the package alone with its two illustrations. With a digit, the dish
  // comes first and the package stands before it at 0.56 of its size.
  if (name === own) {
    sheet.circle(300, 290, 216, '#ffffff', 'fill-opacity=".4"');
    sheet.oval(310, 522, 216, 34, sheet.fade('#4a1f0c', '#4a1f0c', 0.42, 0));
    // The cast isn't checked. A kind that packs doesn't have would make the call in stand throw,
    // so each package in the list must be one of its keys.
    await stand(sheet, own, kind as PackName, colour, left, 300, 528, 1);
    sheet.placed(96, 486, -14, 1, () => sheet.picture(left, 136));
    sheet.placed(508, 492, 12, 1, () => sheet.picture(right, 122));
  } else {
    await serveAcross(sheet, dish, 330, 330, 0.98);
    sheet.oval(160, 556, 110, 20, sheet.fade('#4a1f0c', '#4a1f0c', 0.45, 0));
    await stand(sheet, own, kind as PackName, colour, left, 150, 560, 0.56);
  }
  return sheet;
}

/** Guesses the package of products that aren't in the list. */
function likely(name: string): string {
  // The first match wins, so the order counts: "rice-vinegar" is a bottle because vinegar is
  // tested before rice. What matches nothing gets a pouch.
  const kind = /oil|syrup/.test(name)
    ? 'flask'
    : /sauce|vinegar|kecap/.test(name)
      ? 'bottle'
      : /flour|oats|sugar|rice|noodle/.test(name)
        ? 'bag'
        : /paste|sambal|jam/.test(name)
          ? 'jar'
          : 'pouch';
  return `${kind}; herb lime; nasi-goreng`;
}

async function stand(
  sheet: Sheet,
  name: string,
  kind: PackName,
  colour: string,
  emblem: string,
  x: number,
  y: number,
  scale: number
): Promise<void> {
  const title = titleOf(name).split(' ').slice(0, 3);
  // The words are made before anything is placed, because the callback below draws at once and
  // can't wait. At most three words of the title fit on a label.
  const lines = await Promise.all(title.map((line) => words(line, dark(colour, 0.5), 32)));
  sheet.placed(x, y, 0, scale, () => {
    // Draws the package and returns where its label goes. Without such a place there is nothing
    // more to draw.
    const label = packs[kind](sheet, colour);
    if (!label) return;
    const [middle, width, height] = label;
    const top = middle - height / 2;
    sheet.box(-width / 2, top, width, height, 8, sheet.across('#fffaf0', '#efe0cc'));
    sheet.box(-width / 2, top + height - 12, width, 6, 0, colour);
    // The emblem takes 90 of the height, so it appears only on a tall label with one or two lines.
    const hasEmblem = height > 150 && lines.length < 3;
    if (hasEmblem) sheet.placed(0, top + 40, 0, 1, () => sheet.picture(emblem, 70));
    const space = height - (hasEmblem ? 90 : 24);
    const line = Math.min(40, space / lines.length);
    // The lines share one factor, set by their spacing or by the widest of them, which keeps 14
    // free on either side. On a label 200 high with two lines and an emblem, 110 remains, the
    // spacing is 40, and the factor is at most 40/44.
    const shrunk = Math.min(line / 44, ...lines.map((one) => (width - 28) / one.width));
    // Centres the lines in what remains. In that example they start 74 + (110 - 80) / 2 = 89 below
    // the top of the label.
    const first = top + (hasEmblem ? 74 : 8) + (space - line * lines.length) / 2;
    lines.forEach((one, index) => {
      sheet.image(
        one.href,
        (-one.width * shrunk) / 2,
        first + index * line,
        one.width * shrunk,
        one.height * shrunk
      );
    });
  });
}

/** The table from the back of the pack. */
async function nutrition(name: string): Promise<Sheet> {
  const sheet = new Sheet(600, 600, chance(name));
  const rows = ['Energy', 'Fat', 'Sugar', 'Protein', 'Salt'].map((row) => {
    // Amounts are whole numbers from 1 to 39, drawn from the sheet's own chance, which starts from
    // the name. Energy is ten times as much, 10 to 390.
    const amount = Math.floor(sheet.between(1, 40));
    return row === 'Energy' ? [row, `${amount * 10} kcal`] : [row, `${amount} g`];
  });
  // The heading has a single cell, so it has no right-hand text in the loop below.
  const lines = [['Per 100 ml'], ...rows];
  sheet.box(0, 0, 600, 600, 0, '#fff9ee');
  for (const [index, line] of lines.entries()) {
    const y = 62 + index * 86;
    const [left, right] = await Promise.all(line.map((text) => words(text, '#3c2a22', 34)));
    if (left) sheet.image(left.href, 50, y, left.width, left.height);
    // Amounts end at 550, where the rules end too, so their start depends on their width.
    if (right) sheet.image(right.href, 550 - right.width, y, right.width, right.height);
    // The rule under the heading is thick, the others thin. Six rows of 86 put the last one at y
    // 546, inside the 600 of the sheet.
    sheet.box(50, y + 54, 500, index ? 2 : 8, 0, '#3c2a22');
  }
  return sheet;
}
