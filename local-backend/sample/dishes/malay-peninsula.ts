/** Dishes from Singapore and Malaysia. See recipes.ts for how they are written down. */
export const malayPeninsula = `
9 Chicken Rice
Singaporean, Chinese; Lunch, Dinner; Rice cooker; Chicken; Comforting; 20+60 min; serves 4; level 2; price 2
Silky poached chicken, rice cooked in its broth, and a chilli sauce that wakes everything up.

1.4 kg whole chicken
5 cm ginger, sliced
4 spring onions
1 cucumber, sliced
2 tbsp light soy sauce
1 tbsp sesame oil
Rice:
400 g jasmine rice
4 garlic cloves, chopped
3 pandan leaves, knotted
2 tbsp chicken fat
Chilli sauce:
8 red chillies
3 garlic cloves
2 cm ginger
3 tbsp lime juice

Stuff the chicken with ginger and spring onions. Lower it into boiling water, cover, and keep it just below a simmer for 40 minutes.
Plunge the chicken into iced water for 10 minutes. Keep the broth.
Rice:
Fry garlic in the chicken fat, stir in the rice, then cook it in 500 ml of the broth with the pandan.
Chilli sauce:
Blend the chillies, garlic and ginger with lime juice and 3 tablespoons of broth.
To serve:
Carve the chicken, dress it with soy sauce and sesame oil, and serve with rice, cucumber, chilli sauce and a cup of broth.

~ Roasted Chicken Rice; serves 4
For the half of the family who always choose the brown one.
+ 2 tbsp dark soy sauce
+ 1 tbsp honey
> Brush the poached chicken with dark soy sauce and honey and roast it at 220 °C for 15 minutes.
~ One-Pot Chicken Rice; serves 2
Everything goes into the rice cooker. I press a button and help with homework.
+ 1 tsp oyster sauce
> In a hurry, lay raw thighs on the seasoned rice and let the rice cooker do both.

123 Laksa
Peranakan, Singaporean; Lunch, Dinner; Stockpot; Prawns; Adventurous; 40+35 min; serves 4; level 3; price 2
Thick rice noodles in a coconut broth that is spicy, rich and full of the sea. Cut the noodles short and all you need is a spoon.

400 g thick rice noodles
500 g prawns, shells kept
800 ml water
400 ml coconut milk
8 tofu puffs, halved
1 fish cake, sliced
150 g bean sprouts
1 handful laksa leaves, shredded
4 eggs, boiled and halved
Rempah:
12 dried red chillies, soaked
10 shallots
3 lemongrass stalks
4 cm galangal
5 candlenuts
2 tbsp dried shrimps
1 tsp toasted belacan

Fry the prawn shells until red, add the water and simmer for 15 minutes. Strain.
Rempah:
Blend everything to a fine paste and fry it patiently, about 10 minutes, until the oil turns red.
Broth:
Add the stock and tofu puffs to the rempah; simmer for 10 minutes. Stir in the coconut milk and don't let it boil hard.
Poach the prawns in the broth for 2 minutes.
Divide noodles, sprouts, eggs and fish cake among the bowls, pour over the broth and finish with laksa leaves.

~ Laksa Lemak; serves 6
More coconut, less fire, and a quail egg for everyone.
+ 12 quail eggs, boiled
> Drop the quail eggs into the broth just before serving.
~ Quick Laksa with Salmon; serves 2
Not traditional, completely delicious. On the table before the news ends.
+ 250 g salmon, in cubes
> Poach the salmon in the broth for 3 minutes in place of the prawns.

Nasi Lemak
Malaysian; Breakfast, Lunch; Rice cooker; Rice; Happy; 30+40 min; serves 4; level 2; price 1
Coconut rice, sweet-hot sambal, crisp anchovies, an egg and a slice of cucumber. Malaysia's breakfast, and also its lunch, dinner and supper.

400 g jasmine rice
250 ml coconut milk
250 ml water
3 pandan leaves, knotted
4 eggs, boiled
1 cucumber, sliced
100 g roasted peanuts
Sambal:
100 g dried anchovies
20 dried red chillies, soaked
8 shallots
3 garlic cloves
1 tbsp tamarind paste
2 tbsp palm sugar

Cook the rice with coconut milk, water, pandan and a teaspoon of salt. Rest it for 10 minutes before you fluff it.
Fry the anchovies until crisp. Keep half for the top.
Sambal:
Blend chillies, shallots and garlic. Fry the paste on low heat for 15 minutes, until dark.
Season with tamarind and palm sugar, and stir in half the anchovies.
To serve:
Turn a bowl of rice on to each plate and put egg, cucumber, peanuts, anchovies and sambal round it.

~ Nasi Lemak with Fried Chicken; serves 4
Because nobody ever said no to the drumstick.
+ 4 chicken drumsticks
+ 1 tbsp curry powder
> Rub the drumsticks with curry powder and salt and fry them for 12 minutes until crisp.

Char Kway Teow
Malaysian, Chinese; Lunch, Supper; Wok; Noodles; Happy; 15+8 min; serves 2; level 2; price 2
Flat noodles, prawns, egg and sprouts over the fiercest flame you have. Cook two plates at a time, never four.

300 g fresh flat rice noodles
8 prawns, peeled
1 Chinese sausage, sliced
2 eggs
100 g bean sprouts
1 handful garlic chives
3 garlic cloves, chopped
3 tbsp lard or oil
Sauce:
2 tbsp light soy sauce
1 tbsp dark soy sauce
1 tsp chilli paste
1 tsp sugar

Mix the sauce. Loosen the noodles with your hands.
Get the wok smoking. Fry garlic, sausage and prawns for 1 minute.
Add noodles and sauce and toss for 2 minutes. Leave them alone now and then, so that they char.
Push everything aside, scramble the eggs in the gap, then fold them in.
Throw in sprouts and chives, count to twenty, and serve.

Chilli Crab
Singaporean; Dinner, Party; Wok; Crab; Festive; 30+20 min; serves 4; level 3; price 3
Sweet, hot, eggy and gloriously messy. Put newspaper on the table and buns in everybody's hand.

2 crabs, about 800 g each, cleaned and cracked
250 ml chicken stock
5 tbsp tomato ketchup
2 tbsp chilli sauce
1 tbsp sugar
1 egg, beaten
1 tbsp cornflour
8 mantou buns
Spice paste:
8 red chillies
6 shallots
5 garlic cloves
3 cm ginger
1 tsp belacan

Blend the spice paste and fry it in a large wok until fragrant.
Add the crab, toss it well, pour in the stock and cover for 8 minutes.
Stir in ketchup, chilli sauce and sugar. Thicken with cornflour mixed with water.
Turn off the heat and swirl in the egg, so that it sets in ribbons.
Fry or steam the buns and start mopping.

Bak Kut Teh
Malaysian, Chinese; Breakfast, Dinner; Stockpot; Pork; Comforting; 10+100 min; serves 4; level 1; price 2
Pork ribs in a peppery garlic broth. The tea is for drinking with it; the broth is for everything else.

1 kg pork ribs
2 l water
2 whole garlic heads
2 tbsp white peppercorns, cracked
2 star anise
1 cinnamon stick
3 tbsp light soy sauce
200 g fried dough sticks

Blanch the ribs for 5 minutes and rinse them.
Cover with fresh water, add garlic and spices, and simmer for 90 minutes, until the meat slips off the bone.
Season with soy sauce. Serve with rice, dough sticks and sliced chilli.

Hokkien Mee
Singaporean, Chinese; Lunch, Supper; Wok; Noodles; Happy; 25+25 min; serves 2; level 2; price 2
Two kinds of noodles braised in prawn stock until they have drunk it all. Sambal and lime decide the rest.

200 g yellow noodles
150 g thick rice vermicelli
300 g prawns, shells kept
150 g squid, in rings
100 g pork belly
2 eggs
100 g bean sprouts
5 garlic cloves, chopped
1 handful garlic chives
2 limes

Fry the prawn shells until red, add pork belly and a litre of water, and simmer for 20 minutes. Strain; slice the pork.
Scramble the eggs with garlic in a hot wok. Add both noodles and let them catch a little.
Ladle in the stock, cover, and braise for 4 minutes. Add prawns, squid and pork.
Throw in sprouts and chives. Serve wet, with sambal and lime.

Mee Siam
Singaporean, Malaysian; Breakfast, Lunch; Wok; Noodles; Refreshed; 30+25 min; serves 4; level 2; price 1
Thin noodles in a gravy that is sour first, sweet second, and hot when you are not looking.

300 g rice vermicelli, soaked
200 g small prawns
8 tofu puffs, sliced
3 eggs, boiled
1 handful garlic chives
100 g bean sprouts
Rempah:
12 dried red chillies, soaked
10 shallots
2 tbsp dried shrimps
1 tbsp taucheo (bean paste)
Gravy:
4 tbsp tamarind paste
3 tbsp sugar
1 l water

Fry the blended rempah slowly until the oil turns red. Keep half for the gravy.
Toss the noodles in the rest with a little water until dry, and mix in sprouts and chives.
Gravy:
Boil rempah, tamarind, sugar and water for 10 minutes. Poach the prawns in it.
To serve:
Pour the gravy round the noodles and top with egg, tofu puffs and lime.

Mee Rebus
Malaysian; Lunch; Stockpot; Noodles; Comforting; 25+35 min; serves 4; level 2; price 1
Yellow noodles under a thick sweet-potato gravy. Squeeze the lime first, argue about the crackers later.

500 g yellow noodles
400 g orange sweet potatoes, boiled and mashed
300 g beef shin, in small cubes
1 l beef stock
4 eggs, boiled
200 g firm tofu, fried
150 g bean sprouts
2 green chillies
2 limes
Spice paste:
10 dried red chillies, soaked
8 shallots
2 tbsp taucheo (bean paste)
3 cm galangal

Simmer the beef in the stock until tender, about 25 minutes.
Fry the spice paste well. Stir it into the stock with the mashed sweet potato and simmer until it coats a spoon.
Blanch noodles and sprouts. Pour over the gravy and finish with egg, tofu, green chilli and lime.

Mee Goreng Mamak
Malaysian, Indian; Dinner, Supper; Wok; Noodles; Happy; 15+10 min; serves 2; level 1; price 1
Red, spicy and slightly charred, with potato and tofu. Tastes best after ten at night.

400 g yellow noodles
1 potato, boiled and cubed
150 g firm tofu, fried and sliced
150 g squid, in rings
2 eggs
1 tomato, in wedges
1 handful choy sum
3 tbsp chilli paste
2 tbsp tomato ketchup
2 tbsp dark soy sauce

Fry the chilli paste until it darkens. Add squid, potato, tofu and tomato.
Add noodles, ketchup and soy sauce and toss over the highest heat.
Break in the eggs and let them set for a moment before you fold. Finish with choy sum and lime.

Fish Curry
Singaporean, Indian; Dinner; Stockpot; Fish; Adventurous; 25+30 min; serves 4; level 2; price 3
A sour, fiery curry with okra and eggplant. Order the head if you dare; fillets if you don't.

800 g red snapper, in large pieces
8 okra
1 eggplant, in chunks
2 tomatoes, quartered
200 ml coconut milk
3 tbsp tamarind paste
2 stalks curry leaves
1 tsp mustard seeds
4 tbsp fish curry powder
6 shallots, sliced
4 garlic cloves

Let the mustard seeds pop in hot oil, then add curry leaves, shallots and garlic.
Stir in the curry powder, mixed to a paste with water, and fry until the oil separates.
Add tamarind and 600 ml of water, then the vegetables; simmer for 10 minutes.
Slide in the fish and coconut milk. Cook for 8 minutes without stirring.

~ Fish Curry with Mango; serves 4
Half-ripe mango for half of the tamarind, as my neighbour Auntie Devi makes it.
+ 1 green mango, sliced
> Add the mango with the vegetables and use only half the tamarind.

Chicken Curry
Malaysian, Indian; Lunch, Dinner, Party; Stockpot; Chicken; Comforting; 20+45 min; serves 4; level 1; price 2
The Sunday pot with potatoes, curry leaves and bread to dunk. It forgives everything.

1 kg chicken, jointed
3 potatoes, quartered
400 ml coconut milk
4 tbsp curry powder
2 stalks curry leaves
1 cinnamon stick
2 star anise
8 shallots
4 garlic cloves
3 cm ginger

Blend shallots, garlic and ginger. Fry with cinnamon, star anise and curry leaves until golden.
Add the curry powder with a splash of water and fry until it smells round.
Turn the chicken and potatoes in the spices, add 400 ml of water, cover and simmer for 25 minutes.
Stir in the coconut milk, season with salt and cook for 10 minutes more.

~ Chicken Curry for a Crowd; serves 8
Two pots, one evening, eight cousins. I triple the potatoes and hear no complaints.
+ 6 eggs, boiled
> Add boiled eggs at the end: they make the curry go further.
~ Kapitan Chicken; serves 4
Toasted coconut and lime in my Penang grandmother's curry. Thick enough to stand a spoon in.
+ 50 g kerisik (toasted coconut)
+ 1 lime
> Stir in the kerisik and lime juice at the end.

Curry Puffs
Malaysian, Singaporean; Snack, Tea Time, Starter; Oven; Chicken; Happy; 45+30 min; serves 6; level 2; price 1
Flaky half-moons full of curried potato and chicken. The crimping gets prettier after the fifth.

400 g puff pastry
300 g chicken thigh, finely diced
3 potatoes, finely diced
1 onion, chopped
3 tbsp curry powder
1 stalk curry leaves
3 eggs, boiled and quartered
1 egg, beaten

Fry onion and curry leaves, then the curry powder. Add chicken, potatoes and a cup of water and cook until dry. Cool completely.
Cut the pastry into rounds. Put filling and a piece of egg on each, fold and crimp.
Brush with egg and bake at 200 °C for 25 minutes.

~ Sardine Curry Puffs; serves 6
Tinned sardines, lime and chilli. My father's favourite, and it costs almost nothing.
+ 1 tin sardines in tomato sauce
> Swap the chicken for mashed sardines, fried with the curry powder until dry.

Chai Tow Kway
Singaporean, Chinese; Breakfast, Supper; Frying pan; Eggs; Happy; 20+20 min; serves 2; level 2; price 1
"Carrot cake" without carrot or cake: radish and rice cubes fried with egg until the corners crunch.

500 g steamed radish cake, cubed
3 eggs
2 tbsp preserved radish, chopped
3 garlic cloves, chopped
50 g dried shrimps, soaked
2 spring onions, sliced
1 tbsp fish sauce
1 tbsp chilli paste

Fry the cubes in plenty of oil, untouched, until they have a crust on two sides.
Add garlic, preserved radish, shrimps and chilli paste.
Pour over the beaten eggs with fish sauce, let them set, then flip in pieces. Scatter with spring onions.

~ Black Chai Tow Kway; serves 2
Team black: thick sweet soy sauce, softer cubes, stickier fingers.
+ 2 tbsp thick dark soy sauce
> Stir in the dark soy sauce just before the eggs.

Popiah
Singaporean, Chinese; Lunch, Snack, Starter; Wok; Vegetables; Happy; 60+40 min; serves 6; level 2; price 2
Soft rolls of braised turnip, prawns and crunchy bits, which everybody builds at the table.

20 popiah skins
1 kg jicama, in fine strips
2 carrots, in fine strips
300 g prawns, cooked
200 g bean sprouts
3 eggs, as a thin omelette
1 lettuce
4 tbsp crushed peanuts
5 garlic cloves, chopped
3 tbsp sweet flour sauce
2 tbsp chilli paste

Fry the garlic, add jicama and carrots and braise for 35 minutes, until soft and sweet. Drain well.
Put everything in bowls. Call people.
Spread sauce and chilli on a skin, add lettuce, filling, prawns, egg and peanuts. Roll tightly and cut.

Sambal Stingray
Singaporean, Malaysian; Dinner, Supper; Grill; Fish; Adventurous; 20+15 min; serves 3; level 2; price 2
Smoky stingray on banana leaf, painted with sambal. The reason why people queue at the corner stall.

600 g stingray wing
1 banana leaf
2 limes
4 shallots, sliced
Sambal:
12 dried red chillies, soaked
6 shallots
1 lemongrass stalk
1 tbsp toasted belacan
1 tbsp palm sugar
1 tbsp tamarind paste

Blend the sambal and fry it until thick and dark.
Score the stingray, salt it and lay it on the oiled banana leaf.
Grill it for 5 minutes, turn it, spread it thickly with sambal and cook until the edges char.
Serve with lime and raw shallots.

Asam Pedas
Malaysian; Lunch, Dinner; Saucepan; Fish; Refreshed; 20+20 min; serves 4; level 1; price 2
Melaka's hot and sour fish, red as a warning light. Lighter than it looks.

700 g mackerel steaks
10 okra
2 tomatoes, quartered
4 tbsp tamarind paste
1 torch ginger bud, halved
1 handful laksa leaves
Spice paste:
15 dried red chillies, soaked
8 shallots
3 garlic cloves
2 cm turmeric
1 tsp toasted belacan

Fry the spice paste until the oil turns red.
Add tamarind, torch ginger, laksa leaves and 700 ml of water. Boil for 8 minutes.
Add okra, tomatoes and fish and simmer gently for 8 minutes.

Ayam Masak Merah
Malaysian; Dinner; Wok; Chicken; Festive; 20+40 min; serves 6; level 1; price 2
Fried chicken in a sweet tomato and chilli sauce: the wedding dish that makes people sign the guest book twice.

1.2 kg chicken, in 10 pieces
1 tsp ground turmeric
2 onions, in rings
4 tbsp tomato ketchup
3 tomatoes, chopped
1 cinnamon stick
2 star anise
100 g green peas
Spice paste:
20 dried red chillies, soaked
8 shallots
4 garlic cloves
3 cm ginger

Rub the chicken with turmeric and salt and fry it until golden.
In a little of the oil, fry the whole spices and the spice paste for 10 minutes.
Add tomatoes and ketchup, return the chicken, and cook for 15 minutes until the sauce clings.
Finish with onion rings and peas.

~ Ayam Masak Merah, Mild; serves 4
Half the chillies, more tomato. My four-year-old calls it red chicken and asks for it by name.
+ 1 tbsp honey
> For children, seed the chillies and stir in the honey at the end.

Nasi Kerabu
Malaysian; Lunch, Party; Rice cooker; Rice; Proud; 60+45 min; serves 4; level 3; price 2
Rice, dyed blue with pea flowers, under a garden of finely cut herbs. Kelantan's prettiest lunch.

400 g rice
30 dried butterfly pea flowers
2 lemongrass stalks, bruised
300 g mackerel, grilled and flaked
100 g kerisik (toasted coconut)
100 g long beans, finely sliced
100 g bean sprouts
1 handful Thai basil, finely sliced
1 handful laksa leaves, finely sliced
4 salted eggs, halved
Fish crackers
4 tbsp budu sauce

Steep the flowers in hot water and cook the rice in the blue water with lemongrass and salt.
Mix the fish with the kerisik.
Slice all herbs and vegetables at the last moment, as thinly as you can.
Mound the rice, surround it with everything else, and let each person mix their own with budu.

Claypot Chicken Rice
Malaysian, Chinese; Dinner; Rice cooker; Rice; Comforting; 30+30 min; serves 3; level 1; price 2
Soy-dark chicken and sausage over rice with a crust at the bottom. The crust is the point.

300 g rice
400 g chicken thigh, in pieces
2 Chinese sausages, sliced
6 dried mushrooms, soaked
2 tbsp oyster sauce
1 tbsp dark soy sauce
1 tbsp sesame oil
3 cm ginger, in strips
2 spring onions

Marinate the chicken with all the sauces, ginger and sesame oil.
Start the rice with the mushroom water.
When holes appear in the surface, lay chicken, mushrooms and sausage on top. Cover and don't look for 15 minutes.
Drizzle with more dark soy sauce, scatter with spring onions and scrape up the crust.

~ Claypot Rice with Salted Fish; serves 4
One small piece of salted fish changes the whole pot. Open the windows.
+ 40 g salted fish, fried
> Crumble the fried salted fish over the rice before mixing.

Kangkung Belacan
Malaysian, Singaporean; Lunch, Dinner; Wok; Vegetables; Happy; 10+3 min; serves 4; level 1; price 1
Water spinach, chilli, shrimp paste, roaring heat. Three minutes, and the best thing on the table.

500 g water spinach
2 tbsp dried shrimps, soaked
3 tbsp oil
Sambal belacan:
5 red chillies
4 shallots
3 garlic cloves
1 tbsp toasted belacan

Pound the sambal with the dried shrimps.
Fry it for a minute in very hot oil.
Add the stems, count to thirty, add the leaves, count to thirty again. Serve at once.

Cereal Prawns
Singaporean, Chinese; Dinner, Party; Wok; Prawns; Happy; 20+15 min; serves 4; level 2; price 3
Crisp prawns under a drift of buttery oat flakes and curry leaves. You will eat the crumbs with a spoon.

600 g large prawns, in their shells
150 g instant cereal
80 g butter
3 stalks curry leaves
5 bird's eye chillies
1 egg, beaten
4 tbsp cornflour
1 tsp sugar
400 ml oil for frying

Toss the prawns in egg and cornflour and fry them for 2 minutes until crisp.
Melt the butter and fry curry leaves and chillies until they crackle.
Stir in cereal and sugar over low heat until golden, then toss in the prawns.

Fishball Noodle Soup
Singaporean, Chinese; Breakfast, Lunch; Saucepan; Noodles; Comforting; 15+15 min; serves 2; level 1; price 1
Clear soup, springy fishballs, a spoon of fried garlic. The antidote to a long week.

12 fishballs
200 g flat egg noodles
1 l fish stock
100 g minced pork
1 handful choy sum
1 tbsp preserved vegetable
2 tbsp fried garlic
1 tsp fish sauce

Bring the stock to a simmer. Add the fishballs; they are ready when they swell.
Stir in the pork to keep it loose, and season with fish sauce.
Cook noodles and choy sum in another pot. Fill the bowls and finish with preserved vegetable and fried garlic.

~ Mee Pok Dry; serves 2
Noodles in chilli and vinegar, soup on the side. How my uncle has ordered it for forty years.
+ 2 tbsp chilli paste
+ 1 tbsp black vinegar
> For dry noodles, toss them with chilli paste, vinegar and a spoon of lard, and serve the soup beside them.

Wanton Mee
Malaysian, Chinese; Lunch, Dinner; Stockpot; Noodles; Happy; 40+15 min; serves 4; level 2; price 2
Springy noodles in dark soy, roast pork on top, dumplings in their own little soup.

400 g thin egg noodles
300 g char siu, sliced
200 g choy sum
3 tbsp dark soy sauce
2 tbsp shallot oil
800 ml chicken stock
Dumplings:
30 wonton wrappers
200 g minced pork
100 g prawns, chopped
1 tsp sesame oil

Dumplings:
Mix pork, prawns, sesame oil and white pepper. Fill the wrappers and pinch them shut.
Noodles:
Cook the dumplings in the stock until they float.
Boil the noodles for a minute, rinse them, dip them again, and toss with soy sauce and shallot oil.
Top with char siu and choy sum. Serve the dumplings in broth on the side.

Steamed Fish
Singaporean, Chinese; Dinner; Steamer; Fish; Calm; 10+10 min; serves 4; level 1; price 3
Ginger, spring onions, hot oil, good soy sauce. The sizzle at the end is half the pleasure.

1 whole sea bass, about 800 g
4 cm ginger, in fine strips
4 spring onions, in fine strips
3 tbsp light soy sauce
1 tbsp Shaoxing wine
1 tsp sugar
4 tbsp oil

Lay half the ginger under the fish, pour over the wine and steam for 9 minutes.
Drain off the liquid. Warm soy sauce and sugar and pour them round the fish.
Heap spring onions and ginger on top and pour over the smoking hot oil.

~ Teochew Steamed Fish; serves 4
With salted plum, tomato and preserved vegetable: sharper, older, grandmother-approved.
+ 2 salted plums
+ 1 tomato, in wedges
> Tuck salted plums and tomato round the fish before steaming.

Sesame Ginger Chicken
Singaporean, Chinese; Dinner; Wok; Chicken; Comforting; 10+30 min; serves 4; level 1; price 1
What new mothers get for thirty days, and everyone else hopes for: old ginger, sesame oil, a little wine.

800 g chicken thigh, in pieces
8 cm old ginger, sliced
4 tbsp sesame oil
150 ml Shaoxing wine
2 tbsp light soy sauce
1 tbsp oyster sauce
5 dried mushrooms, soaked

Fry the ginger in sesame oil on low heat until it curls and browns at the edges.
Raise the heat and brown the chicken.
Add wine, sauces, mushrooms and a cup of water, and simmer for 20 minutes.

Chicken Pongteh
Peranakan; Lunch, Dinner; Stockpot; Chicken; Comforting; 20+50 min; serves 6; level 1; price 2
Chicken and potatoes in fermented bean gravy. Nyonya comfort food, mild enough for grandchildren.

1.2 kg chicken, jointed
4 potatoes, quartered
8 dried mushrooms, soaked
3 tbsp taucheo (bean paste)
2 tbsp palm sugar
1 tbsp dark soy sauce
12 shallots
8 garlic cloves

Pound shallots and garlic to a paste and fry it until golden. Add the taucheo and fry for 2 minutes.
Turn the chicken in it, then add mushrooms, soy sauce, palm sugar and water to cover.
Simmer for 20 minutes, add the potatoes and cook until they are soft at the edges.

Kueh Pie Tee
Peranakan; Snack, Starter; Wok; Prawns; Festive; 60+30 min; serves 8; level 3; price 2
Crisp little top hats with braised turnip and one proud prawn each. Fill them at the very last minute.

40 pie tee cups
800 g jicama, in fine strips
2 carrots, in fine strips
40 small prawns, cooked
2 tbsp dried shrimps, soaked
4 garlic cloves, chopped
1 handful coriander
4 tbsp chilli sauce

Fry garlic and dried shrimps, add jicama and carrots and braise gently for 30 minutes. Drain and cool.
Fill the cups to the rim, and top each with a prawn, a coriander leaf and a dot of chilli sauce.
Hand them round immediately.

Nyonya Chap Chye
Peranakan; Lunch, Dinner; Wok; Vegetables; Calm; 25+30 min; serves 4; level 1; price 1; vegetarian
Cabbage, mushrooms and glass noodles, braised until they taste of each other. Even better reheated.

1/2 white cabbage, in pieces
8 dried mushrooms, soaked
30 g wood ear fungus, soaked
50 g glass noodles, soaked
1 carrot, sliced
6 tofu skin sticks, soaked
2 tbsp taucheo (bean paste)
5 garlic cloves, chopped

Fry the garlic, then the bean paste, until fragrant.
Add mushrooms, fungus, carrot and tofu skin with the mushroom water and simmer for 10 minutes.
Add the cabbage and braise until silky. Stir in the noodles for the last 5 minutes.

Roti Canai
Malaysian, Indian; Breakfast, Supper; Frying pan; Bread; Proud; 50+20 min; serves 4; level 3; price 1; vegetarian
Thrown, folded and fried until it shatters, with a bowl of dhal. The first ones look funny and taste right.

Dough:
500 g flour
1 egg
4 tbsp condensed milk
80 g ghee
Dhal:
200 g red lentils
1 tsp ground turmeric
1 stalk curry leaves
1 tsp mustard seeds
2 tomatoes, chopped

Dough:
Knead flour, egg, condensed milk and 220 ml of water until soft. Roll into balls, coat with ghee and rest overnight, or at least 30 minutes.
Flatten each ball and stretch it on an oiled table until you can see through it. Fold into a loose coil.
Press flat and fry in ghee, 2 minutes a side. Clap the bread between your hands to open the layers.
Dhal:
Boil lentils, turmeric and tomatoes until soft. Pour over mustard seeds and curry leaves, sizzled in oil.

Teh Tarik
Malaysian, Singaporean; Tea Time, Breakfast; Saucepan; Fruit; Happy; 1+4 min; serves 2; level 1; price 1; vegetarian
Strong tea and condensed milk, pulled from cup to cup until it wears a hat of foam. Mind your elbows.

4 tsp black tea dust
500 ml water
4 tbsp condensed milk
2 tbsp evaporated milk

Boil the tea for 3 minutes and strain it on to both milks.
Pour it from one jug into another, from as high as you dare, eight times.
`;
