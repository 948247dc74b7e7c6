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

~ Leftover Roast Chicken Pie; serves 6
Monday's pie from Sunday's bird. Nobody has to know it is tidying up.
+ 200 g green peas
> Made with cold roast chicken, it only needs warming in the sauce before the pastry goes on.
~ Little Chicken Pies; serves 4
Baked in a muffin tin, one for every lunch box.
+ 50 g cheddar, grated
> In a muffin tin they need only 20 minutes.

24 Boiled Eggs
Home; Breakfast; Saucepan; Eggs; Calm; 1+7 min; serves 2; level 1; price 1; vegetarian
Seven minutes, no more.

4 eggs

Lower the eggs into boiling water and start the clock.
After 7 minutes, cool them under the tap and peel.

Kaya Toast
Singaporean, Malaysian; Breakfast, Snack; Frying pan; Bread; Happy; 3+2 min; serves 1; level 1; price 1; vegetarian
Thin crisp toast, thick cold butter, coconut jam. Dunk it in a soft egg, and order coffee the way your uncle does.

2 slices white bread
2 tbsp kaya
20 g cold butter, sliced
2 soft-boiled eggs
Dark soy sauce
White pepper

Toast the bread in a dry pan until really crisp.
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

Klepon
Indonesian; Dessert, Snack; Saucepan; Coconut; Happy; 30+10 min; serves 6; level 2; price 1; vegetarian
Green rice balls that burst with palm sugar. Keep your lips closed, and your shirt will thank you.

250 g glutinous rice flour
200 ml pandan juice
120 g palm sugar, chopped
150 g grated coconut
1/2 tsp salt

Steam the coconut with the salt for 5 minutes.
Knead flour and pandan juice to a soft dough that doesn't stick.
Wrap a pinch of palm sugar in each walnut of dough, and close it well.
Boil the balls until they float, then a minute longer. Roll them in the coconut while hot.

Bika Ambon
Indonesian; Dessert, Tea Time; Oven; Coconut; Proud; 30+60 min; serves 10; level 3; price 2; vegetarian
Medan's golden honeycomb cake, chewy and fragrant. The holes are the exam; lime leaf is the grade.

200 g tapioca flour
300 ml coconut milk
250 g sugar
8 egg yolks
3 lime leaves
1 pandan leaf
2 tsp yeast
50 g flour

Start the yeast with flour and a little warm water; leave it for 15 minutes.
Warm the coconut milk with sugar and leaves, and let it cool.
Beat everything together with the yolks and tapioca flour, cover, and let it rise for 2 hours.
Pour into a hot, oiled tin and bake at 180 °C with the door a finger open until bubbles have burst all over. Close the door and brown the top.

Pandan Chiffon Cake
Singaporean; Dessert, Tea Time; Oven; Flour; Proud; 30+45 min; serves 8; level 2; price 1; vegetarian
Tall, green and light as a pillow. Cool it upside down and don't breathe.

100 g cake flour
6 eggs, separated
120 g sugar
100 ml coconut milk
60 ml oil
4 tbsp pandan juice
1/4 tsp cream of tartar

Whisk yolks with a third of the sugar, then oil, coconut milk, pandan juice and flour.
Beat the egg whites with cream of tartar and the rest of the sugar to firm, glossy peaks.
Fold them together in three turns. Pour into an ungreased tube tin.
Bake at 160 °C for 45 minutes. Turn the tin upside down at once and leave it until cold.

Martabak Manis
Indonesian; Dessert, Supper; Frying pan; Chocolate; Happy; 70+20 min; serves 6; level 2; price 1; vegetarian
A thick, honeycombed pancake, buttered without shame and stuffed with chocolate, cheese and peanuts.

250 g flour
2 eggs
50 g sugar
350 ml milk
1 tsp yeast
1/2 tsp baking soda
80 g butter
Filling:
100 g chocolate sprinkles
80 g cheddar, grated
80 g roasted peanuts, crushed
4 tbsp condensed milk

Whisk flour, sugar, yeast, eggs and milk until smooth. Rest for an hour.
Stir in the baking soda. Pour into a hot, heavy pan and swirl the batter up the sides.
When holes cover the surface, sprinkle with sugar, cover, and cook until dry on top.
Spread with butter at once, add the filling, fold in half, butter the outside too, and cut.

Cendol
Malaysian, Singaporean; Dessert; Saucepan; Coconut; Refreshed; 30+10 min; serves 4; level 2; price 1; vegetarian
Shaved ice, coconut milk, green jelly worms and dark palm sugar. Thirty-four degrees? Here you are.

80 g green pea flour
400 ml pandan juice
400 ml coconut milk, chilled
200 g palm sugar
100 g red beans, cooked
1 kg ice, shaved

Cook pea flour and pandan juice, stirring, until thick and glossy.
Press it through a colander into iced water, so that it falls in short strands.
Melt the palm sugar with 100 ml of water and cool it.
Layer beans, cendol and ice in bowls. Pour over coconut milk, then the syrup.

Bubur Kacang Hijau
Indonesian; Dessert, Breakfast; Stockpot; Coconut; Comforting; 5+45 min; serves 6; level 1; price 1; vegetarian
Mung beans in ginger and coconut milk. Sold at dawn from a pushcart, good at any hour.

250 g mung beans
1.5 l water
150 g palm sugar
4 cm ginger, bruised
2 pandan leaves, knotted
300 ml coconut milk
1 pinch salt

Boil the beans for 5 minutes, cover and leave them for 30 minutes off the heat. This saves gas.
Bring them back to the boil with ginger, pandan and palm sugar until soft.
Warm the coconut milk with salt, and pour it over in the bowl.

Dadar Gulung
Indonesian; Dessert, Snack; Frying pan; Coconut; Happy; 20+25 min; serves 6; level 1; price 1; vegetarian
Pandan pancakes rolled round coconut and palm sugar. Green outside, gold inside.

150 g flour
1 egg
350 ml coconut milk
3 tbsp pandan juice
1 pinch salt
Filling:
200 g grated coconut
120 g palm sugar
1 pandan leaf

Cook the filling with 100 ml of water until sticky.
Whisk the batter smooth. Fry thin pancakes on one side only.
Put filling on each, fold in the sides and roll up.

Kuih Seri Muka
Peranakan; Dessert, Tea Time; Steamer; Coconut; Proud; 40+60 min; serves 10; level 3; price 1; vegetarian
Two storeys: salty sticky rice below, pandan custard above. Let it cool before you cut, however hard it is.

300 g glutinous rice, soaked
400 ml coconut milk
1 tsp salt
Custard:
3 eggs
150 g sugar
100 ml pandan juice
40 g flour
1 tbsp cornflour

Steam the rice with half the coconut milk and the salt for 25 minutes. Press it hard into a tin.
Custard:
Whisk everything with the rest of the coconut milk, and stir over low heat until it begins to thicken.
Pour it over the rice and steam gently for 30 minutes.
Cool for 3 hours and cut with an oiled knife.

Mango Sago
Singaporean; Dessert; Saucepan; Fruit; Refreshed; 15+15 min; serves 4; level 1; price 2; vegetarian
Ripe mango, coconut milk, tiny pearls, a little pomelo. Serve it so cold that the bowl sweats.

3 ripe mangoes
80 g sago pearls
250 ml coconut milk
3 tbsp sugar
1/4 pomelo, in shreds

Boil the sago for 10 minutes, turn off the heat, and wait until the white dots have gone. Rinse.
Blend two of the mangoes with coconut milk and sugar. Chill.
Cube the third mango and stir everything together. Top with pomelo.

Chocolate Chip Cookies
Home; Dessert, Snack; Oven; Chocolate; Happy; 15+12 min; serves 12; level 1; price 2; vegetarian
Crisp rim, soft heart. Sea salt on top, and always one more than you planned.

250 g flour
170 g butter, browned and cooled
150 g brown sugar
80 g sugar
1 egg
200 g dark chocolate, chopped
1 tsp baking soda
1 tsp salt

Whisk butter, both sugars and egg until thick. Stir in the dry things and the chocolate.
Chill for as long as you can bear; 30 minutes is good, a night is better.
Bake spoonfuls at 180 °C for 11 minutes. They look too soft; take them out.

Fudgy Brownies
Home; Dessert, Tea Time; Oven; Chocolate; Happy; 15+25 min; serves 9; level 1; price 2; vegetarian
Shiny, crackled top, and a middle that can't make up its mind to be cake. Good.

200 g dark chocolate
150 g butter
200 g sugar
3 eggs
80 g flour
30 g cocoa powder
1 pinch salt

Melt chocolate and butter together.
Beat eggs and sugar for 5 full minutes: this makes the crackled top.
Fold in the chocolate, then flour, cocoa and salt. Bake at 175 °C for 25 minutes and cool in the tin.

Nastar
Indonesian; Dessert, Snack, Party; Oven; Fruit; Festive; 60+25 min; serves 20; level 2; price 2; vegetarian
Buttery pineapple balls, shiny as buttons. One jar for guests, one jar behind the rice.

250 g butter
350 g flour
3 egg yolks
50 g icing sugar
40 g milk powder
Cloves
Jam:
1 pineapple, grated
150 g sugar
1 cinnamon stick

Jam:
Cook pineapple, sugar and cinnamon until it is thick enough to roll. Cool.
Dough:
Beat butter, icing sugar and 2 yolks briefly, then fold in flour and milk powder.
Wrap small balls of jam in the dough. Bake at 150 °C for 20 minutes.
Brush with the last yolk, press in a clove, and bake for 5 minutes more.

Lapis Legit
Indonesian; Dessert, Tea Time, Party; Oven; Flour; Festive; 60+110 min; serves 16; level 3; price 3; vegetarian
Eighteen layers, thirty egg yolks, one patient person. Cut it thin: it is richer than it looks.

500 g butter
30 egg yolks
250 g icing sugar
100 g flour
4 tbsp condensed milk
2 tsp ground cinnamon

Beat the butter with condensed milk until white. Beat the yolks with sugar until they hold a ribbon.
Fold them together with flour and spices.
Spread a thin layer in a square tin and grill it until brown, about 5 minutes. Press it flat.
Repeat until the batter is gone. Put on some music.

Burnt Cheesecake
Home; Dessert; Oven; Eggs; Happy; 15+40 min; serves 8; level 1; price 3; vegetarian
The one cake that is supposed to look like that. Dark top, trembling middle.

600 g cream cheese
200 g sugar
4 eggs
300 ml cream
20 g flour
1 pinch salt

Beat cream cheese and sugar smooth. Add the eggs one by one, then cream, flour and salt.
Line a tin with crumpled baking paper that stands well above the rim.
Bake at 220 °C for 35 minutes. It should wobble. Cool it, and it will sink into shape.

Kuih Bahulu
Malaysian; Dessert, Tea Time; Oven; Eggs; Festive; 20+12 min; serves 12; level 1; price 1; vegetarian
Little shell-shaped sponges with a crust. Made for dunking in black coffee while aunties talk.

4 eggs
150 g sugar
150 g flour
1/2 tsp baking powder
1 tsp vanilla

Dry the flour in a pan for 5 minutes and let it cool.
Beat eggs, sugar and vanilla until thick and tripled. Fold in the flour.
Heat the oiled moulds in the oven at 200 °C, fill them and bake for 10 minutes.

Kolak Pisang
Indonesian; Dessert; Saucepan; Banana; Comforting; 10+20 min; serves 4; level 1; price 1; vegetarian
Bananas and sweet potato in warm coconut and palm sugar. The first spoon after a day of fasting.

6 cooking bananas, sliced
1 sweet potato, cubed
500 ml coconut milk
150 g palm sugar
2 pandan leaves, knotted
1 cinnamon stick
1 pinch salt

Simmer palm sugar, pandan, cinnamon and the sweet potato in 400 ml of water until nearly soft.
Add bananas, coconut milk and salt. Stir gently and cook for 8 minutes.

Ais Kacang
Malaysian; Dessert; Blender; Fruit; Refreshed; 15+0 min; serves 4; level 1; price 1; vegetarian
A mountain of ice in three colours with treasure inside: corn, jelly, red beans, peanuts.

1 kg ice
200 g red beans, cooked
100 g sweetcorn
100 g grass jelly, cubed
4 tbsp roasted peanuts, crushed
6 tbsp rose syrup
6 tbsp palm sugar syrup
100 ml evaporated milk

Fill the bowls with beans, corn and jelly.
Crush the ice as fine as snow, heap it on top and press it lightly into a peak.
Pour the syrups and milk over in stripes, and hurry.

Spaghetti Bolognese
Home; Dinner; Saucepan; Beef; Comforting; 15+45 min; serves 4; level 1; price 2
With a spoon of kecap manis, which no Italian may know about, and no child lets me leave out.

400 g spaghetti
500 g minced beef
1 onion, finely chopped
1 carrot, finely chopped
3 garlic cloves, chopped
700 g tinned tomatoes
2 tbsp tomato paste
1 tbsp kecap manis
50 g cheese, grated

Soften onion and carrot slowly. Add garlic and beef and fry until it really browns.
Stir in tomato paste, tomatoes and kecap manis, and simmer for 35 minutes.
Toss the spaghetti in the sauce with a splash of its water. Cheese on top.

~ Spaghetti with Sambal Prawns; serves 2
Our date-night pasta: sweet prawns, chilli, a fistful of basil.
+ 250 g prawns, peeled
+ 2 tbsp sambal oelek
> Fry prawns and sambal for 3 minutes and use them in place of the beef.
~ Baked Spaghetti; serves 6
Yesterday's bolognese under cheese. I cook double only for this.
+ 200 g mozzarella
> Put leftovers into a dish, cover with mozzarella and bake at 200 °C for 20 minutes.

Makaroni Schotel
Home, Indonesian; Lunch, Snack; Oven; Beef; Comforting; 20+40 min; serves 6; level 1; price 2
Macaroni, smoked beef, cheese and nutmeg, baked until the top cracks. Every Indonesian birthday has one.

300 g macaroni
200 g smoked beef, diced
4 eggs
500 ml milk
200 g cheddar, grated
1 onion, chopped
50 g butter
1/2 tsp grated nutmeg

Boil the macaroni two minutes short. Fry onion and smoked beef in the butter.
Whisk eggs, milk, nutmeg and most of the cheese, and stir in everything.
Bake at 180 °C for 35 minutes, with the rest of the cheese on top.

~ Tuna Makaroni Schotel; serves 6
From the cupboard, on the evening before payday.
+ 2 tins tuna
> Use drained tuna in place of the smoked beef.

Sambal Pizza
Home; Dinner, Snack, Party; Oven; Prawns; Happy; 80+12 min; serves 4; level 2; price 2
Crisp base, sweet prawns, sambal where the tomato would be. Cut it with scissors.

Dough:
400 g flour
7 g yeast
250 ml warm water
2 tbsp oil
1 tsp salt
Topping:
4 tbsp sambal tumis
250 g mozzarella
200 g prawns, peeled
1 red onion, in rings
1 handful Thai basil

Dough:
Knead everything for 8 minutes and let it rise for an hour.
Topping:
Stretch the dough thin and spread it with sambal. Add cheese, prawns and onion.
Bake as hot as your oven goes for 10 minutes. Basil last.

~ Satay Chicken Pizza; serves 4
Leftover satay and peanut sauce. My brother-in-law asked for the recipe, and he is from Naples.
+ 200 g grilled chicken satay
+ 4 tbsp peanut sauce
> Use peanut sauce for sambal and satay for the prawns.

Shepherd's Pie
Home; Dinner; Oven; Lamb; Comforting; 25+50 min; serves 6; level 1; price 2
Minced lamb with a pinch of curry powder under a thick quilt of mash. Scrape it with a fork, for the crunch.

600 g minced lamb
2 carrots, diced
1 onion, chopped
150 g green peas
2 tbsp tomato paste
1 tsp curry powder
300 ml beef stock
1 kg potatoes
80 g butter
100 ml milk

Brown the lamb well. Add onion, carrots, curry powder and tomato paste, then the stock. Simmer for 20 minutes and add the peas.
Boil the potatoes and mash them with butter and milk.
Spread the mash over the meat, rough it up, and bake at 200 °C for 25 minutes.

Lemongrass Roast Chicken
Home; Dinner; Air fryer; Chicken; Proud; 15+60 min; serves 4; level 1; price 2
One chicken, rubbed with lemongrass butter until it smells like a holiday.

1.5 kg whole chicken
4 lemongrass stalks, finely sliced
100 g soft butter
4 garlic cloves
2 limes
600 g potatoes, halved

Pound lemongrass, garlic and lime zest, and mix them with butter and salt.
Push most of the butter under the skin and rub the rest outside. Put the limes inside.
Roast at 190 °C for an hour, on top of the potatoes. Rest it for 10 minutes.

~ Lemongrass Chicken Thighs; serves 2
No patience for a whole bird? Thighs are done before the rice.
+ 1 tbsp honey
> Thighs need only 25 minutes; brush them with honey for the last 5.

Salmon Teriyaki Bowl
Home; Lunch, Dinner; Frying pan; Fish; Calm; 10+12 min; serves 2; level 1; price 3
Sticky salmon, hot rice, cold cucumber. Twenty minutes, and you feel like a person again.

2 salmon fillets
3 tbsp light soy sauce
2 tbsp mirin
1 tbsp honey
2 cm ginger, grated
300 g cooked rice
1 avocado, sliced
1 cucumber, sliced
1 tsp sesame seeds

Fry the salmon skin-side down for 5 minutes, turn, and give it 2 more.
Pour in soy sauce, mirin, honey and ginger, and spoon it over until sticky.
Serve on rice with cucumber, avocado and sesame.

Honey Soy Wings
Home; Snack, Dinner; Air fryer; Chicken; Happy; 10+22 min; serves 4; level 1; price 1
Crackling skin and sticky fingers. A kilo sounds like a lot. It isn't.

1 kg chicken wings
3 tbsp honey
3 tbsp light soy sauce
4 garlic cloves, crushed
1 tbsp sesame oil
1 tsp baking powder
1 tbsp sesame seeds

Pat the wings dry and toss them with baking powder and salt.
Air-fry at 200 °C for 20 minutes, shaking twice.
Boil honey, soy sauce, garlic and sesame oil until syrupy. Toss the wings in it and sprinkle with sesame.

~ Har Cheong Gai; serves 4
Prawn paste chicken. The smell worries people, the taste convinces them.
+ 2 tbsp fermented prawn paste
+ 4 tbsp cornflour
> Marinate the wings in prawn paste overnight, dust them with cornflour and fry them instead.

Tuna Rice Balls
Home; Snack, Lunch; Rice cooker; Fish; Happy; 20+5 min; serves 4; level 1; price 1
Small hands love to make them, smaller hands love to eat them. Hide a carrot if you must.

400 g cooked rice, warm
1 tin tuna, drained
2 tbsp mayonnaise
1 carrot, finely grated
2 sheets nori
1 tbsp sesame seeds

Mix tuna, mayonnaise and carrot.
Wet your hands. Press rice round a spoonful of tuna and shape it.
Roll in sesame seeds and wrap in a strip of nori.

~ Salmon Rice Balls; serves 4
For the lunch box, with last night's salmon flaked in.
+ 150 g cooked salmon, flaked
> Use flaked salmon for the tuna.

Salmon and Pumpkin Porridge
Home; Breakfast; Saucepan; Fish; Calm; 10+30 min; serves 3; level 1; price 2
From eight months on: soft, orange, no salt, and finished without a song and dance.

60 g rice
150 g pumpkin, cubed
80 g salmon, no bones
700 ml water
1 tsp olive oil

Simmer rice and pumpkin in the water for 25 minutes, until very soft.
Add the salmon for 5 minutes, then mash everything as smooth as your baby likes it.
Stir in the oil. Portions freeze well for a month.

~ Chicken and Carrot Porridge; serves 3
The second flavour she accepted, after many speeches.
+ 80 g chicken breast
+ 1 carrot
> Use carrot and chicken in place of pumpkin and salmon, and cook the chicken from the start.

Little Chicken Meatballs
Home; Snack, Lunch; Steamer; Chicken; Calm; 15+12 min; serves 4; level 1; price 1
Soft, steamed, exactly as big as a toddler's fist. Good cold in a lunch box.

300 g minced chicken
1 carrot, finely grated
1 small zucchini, finely grated
30 g breadcrumbs
1 egg

Squeeze the vegetables dry and mix everything well.
Roll into small balls with wet hands.
Steam for 12 minutes. Cut in half for the youngest.

~ Fish Fingers from Scratch; serves 4
White fish, breadcrumbs, no secrets. Baked, so you can sit down too.
+ 400 g white fish fillet
+ 60 g breadcrumbs
> For fingers, cut the fish into strips, dip in egg and crumbs and bake at 200 °C for 15 minutes.

Beef Stew
Home; Dinner; Stockpot; Beef; Comforting; 25+150 min; serves 6; level 1; price 3
Put it on after lunch, forget it, be a hero at seven.

1 kg beef chuck, in large cubes
4 carrots, in chunks
600 g potatoes, in chunks
2 onions, sliced
3 tbsp flour
2 tbsp tomato paste
1 tbsp Worcestershire sauce
1 l beef stock
2 bay leaves

Salt the beef and brown it in two batches. Take your time here.
Soften the onions in the same pot, stir in flour and tomato paste, then the stock.
Return the beef with bay leaves and Worcestershire sauce. Simmer for 90 minutes.
Add carrots and potatoes and cook for 40 minutes more.

~ Beef Stew with Star Anise; serves 6
Half my mother's stew, half the one from the noodle shop. Serve with baguette.
+ 2 star anise
+ 2 lemongrass stalks, bruised
> Add star anise and lemongrass with the stock.
`;
