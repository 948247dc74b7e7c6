/** Cakes, sweets and plain home classics. See recipes.ts for how they are written down. */
export const home = `
12 Banana Cake
Home; Dessert, Tea Time; Oven; Banana; Happy; 15+50 min; serves 8; level 1; price 1; vegetarian
The black bananas on the counter are not a problem, they are a cake. Soft, not too sweet, best on day two.

4 ripe bananas
200 g flour
150 g sugar
125 g butter, melted
2 eggs
1 tsp baking soda
1 tsp cinnamon
1/2 tsp salt

Heat the oven to 170 °C and line a loaf tin.
Mash the bananas. Whisk in butter, sugar and eggs.
Fold in the dry ingredients, just until no flour shows.
Bake for 50 minutes, until a skewer comes out clean. Cool it in the tin, if you can wait.

21 Apple Crumble
Home; Dessert; Oven; Apple; Comforting; 20+40 min; serves 6; level 1; price 1; vegetarian
Sharp apples under a buttery, salty-sweet crust. Bring cold ice cream.

Filling:
1 kg green apples, in chunks
60 g sugar
1 tsp cinnamon
1 pinch salt
Crumble:
150 g flour
100 g cold butter
80 g brown sugar
60 g rolled oats
1/2 tsp salt

Filling:
Toss the apples with sugar, cinnamon and salt in a baking dish.
Leave them to sit for 10 minutes.
Crumble:
Rub butter and flour together, stir in sugar, oats and salt, and scatter it over.
Bake at 180 °C for 40 minutes, until the juice bubbles up at the edges.

25 Mum's $& Pie
Home; Dinner; Oven; Chicken; Comforting; 30+40 min; serves 4; level 2; price 2
She wrote "$&" on the card and never told us why. Creamy chicken and leeks under golden pastry.

600 g chicken thigh, diced
2 leeks, sliced
200 g mushrooms, halved
250 ml milk
30 g flour
40 g butter
1 tbsp mustard
320 g puff pastry
1 egg, beaten

Fry the chicken in the butter until golden. Add leeks and mushrooms and cook until soft.
Stir in the flour, then the milk, bit by bit. Simmer until thick; season with mustard, salt and pepper.
Spoon it into a pie dish and let it cool a little.
Lay the pastry over, crimp, brush with egg and cut a hole for the steam.
Bake at 200 °C for 30 minutes, until puffed and deep gold.

24 Boiled Eggs
Home; Breakfast; Saucepan; Eggs; Calm; 1+7 min; serves 2; level 1; price 1; vegetarian
Seven minutes, no more.

4 eggs

Lower the eggs into boiling water and start the clock.
After 7 minutes, cool them under the tap and peel.

Kaya Toast
Singaporean, Malaysian; Breakfast, Snack; Toaster; Bread; Happy; 3+2 min; serves 1; level 1; price 1; vegetarian
Thin crisp toast, thick cold butter, coconut jam. Dunk it in a soft egg, and order coffee the way your uncle does.

2 slices white bread
2 tbsp kaya
20 g cold butter, sliced
2 soft-boiled eggs
Dark soy sauce
White pepper

Toast the bread until really crisp.
Spread with kaya, lay on the cold butter and close the sandwich.
Crack the eggs into a saucer, add a few drops of soy sauce and pepper, and dunk.

Pisang Goreng
Indonesian, Malaysian; Dessert, Snack; Wok; Banana; Happy; 10+10 min; serves 4; level 1; price 1; vegetarian
Crackling batter, molten banana. Eat them standing in the kitchen, blowing on your fingers.

8 small ripe bananas
100 g rice flour
50 g flour
1 tbsp sugar
200 ml cold water
1 pinch salt
500 ml oil for frying

Whisk flours, sugar, salt and water to a batter that coats a spoon.
Halve the bananas, dip them and fry at 175 °C until deep gold, about 4 minutes.
Drain on a rack, not on paper, so that they stay crisp.
`;
