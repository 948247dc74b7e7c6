/** Dishes from Indonesia. See recipes.ts for how they are written down. */
export const indonesian = `
1 Nasi Goreng
Indonesian; Dinner, Supper; Wok; Rice; Comforting; 10+10 min; serves 2; level 1; price 2
Smoky fried rice, sweet with kecap manis, with a runny egg on top. Better with yesterday's rice, and faster than delivery.

400 g cooked rice, cold from the fridge
200 g chicken thigh, diced
2 eggs
2 tbsp kecap manis
1 tbsp light soy sauce
3 tbsp oil
1/2 cucumber, sliced
Prawn crackers
Spice paste:
5 shallots
3 garlic cloves
2 red chillies
1 tsp toasted shrimp paste

Spice paste:
Pound the shallots, garlic, chillies and shrimp paste until nearly smooth.
Rice:
Heat the oil in a wok until it shimmers. Fry the paste for 2 minutes, until it smells sweet and no longer raw.
Add the chicken and stir over high heat until it has browned at the edges.
Crumble in the rice. Toss for 3 minutes, pressing out the lumps, then add kecap manis and soy sauce around the rim of the wok.
Fry the eggs in a little more oil until the edges are lacy. Serve on the rice with cucumber and crackers.

~ Nasi Goreng Kampung; serves 4
With crisp anchovies and water spinach on top. The village way, for the whole table.
+ 60 g dried anchovies
+ 1 handful water spinach
> Fry the anchovies until crisp and scatter them over with the wilted water spinach.
~ Seafood Nasi Goreng; serves 2
Prawns and squid go in at the very end, so that they stay juicy.
+ 150 g prawns, peeled
+ 100 g squid, in rings
> Toss the prawns and squid through for the last 2 minutes, just until they turn white.

5 Soto Ayam
Indonesian; Lunch, Dinner; Stockpot; Chicken; Comforting; 25+45 min; serves 4; level 2; price 1
Turmeric-gold chicken soup with glass noodles, lime and a soft egg. The bowl you want when it rains.

600 g chicken legs
1.5 l water
2 lemongrass stalks, bruised
4 lime leaves
100 g glass noodles
100 g bean sprouts
2 eggs, boiled
1 lime, in wedges
2 tbsp fried shallots
Salt
Spice paste:
6 shallots
4 garlic cloves
3 cm turmeric
2 cm ginger
3 candlenuts
1 tsp coriander seeds

Simmer the chicken in the water with lemongrass, lime leaves and salt for 30 minutes. Skim now and then.
Blend the spice paste and fry it in a little oil until dark gold, about 5 minutes. Stir it into the pot.
Lift out the chicken, shred the meat, and let the soup bubble for 10 minutes more.
Soak the noodles in hot water until soft.
Fill the bowls with noodles, sprouts, chicken and half an egg. Ladle over the soup; finish with fried shallots and lime.

~ Soto Ayam Lamongan; serves 6
With koya, the garlicky prawn-cracker dust that thickens the soup as you eat.
+ 50 g prawn crackers
+ 2 tbsp fried garlic
> Pound crackers and fried garlic to a powder and heap a spoonful on every bowl.
~ Soto Ayam with Rice Cakes; serves 4
Hungrier than usual? Pressed rice cakes drink up even more of that broth.
+ 300 g rice cakes, cubed
> Warm the rice cakes in the soup for a minute before serving.

55 Rendang
Padang, Indonesian; Dinner, Party; Wok; Beef; Proud; 30+210 min; serves 6; level 3; price 3
Beef cooked in coconut milk until the sauce gives up and clings to the meat, dark and glossy. Nothing here is difficult; it only wants an afternoon.

1 kg beef shin, in 4 cm cubes
800 ml coconut milk
2 lemongrass stalks, bruised
5 lime leaves
1 turmeric leaf
50 g kerisik (toasted coconut)
1 tbsp tamarind paste
2 tsp salt
Spice paste:
10 shallots
6 garlic cloves
12 dried red chillies, soaked
4 cm galangal
3 cm ginger

Blend the spice paste with a splash of the coconut milk.
Bring everything but the kerisik to a gentle boil in a wide wok. Stir often for the first 10 minutes, so that the milk doesn't split.
Simmer uncovered for 2 hours, stirring when you pass by, until the oil rises.
Add the kerisik and turn the heat low. Keep turning the meat for an hour or more, until it is nearly black and the oil is gone.
Rest it. It is good today and better tomorrow.

~ Weeknight Rendang; serves 4
Made in the pressure cooker first, then dried in the wok. Ninety minutes less, and nobody at my table noticed.
+ 1 star anise
> Short of time? Pressure-cook everything for 35 minutes, then reduce it in the open wok until dark.
~ Rendang with Baby Potatoes; serves 8
My mother's way to feed two more mouths. The potatoes taste of everything.
+ 500 g baby potatoes, unpeeled
> Add the potatoes when the sauce has thickened, with a ladle of water, and cook them until tender.

Satay Ayam
Indonesian; Dinner, Snack, Starter, Party; Grill; Chicken; Festive; 40+15 min; serves 4; level 2; price 2
Sticky, charred chicken skewers with a peanut sauce you will want to eat with a spoon.

700 g chicken thigh, in small pieces
4 tbsp kecap manis
2 tbsp oil
1 lime
20 bamboo skewers, soaked
Peanut sauce:
200 g roasted peanuts
2 garlic cloves
2 red chillies
1 tbsp palm sugar
250 ml water
1/2 tsp salt

Marinate the chicken in half the kecap manis, the oil and a squeeze of lime for 30 minutes. Thread it on the skewers, not too tightly.
Peanut sauce:
Blend the peanuts with garlic, chillies and palm sugar. Simmer with the water until thick and shiny; add salt.
To finish:
Grill over high heat for 3 minutes a side, brushing with the rest of the kecap manis.
Serve with the sauce, lime and raw shallots.

~ Satay Lilit; serves 4
Minced, not cubed, and wrapped round lemongrass: how we do it in Bali.
+ 12 lemongrass stalks
+ 50 g grated coconut
> Press the minced, seasoned meat round the lemongrass stalks before grilling.

42 Chicken Soup
Home; Lunch, Dinner; Stockpot; Chicken; Comforting; 15+60 min; serves 4; level 1; price 1
What I cook when someone in the house sniffles: clear broth, soft carrots, a whole thumb of ginger.

1 kg chicken, jointed
2 l water
3 carrots, in chunks
2 potatoes, in chunks
1 leek
3 cm ginger, sliced
3 garlic cloves
1 tsp white pepper
1 handful Chinese celery
Salt

Put the chicken in cold water and bring it slowly to a simmer. Skim until the broth is clear.
Add ginger, garlic and pepper and leave it to tremble, not boil, for 35 minutes.
Add the vegetables and cook them for 20 minutes more.
Salt it now, not before. Serve with celery leaves and plenty of rice.

~ Chicken Soup with Macaroni; serves 4
Sop makaroni, the lunch box hero. Every child I know finishes it.
+ 120 g macaroni
> Cook the macaroni in the soup for the last 8 minutes.

Beef Rawon
Indonesian; Lunch, Dinner; Stockpot; Beef; Comforting; 30+120 min; serves 6; level 2; price 2
East Java's black soup. Keluak nuts give it the colour of coffee and a taste that is deep, nutty and like nothing else.

800 g beef brisket
2 l water
2 lemongrass stalks, bruised
5 lime leaves
100 g short bean sprouts
3 salted eggs, halved
Spice paste:
5 keluak nuts, flesh only, soaked
8 shallots
5 garlic cloves
3 red chillies
2 cm turmeric
1 tsp toasted shrimp paste

Simmer the brisket in the water for 75 minutes. Cut it into cubes and strain the broth.
Blend the paste until completely smooth and fry it until the oil separates.
Return paste, beef and herbs to the broth and simmer for 45 minutes.
Serve with sprouts, salted egg and rice, and sambal on the side.

Ayam Goreng Kuning
Indonesian; Lunch, Dinner; Wok; Chicken; Happy; 15+45 min; serves 4; level 1; price 1
Fried chicken that is braised in turmeric first: tender to the bone, crisp outside, gone in minutes.

1 kg chicken, in 8 pieces
400 ml coconut water
2 lemongrass stalks, bruised
3 bay leaves
500 ml oil for frying
Spice paste:
6 shallots
4 garlic cloves
4 cm turmeric
1 tbsp coriander seeds
2 tsp salt

Blend the spice paste and rub it into the chicken.
Braise with coconut water and herbs, covered, for 30 minutes, until the pan is nearly dry.
Fry the pieces in hot oil for 5 minutes until deep gold. Fry the spice crumbs too and scatter them over.

~ Ayam Goreng Lengkuas; serves 4
Buried under crunchy galangal floss. Make more floss than you think you need.
+ 150 g galangal, grated
> Fry the grated galangal slowly until crisp and heap it on the chicken.
~ Ayam Penyet; serves 2
Smashed with a pestle, pressed into sambal, eaten with the hands.
+ 8 bird's eye chillies
+ 1 tomato, grilled
> Pound chillies and tomato to a rough sambal, lay the chicken on it and give it one good smash.

20 Pempek
Indonesian; Snack, Lunch, Starter; Stockpot; Fish; Proud; 45+45 min; serves 4; level 3; price 2
Chewy fish dumplings from Palembang in a dark, sour-sweet sauce that clears the head. Makes plenty: freeze half.

Sauce:
200 g palm sugar
1/2 cup rice vinegar
:
One cucumber, finely diced
Sauce:
secukupnya salt
6 bird's eye chillies
Dough:
1,5 kg mackerel fillet, minced
300 g tapioca flour
250 ml iced water
1 egg

Sauce:
Simmer palm sugar, chillies and 500 ml of water for 10 minutes. Add vinegar and salt, cool and strain.
Dough:
Beat fish, egg, iced water and salt until sticky. Fold in the flour with your fingertips; don't knead.
Roll into logs with floured hands and boil until they float, then 5 minutes longer.
Fry the logs until golden, slice, and drown them in sauce with cucumber.

22 Bubur Ayam
Indonesian; Breakfast; Rice cooker; Chicken; Comforting; 15+60 min; serves 4; level 1; price 1
Silky rice porridge under a heap of good things: chicken, celery, crackers, fried soybeans.

200 g rice
2 l chicken stock
300 g chicken breast
2 tbsp kecap manis
1 tsp white pepper
2 Chinese celery stalks
4 tbsp fried shallots
1 handful prawn crackers

Poach the chicken in the stock for 20 minutes, then shred it.
Cook the rice in the stock on the porridge setting, stirring now and then, until it falls apart.
Season with pepper and salt. Top with chicken, celery, shallots, crackers and a swirl of kecap manis.

~ Bubur Manado; serves 4
Pumpkin and corn cooked into the rice, salted fish beside it: breakfast from the north of Sulawesi.
+ 300 g pumpkin, cubed
+ 1 corn cob, kernels only
+ 50 g salted fish, fried
> Cook pumpkin and corn in the porridge, and serve the salted fish beside it.

23 Gado-Gado
Indonesian; Lunch, Starter; Saucepan; Vegetables; Refreshed; 30+15 min; serves 4; level 1; price 1; vegetarian
Crunchy vegetables, tofu and egg under warm peanut sauce. The salad that nobody calls a diet.

200 g long beans, in short lengths
150 g bean sprouts
1/4 white cabbage, shredded
2 potatoes, boiled and sliced
200 g firm tofu, fried
3 eggs, boiled
1 cucumber, sliced
Peanut sauce:
200 g roasted peanuts
2 garlic cloves
3 red chillies
2 tbsp palm sugar
1 tbsp tamarind paste
200 ml warm water

Blanch beans, sprouts and cabbage one after the other, a minute each, and drain them well.
Peanut sauce:
Pound garlic, chillies and palm sugar, add the peanuts and grind on. Loosen with tamarind and water.
To serve:
Arrange everything on a wide plate, pour over the sauce and top with crackers.

27 Nasi Tumpeng
Indonesian; Lunch, Party; Steamer; Rice; Festive; 90+90 min; serves 8; level 3; price 3
A golden mountain of turmeric rice with seven side dishes at its foot. For birthdays, new houses and every other reason to say thank you.

Rice:
800 g rice
600 ml coconut milk
2 tbsp turmeric juice
3 lemongrass stalks, bruised
5 bay leaves
Around it:
8 pieces fried chicken
4 eggs, boiled and halved
300 g tempeh, fried with kecap manis
100 g dried anchovies, fried with peanuts
300 g long beans
100 g grated coconut, steamed
2 cucumbers, sliced
1 banana leaf

Rice:
Soak the rice for an hour. Heat coconut milk, turmeric, herbs and 2 teaspoons of salt, stir in the rice, and let it drink everything.
Steam the rice for 30 minutes, until tender.
Press it hot into an oiled cone and turn it out on the banana leaf.
Around it:
Toss the blanched beans with the coconut. Arrange all side dishes around the mountain, bright next to dark.
Cut off the top and give it to the person you celebrate.

Mie Goreng
Indonesian; Dinner, Supper; Wok; Noodles; Happy; 10+10 min; serves 2; level 1; price 1
Sweet, smoky egg noodles with cabbage and prawns, cooked in the time it takes to find the forks.

250 g fresh egg noodles
150 g prawns, peeled
1/4 white cabbage, shredded
1 carrot, in matchsticks
2 eggs
3 garlic cloves, chopped
3 tbsp kecap manis
1 tbsp light soy sauce
1 tsp sambal oelek

Scramble the eggs in a hot wok and set them aside.
Fry garlic and prawns until pink. Add carrot and cabbage and toss for 2 minutes.
Add noodles, sauces and sambal; toss until every strand is dark and shiny. Fold in the egg.

~ Mie Goreng Jawa; serves 2
Cooked over charcoal in Yogya, over gas at mine, and wet enough to slurp.
+ 200 ml chicken stock
+ 3 candlenuts, pounded
> For the wet kind, add stock and candlenuts before the noodles and serve it with a little broth.

Bakso
Indonesian; Lunch, Snack; Stockpot; Beef; Comforting; 40+40 min; serves 6; level 2; price 2
Bouncy beef balls in clear broth, as the man with the cart makes them. Keep the meat ice-cold and they will spring.

500 g lean beef, minced very fine
80 g tapioca flour
100 g crushed ice
1 egg white
5 garlic cloves
2 l beef stock
200 g yellow noodles
150 g bok choy
3 tbsp fried garlic

Blend beef, garlic, egg white, salt and ice until pale and sticky. Work in the flour.
Squeeze balls from your fist into barely simmering water. They are done when they float.
Heat the stock with white pepper and celery. Cook noodles and bok choy.
Serve everything together with fried garlic, sambal and a drop of vinegar.

~ Bakso Urat; serves 4
With tendon in the meat, for people who like their meatballs to fight back.
+ 150 g beef tendon, boiled soft and chopped
> Mix the chopped tendon into the meat before shaping.

Gulai Ayam
Padang; Dinner; Stockpot; Chicken; Comforting; 25+50 min; serves 4; level 2; price 2
Chicken in a golden curry with turmeric leaf. Sumatra's Sunday lunch, with enough sauce to flood the rice.

1 kg chicken, in 8 pieces
600 ml coconut milk
1 turmeric leaf, knotted
4 lime leaves
2 asam kandis
Spice paste:
8 shallots
5 garlic cloves
10 red chillies
4 cm turmeric
3 cm ginger
3 cm galangal
1 tbsp ground coriander

Blend the paste and fry it until it stops smelling raw.
Turn the chicken in it until every piece is yellow.
Add coconut milk, leaves and asam kandis. Simmer for 40 minutes, stirring gently, until the oil shines on top.

Dendeng Balado
Padang; Dinner; Frying pan; Beef; Adventurous; 30+75 min; serves 4; level 2; price 3
Thin beef, boiled tender, fried crisp, and buried in coarse red chilli. Rice is not optional.

600 g beef topside, in one piece
1 l water
20 red chillies
10 shallots
2 tomatoes
2 limes
100 ml oil

Simmer the beef in salted water for 45 minutes. Cool it, slice it thinly across the grain and beat the slices flat.
Fry them in the oil until their edges are dark and crisp.
Pound chillies, shallots and tomatoes coarsely, and fry them in the same oil until they smell sweet.
Season with salt and lime, and turn the beef through it just before serving.

Ayam Pop
Padang; Lunch; Frying pan; Chicken; Calm; 15+45 min; serves 4; level 2; price 2
Pale, juicy chicken poached in coconut water and dipped in hot oil for a breath. The sambal does the shouting.

1 kg chicken, skinned, in 8 pieces
800 ml coconut water
6 garlic cloves, pounded
3 cm ginger, pounded
4 lime leaves
300 ml oil
Sambal:
8 red chillies
4 shallots
2 tomatoes

Simmer the chicken in coconut water with garlic, ginger, leaves and salt until it is tender and the pan almost dry.
Sambal:
Boil chillies, shallots and tomatoes for 5 minutes, pound them and fry the paste until thick.
To finish:
Dip the chicken in hot oil for 30 seconds. It should stay pale.

Telur Balado
Padang; Lunch, Dinner; Frying pan; Eggs; Happy; 10+20 min; serves 4; level 1; price 1; vegetarian
Boiled eggs with blistered skins in sticky red sambal. The cheapest way to make a table go quiet.

8 eggs, boiled and peeled
15 red chillies
8 shallots
2 garlic cloves
2 tomatoes
1 tsp sugar
1 lime
100 ml oil

Fry the eggs in the oil, turning them, until golden and blistered.
Pound the chillies, shallots, garlic and tomatoes, not too fine, and fry them for 10 minutes until the oil is red.
Season with sugar, salt and lime. Roll the eggs in the sambal.

Soto Padang
Padang; Breakfast, Lunch; Stockpot; Beef; Comforting; 25+90 min; serves 4; level 2; price 2
Clear, spiced beef broth with meat fried until it crackles, potato cakes and pink crackers.

500 g beef brisket
2 l water
1 cinnamon stick
4 cardamom pods
3 cloves
2 lemongrass stalks, bruised
100 g glass noodles, soaked
4 potato cakes
Spice paste:
8 shallots
4 garlic cloves
3 cm ginger
2 cm turmeric

Simmer the beef in the water for an hour. Slice it thinly and fry it until really crisp.
Fry the spice paste and add it to the broth with all whole spices. Simmer for 30 minutes and strain.
Put noodles, potato cakes and beef into bowls, and pour over the boiling broth.

Ikan Bakar
Indonesian; Dinner; Grill; Fish; Happy; 30+15 min; serves 4; level 2; price 2
Whole fish, sweet-sour glaze, hot coals. Eat it by the sea, or pretend.

1 whole snapper, about 1 kg, slashed
1 lime
3 tbsp kecap manis
2 tbsp tamarind paste
50 g butter, melted
1 banana leaf
Spice paste:
6 shallots
3 garlic cloves
5 red chillies
2 cm turmeric
3 candlenuts

Rub the fish with lime and salt. Leave it for 15 minutes.
Blend the paste, fry it briefly, and stir in kecap manis, tamarind and butter.
Grill the fish on the banana leaf over medium coals, 6 minutes a side, brushing it whenever it looks dry.

~ Ikan Bakar Jimbaran; serves 4
With sambal matah: raw shallots, lemongrass and lime leaf, cut as finely as patience allows.
+ 3 lemongrass stalks, finely sliced
+ 5 shallots, finely sliced
> Mix the sliced lemongrass and shallots with lime, salt and hot coconut oil, and spoon it over the fish.

Sop Buntut
Indonesian; Lunch, Dinner, Party; Stockpot; Beef; Comforting; 20+180 min; serves 6; level 2; price 3
Oxtail soup with nutmeg and cloves, clear as tea. Three hours, of which you work twenty minutes.

1.2 kg oxtail, in pieces
3 l water
3 carrots, in chunks
3 potatoes, in chunks
2 tomatoes, quartered
1/2 tsp grated nutmeg
4 cloves
1 cinnamon stick
2 spring onions
3 tbsp fried shallots

Blanch the oxtail and rinse off the scum.
Cover with fresh water, add the spices, and barely simmer for 2 1/2 hours.
Add carrots and potatoes for the last 25 minutes, tomatoes for the last 5.
Serve with spring onions, fried shallots, lime and emping crackers.

~ Sop Buntut Bakar; serves 4
The same oxtail, glazed and grilled, with the soup on the side.
+ 4 tbsp kecap manis
+ 30 g butter
> Lift out the cooked oxtail, brush it with kecap manis and butter, and grill it until sticky.

Opor Ayam
Indonesian; Lunch, Dinner; Stockpot; Chicken; Festive; 20+50 min; serves 6; level 1; price 2
White, mild and fragrant: the chicken curry of Lebaran morning, next to ketupat and too many relatives.

1.2 kg chicken, jointed
800 ml coconut milk
2 lemongrass stalks, bruised
4 bay leaves
1 tbsp palm sugar
Spice paste:
10 shallots
5 garlic cloves
5 candlenuts
2 tsp coriander seeds
1 tsp white pepper
2 cm galangal

Blend the spice paste and fry it gently; it must not brown.
Add chicken and herbs, then half the coconut milk with a cup of water. Simmer for 30 minutes.
Pour in the rest of the coconut milk, season with salt and palm sugar, and cook for 10 minutes more.

~ Opor Ayam with Tofu and Egg; serves 8
Stretches one chicken to a whole family, and the eggs are what everyone fights for.
+ 6 eggs, boiled
+ 300 g firm tofu, fried
> Add eggs and tofu with the last of the coconut milk.

Sayur Lodeh
Indonesian; Lunch; Saucepan; Vegetables; Comforting; 15+25 min; serves 4; level 1; price 1
Whatever the market had, in light coconut broth. Dried shrimps do the quiet work in the background.

1 eggplant, in chunks
150 g long beans
1 chayote, in chunks
200 g tempeh, cubed
500 ml coconut milk
2 tbsp dried shrimps
2 bay leaves
3 cm galangal
Spice paste:
6 shallots
3 garlic cloves
3 red chillies
3 candlenuts

Fry the spice paste with the dried shrimps until fragrant.
Add 400 ml of water, galangal, bay leaves, tempeh and chayote and cook for 10 minutes.
Add the other vegetables and the coconut milk. Simmer until just tender.

~ Lontong Sayur; serves 6
Sayur lodeh over rice cakes, with egg and crackers: my Sunday breakfast since I was seven.
+ 600 g rice cakes, sliced
+ 6 eggs, boiled
> Slice the rice cakes into deep plates and ladle the soup over them.

Tempe Orek
Indonesian; Lunch, Dinner; Wok; Tempeh; Happy; 10+15 min; serves 4; level 1; price 1; vegetarian
Little batons of tempeh, fried crisp and glazed with kecap manis. Keeps for days, if you hide it.

400 g tempeh, in small batons
4 tbsp kecap manis
1 tbsp palm sugar
3 garlic cloves, sliced
5 shallots, sliced
3 red chillies, sliced
2 bay leaves
200 ml oil

Fry the tempeh in batches until golden and light. Drain.
Soften garlic, shallots, chillies and bay leaves in a spoonful of the oil.
Add kecap manis, palm sugar and a splash of water. When it bubbles thickly, toss in the tempeh until coated.

Tahu Telur
Indonesian; Lunch, Snack, Starter; Frying pan; Tofu; Happy; 15+15 min; serves 2; level 1; price 1; vegetarian
A tower of tofu omelette with a sticky peanut and soy dressing. Looks like a restaurant, costs like a bus ticket.

300 g firm tofu, cubed
4 eggs
100 g bean sprouts
1 cucumber, in matchsticks
Dressing:
4 tbsp kecap manis
3 tbsp peanut butter
2 garlic cloves, crushed
2 bird's eye chillies
1 tbsp lime juice

Fry the tofu until its edges are gold.
Beat the eggs with salt, pour them over the tofu from high up and fry until crisp and lacy.
Whisk the dressing with a little warm water.
Stack omelette, sprouts and cucumber, and let the dressing run down the sides.

Bakwan Jagung
Indonesian; Snack, Starter; Frying pan; Vegetables; Happy; 10+15 min; serves 4; level 1; price 1; vegetarian
Corn fritters with crisp edges and sweet middles. Fry double; the first plate never reaches the table.

3 corn cobs, kernels only
80 g flour
30 g rice flour
1 egg
2 spring onions, sliced
3 garlic cloves, crushed
1 tsp ground coriander
300 ml oil

Crush a third of the corn. Mix it with everything else, and just enough water to hold it together.
Drop spoonfuls into hot oil and flatten them slightly.
Fry for 3 minutes a side, until deep gold, and eat with raw chillies.

Semur Daging
Indonesian; Dinner; Stockpot; Beef; Comforting; 15+90 min; serves 4; level 1; price 2
Beef stewed in sweet soy sauce with nutmeg and clove, until a spoon is all you need.

700 g beef chuck, in thick slices
6 tbsp kecap manis
2 potatoes, quartered
1 tomato, chopped
1/2 tsp grated nutmeg
3 cloves
1 cinnamon stick
6 shallots, pounded
4 garlic cloves, pounded

Soften shallots and garlic in oil, and brown the beef in them.
Add kecap manis, tomato, spices and water to cover. Simmer for an hour.
Add the potatoes and cook on until the sauce is thick and dark.

Ayam Woku
Indonesian; Dinner; Wok; Chicken; Adventurous; 25+40 min; serves 4; level 2; price 2
Manado on a plate: lemon basil, lime leaf and a proper heap of chillies.

1 kg chicken, in small pieces
2 handful lemon basil
5 lime leaves, shredded
1 pandan leaf, shredded
2 tomatoes, in wedges
2 spring onions
1 lime
Spice paste:
15 red chillies
10 bird's eye chillies
8 shallots
4 cm turmeric
3 cm ginger
4 candlenuts

Fry the spice paste with lime leaves and pandan until the kitchen makes you sneeze.
Add the chicken and a cup of water, cover and cook for 30 minutes.
Stir in tomatoes, spring onions and basil. Give it one minute, then lime.

Lumpia Semarang
Indonesian; Snack, Starter; Frying pan; Prawns; Proud; 45+20 min; serves 6; level 2; price 2
Fat spring rolls of sweet bamboo shoots, prawns and egg, with a glossy garlic sauce.

20 spring roll wrappers
400 g bamboo shoots, in thin strips
200 g prawns, chopped
2 eggs
4 garlic cloves
3 tbsp kecap manis
500 ml oil for frying
Sauce:
100 g palm sugar
3 garlic cloves, pounded
2 tbsp tapioca flour

Fry garlic, prawns and eggs. Add bamboo shoots and kecap manis and cook until dry. Cool.
Roll two spoonfuls into each wrapper, folding in the sides.
Sauce:
Boil palm sugar and garlic with 300 ml of water and thicken with the tapioca.
To finish:
Fry the rolls until blistered and brown, and serve them with the sauce and pickled cucumber.

~ Baked Lumpia; serves 6
Brushed with oil and baked in the air fryer. Not the same, and I make them twice as often.
+ 2 tbsp sesame seeds
> Brush with oil, sprinkle with sesame seeds and air-fry at 190 °C for 12 minutes.

Udang Balado
Indonesian; Dinner; Wok; Prawns; Adventurous; 15+10 min; serves 4; level 1; price 2
Prawns in bright red chilli with stink beans, for the brave, or without, for the polite.

500 g large prawns
15 red chillies
8 shallots
3 garlic cloves
2 tomatoes
1 lime
100 g petai beans

Pound chillies, shallots, garlic and tomatoes roughly.
Fry the paste in plenty of oil until it darkens, then add the petai.
Turn up the heat, add the prawns and stir for 3 minutes. Finish with lime.

Martabak Telur
Indonesian; Supper, Snack, Starter; Frying pan; Beef; Happy; 30+20 min; serves 4; level 2; price 2
Crackling parcels of spiced beef, duck egg and a reckless amount of spring onion.

8 large spring roll wrappers
250 g minced beef
4 duck eggs
8 spring onions, sliced
1 onion, chopped
1 tbsp curry powder
4 tbsp oil
Pickles:
1 cucumber, diced
4 shallots
3 tbsp vinegar

Fry onion, beef and curry powder until dry. Cool, then mix with eggs and spring onions.
Fill the wrappers in the hot pan: a ladle in the middle, sides folded over at once.
Fry for 4 minutes a side on medium heat. Cut into squares.
Pickles:
Toss cucumber and shallots with vinegar, sugar and salt.
`;
