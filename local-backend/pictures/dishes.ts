import { linesByName } from './themes';

/**
 * How each dish is served, in one line: the vessel; what fills it; what lies on top, with its colour
 * and how many there are of it; and the ingredients beside the plate, from the illustration set.
 */
export const dishes = linesByName(`
nasi-goreng: plate; rice#c4742c; friedEgg, cucumber*3, tomato*2, cracker#f6c39c*2, chilli*9, springOnion*10; hot-pepper egg garlic
soto-ayam: bowl#3f8f8a; soup#f0b02e; noodles#f6e7b8, halfEgg*2, shreds#f0cf98*3, sprouts*2, springOnion*9, shallots*6; lime herb ginger-root
rendang: plate#f4ead9; sauce#54230e; meat#99502a*14, leaf*4, grain#e0ae66*40, chilli*6; coconut hot-pepper garlic
satay-ayam: leaf; ; skewers#b5591c, cucumber*3, coin#b83f6a*3; peanuts lime onion
chicken-soup: bowl#d9694f; soup#f9c748; shreds#f2d3a0*3, coin#f7881f*5, potato#f2d06a*4, leaf*4, springOnion*8; carrot garlic leafy-green
beef-rawon: bowl#e8dcc8; soup#4a2b1c; meat#8a4c2a*10, halfEgg*2, sprouts*2, springOnion*10, chilli*7; lime garlic egg
ayam-goreng-kuning: leaf; ; drumstick#d98a1e*4, shallots*14, cucumber*3, tomato*2; ginger-root garlic lime
pempek: bowl#6a9fb0; soup#5c2f17; roll#d9a45a*4, coin#f0dcae*4, cucumber*3, noodles#f6dc7a, chilli*6; lemon hot-pepper cucumber
bubur-ayam: bowl#f2b84b; sauce#fbf0d8; shreds#ecc68a*3, cracker#f9d6a8*2, drizzle#5a2a12, shallots*9, springOnion*12, grain#c98a4a*12; egg onion ginger-root
gado-gado: plate#7fae8c; leaves#78b04a; tofu#e0a348*4, halfEgg*3, cucumber*3, tomato*2, potato#f2d27a*3, sauce#c07a34, peanut*14; peanuts cucumber egg
nasi-tumpeng: board; ; cone#f8bf22, drumstick#c87a22*2, halfEgg*3, stalks#6aa53c*2, tofu#c27a34*3, cucumber*3, tomato*2, chilli*7; herb egg hot-pepper
mie-goreng: plate; noodles#c98534; prawn*3, coin#f7881f*3, leaf#79b34a*5, friedEgg, springOnion*8, chilli*6; shrimp carrot lime
bakso: bowl#d65745; soup#f2bf62; noodles#f7dd7e, ball#b0744a*6, leaf#4f9a3f*4, springOnion*8, shallots*6; onion hot-pepper leafy-green
gulai-ayam: bowl#f4ead9; soup#e79a1d; drumstick#d58a2a*3, potato#f0c24e*3, leaf*3, chilli*8; coconut ginger-root hot-pepper
dendeng-balado: plate; sauce#c32c16; slice#6f3319*7, chilli*20, shallots*6, leaf*2; hot-pepper tomato lime
ayam-pop: plate#c8604b; ; drumstick#f5cf8a*4, cucumber*3, bowlet#cf3418, leaf*4; coconut garlic hot-pepper
telur-balado: plate; sauce#cd3517; egg#f4cf9c*7, chilli*16, shallots*6, leaf*2; egg hot-pepper tomato
soto-padang: bowl#a9483c; soup#eaa336; noodles#f8efd0, slice#7d4020*4, potato#d99b3a*3, cracker#f39aa0*2, springOnion*9; potato lime onion
ikan-bakar: leaf; ; fish#b8692a, lime*3, tomato*2, chilli*9, leaf*2; hot-pepper lime onion
sop-buntut: bowl; soup#e29b33; meat#7d4426*5, coin#f7881f*4, potato#f2d06a*3, tomato*2, springOnion*9, shallots*6; carrot potato onion
opor-ayam: bowl#6f9c72; soup#fbdf9c; drumstick#eec98c*4, shallots*9, leaf*3; coconut garlic onion
sayur-lodeh: bowl#f2b84b; soup#fbcb6c; stalks#69a53e*2, tofu#d39a4e*4, coin#8a6bb0*3, coin#f7881f*3, chilli*7; eggplant coconut carrot
tempe-orek: bowl#4c8577; sauce#7a3d14; tofu#b8702c*13, chilli*12, shallots*9, leaf*2; beans hot-pepper garlic
tahu-telur: plate; pancake#f8bb3a; tofu#f3d68e*6, sprouts*2, cucumber*2, drizzle#4b2411, peanut*10, springOnion*9; egg peanuts hot-pepper
bakwan-jagung: board; ; cracker#e9a52f*7, grain#ffd94a*26, pod#3f9a2e*3, leaf*2; ear-of-corn hot-pepper onion
semur-daging: bowl#e9d9bf; soup#6b3416; meat#93502a*9, potato#eaae50*4, shallots*8, leaf*3; potato onion garlic
ayam-woku: wok; sauce#e08a18; drumstick#d9892a*4, tomato*2, leaf#5aa53a*9, chilli*14; hot-pepper lime herb
lumpia-semarang: board; ; roll#d28a2e*6, leaf#79b34a*4, chilli*6, springOnion*6; shrimp carrot garlic
udang-balado: wok; sauce#d23a1a; prawn#f0652c*9, stalks#76b143*2, chilli*12; shrimp hot-pepper lime
martabak-telur: board; ; block#dc9a36*7, cucumber*3, chilli*7, springOnion*10; egg onion hot-pepper
chicken-rice: plate#7db3a8; rice#fbe9b4; slice#f5cf8e*5, cucumber*5, bowlet#d8341c, leaf*3, springOnion*8; ginger-root cucumber hot-pepper
laksa: bowl#2f7f88; soup#ee7f2c; noodles#fbf3df, prawn*3, tofu#e0a03c*3, halfEgg*2, sprouts*1, leaf*4, chilli*8; shrimp coconut lime
nasi-lemak: leaf; rice#fbf6e8; halfEgg*2, cucumber*4, drumstick#c8721e*1, sauce#b32a10, peanut*18; coconut egg peanuts
char-kway-teow: plate#d8a04a; noodles#9a5a2a; prawn*3, coin#c0392b*4, sprouts*2, springOnion*12, leaf*3; shrimp egg hot-pepper
chilli-crab: wok; sauce#b8300f; crab#ff7230, springOnion*12, grain#fff0c8*26, chilli*12; lemon hot-pepper tomato
bak-kut-teh: pot; soup#a0622c; meat#bd7a48*11, coin#f8e9cc*3, leaf*3, grain#f7eedb*16; garlic teacup-without-handle brown-mushroom
hokkien-mee: plate#e06b52; noodles#f0d28a; prawn*4, coin#f4e6d4*4, lime*2, stalks#5fa03a*1, springOnion*8, chilli*5; shrimp lemon lime
mee-siam: bowl#e9b64a; soup#e46a2a; noodles#f4dcae, prawn*2, halfEgg*2, tofu#dda043*3, sprouts*1, lime*1, springOnion*9; lime shrimp egg
mee-rebus: bowl#5a8f7b; soup#c9782a; noodles#f6cd4a, halfEgg*2, tofu#dda043*4, lime*1, pod#5fae34*2, shallots*7; roasted-sweet-potato lime egg
mee-goreng-mamak: plate; noodles#cf5a24; tofu#dda043*4, potato#f0cd6a*3, prawn*2, leaf#67a83e*4, lime*2, chilli*6; tomato potato lime
fish-curry: pot; soup#e0601c; steak#fae3cf*3, pod#5c9a3a*4, tomato*2, leaf*4, chilli*6; lemon eggplant tomato
chicken-curry: bowl#3d7f8f; soup#d97a1c; drumstick#d38a36*3, potato#f2c14e*4, leaf*4, chilli*6; potato coconut onion
curry-puffs: board; ; puff#e2a03c*6, leaf#4f9a3f*3; potato herb onion
chai-tow-kway: plate#8fb7a2; pancake#eebf52; tofu#f5e6c4*9, springOnion*14, chilli*7; egg garlic hot-pepper
popiah: plate#e8a35a; ; maki#f3dcb0*7, leaf#7cb848*4, chilli*6, peanut*9; carrot leafy-green shrimp
sambal-stingray: leaf; ; fillet#b5481e*3, lime*3, bowlet#a8260f, shallots*9, chilli*12; lemon lime hot-pepper
asam-pedas: bowl#f4ead9; soup#d93b16; steak#f6dccb*3, pod#5c9a3a*4, tomato*2, leaf*5, chilli*6; lemon tomato hibiscus
ayam-masak-merah: bowl#7ea889; sauce#c92f17; drumstick#c25a22*4, grain#79b84a*20, shallots*7, leaf*2; tomato hot-pepper onion
nasi-kerabu: plate#f2cf8a; rice#5b86d6; stalks#67a83e*2, sprouts*1, halfEgg*2, cracker#f6c9a0*2, leaf*4, coin#d64a7a*3, chilli*6; hibiscus coconut lemon
claypot-chicken-rice: pot; rice#e0b878; meat#a85a28*9, coin#c8432e*5, coin#5a3a28*3, springOnion*14, leaf*2; brown-mushroom cooked-rice ginger-root
kangkung-belacan: plate; leaves#3f8a33; stalks#7cb84a*3, chilli*16, shallots*6; leafy-green hot-pepper garlic
cereal-prawns: plate#5f9ea0; crust#f0c065; prawn#f07a3a*7, leaf*7, chilli*8; shrimp butter hot-pepper
fishball-noodle-soup: bowl#5b93c4; soup#f8d98f; noodles#f4d67a, ball#fbf6ea*6, leaf#4f9a3f*4, springOnion*9, shallots*5; fish-cake-with-swirl leafy-green garlic
wanton-mee: plate#c9503f; noodles#e2b04e; slice#a5301f*5, dumpling#f8e6be*3, stalks#4f9a3f*2, springOnion*6; dumpling chopsticks leafy-green
steamed-fish: plate#8fb3d9; soup#e8ac4c; fish#c9b7ae, stalks#f3e6b8*1, leaf#58a53c*5, springOnion*14, chilli*6; ginger-root lime lemon
sesame-ginger-chicken: pot; sauce#8a4a1a; meat#c97c34*12, coin#f5d68c*4, springOnion*9, grain#fbf0d4*20; ginger-root garlic brown-mushroom
chicken-pongteh: bowl#e2725b; soup#94572a; drumstick#da9448*3, potato#f2bf5a*4, coin#5a3624*3, leaf*3; potato garlic brown-mushroom
kueh-pie-tee: board; ; tartlet#e0a040*8, leaf#58a53c*4, chilli*4; shrimp carrot herb
nyonya-chap-chye: bowl#f0c45a; leaves#b5cf7a; noodles#f3ead2, coin#5a3a28*5, coin#f7881f*4, tofu#dfb46a*3; carrot brown-mushroom garlic
roti-canai: plate#d9795a; pancake#e8b257; bowlet#d99a22, leaf*2, chilli*4; butter flatbread curry-rice
teh-tarik: cup; soup#c98a52; bubble*40; teapot cookie glass-of-milk
banana-cake: board; ; loaf#fbd27c*4, coin#fdeba2*5, leaf*2; banana egg butter
apple-crumble: dish#7fa6c9; crust#e2a045; coin#f7e09a*5, grain#fffaf0*16; red-apple butter ice-cream
mums-pie: dish#d97a66; pie#e4a544; leaf*2; herb brown-mushroom egg
boiled-eggs: plate#f2b84b; ; halfEgg*4, egg#f3d2ac*2, grain#4b3a30*10, leaf*2; egg salt bread
kaya-toast: plate#6fa0a0; ; toast#fbcf7c*4, tofu#ffe87a*3, halfEgg*1; egg hot-beverage butter
pisang-goreng: board; ; banana#dc9a30*6, grain#fff3d0*14; banana honey-pot hot-beverage
klepon: leaf; ; coconutBall#63a83f*9; coconut leaf-fluttering-in-wind honey-pot
bika-ambon: board; ; block#fbd02e*8, leaf*3; egg coconut lemon
pandan-chiffon-cake: plate; ring#8fc65a; leaf*3, grain#ffffff*14; egg leaf-fluttering-in-wind glass-of-milk
martabak-manis: board; ; block#d9962f*7, grain#4b2412*46, peanut*14; chocolate-bar cheese-wedge peanuts
cendol: bowl#7cb8b0; soup#fdf5e6; swirl#8a4a1c, worm#52b043*38, grain#7d2f2a*26, ice*9; coconut ice palm-tree
bubur-kacang-hijau: bowl#e8a05a; soup#a9a24a; swirl#fffaf0, grain#7f9a3a*110, leaf*2; coconut ginger-root honey-pot
dadar-gulung: plate#f2c98a; ; roll#74b84a*6, grain#fff6e0*20, leaf*2; coconut egg honey-pot
kuih-seri-muka: leaf; ; layered#6fb548*8; coconut egg cherry-blossom
mango-sago: bowl#f0965a; soup#ffd98a; tofu#ffae1f*10, grain#fffaf0*70, leaf*3; mango coconut ice
chocolate-chip-cookies: board; ; cookie#dba45c*7; chocolate-bar glass-of-milk butter
fudgy-brownies: board; ; block#5a2c18*8, grain#fffaf0*16; chocolate-bar egg strawberry
nastar: plate#d9584a; ; tart#f0b03a*14; pineapple butter red-envelope
lapis-legit: plate#8fb08f; ; stripes#e9b04e*6, leaf*2; egg butter cherry-blossom
burnt-cheesecake: board; cake#9c5220; leaf*2; cheese-wedge strawberry glass-of-milk
kuih-bahulu: plate#7aa5c4; ; shell#e2a548*11; egg hot-beverage honey-pot
kolak-pisang: bowl#4f8f7a; soup#eab05c; coin#ffe07a*6, tofu#f58a2a*5, leaf*3; banana coconut roasted-sweet-potato
ais-kacang: bowl#f0a9a0; ice#ee4a6c; grain#ffd23f*34, grain#7d2f2a*26, peanut*12; ear-of-corn ice cherries
spaghetti-bolognese: plate; noodles#f2cc72; sauce#b8331a, leaf#4fa03a*4, grain#fff2cf*40; tomato cheese-wedge garlic
makaroni-schotel: dish#e8b04a; crust#eaa63a; coin#a8402a*5, leaf#4fa03a*3, grain#fff0b0*26; cheese-wedge egg glass-of-milk
sambal-pizza: board; pizza#d2401c; prawn*6, coin#b04a78*4, leaf#3f9a3a*7, chilli*9; shrimp tomato cheese-wedge
shepherds-pie: dish#6f95b5; crust#efc766; leaf#4fa03a*3, grain#7cb84a*20; potato carrot butter
lemongrass-roast-chicken: plate; leaves#86a848; roast#cf7f24, lime*3, potato#e3b04a*5; herb lime garlic
salmon-teriyaki-bowl: bowl#3a5f6f; rice#fdf9ee; fillet#f0763a*2, cucumber*4, slice#b8d97a*3, grain#fff2cf*24, springOnion*7; avocado cucumber chopsticks
honey-soy-wings: plate#9fc4b0; ; drumstick#a8521a*7, grain#fff2cf*34, springOnion*9; honey-pot garlic lime
tuna-rice-balls: board; ; @rice-ball*5, cucumber*3, grain#fff2cf*14; lemon carrot cucumber
salmon-and-pumpkin-porridge: bowl#f2b8a0; sauce#f3a743; tofu#f28a5a*5, leaf*1, grain#fff6dc*14; carrot lemon spoon
little-chicken-meatballs: plate#a9cfe0; ; ball#e2a250*8, coin#f7881f*4, stalks#6bb04a*2; carrot broccoli potato
beef-stew: pot; soup#8a3a18; meat#96502a*10, coin#f7881f*5, potato#f5cb62*3, leaf*3, grain#79b84a*14; carrot potato baguette-bread
`);
