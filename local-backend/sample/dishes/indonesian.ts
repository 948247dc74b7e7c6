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
Anchovies instead of crackers, water spinach instead of cucumber. The village way, for the whole table.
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
No noodles in the house? Pressed rice cakes drink up even more of that broth.
+ 300 g rice cakes, cubed
> Warm the rice cakes in the soup for a minute before serving.

55 Rendang
Padang, Indonesian; Dinner; Wok; Beef; Proud; 30+210 min; serves 6; level 3; price 3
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
Indonesian; Dinner, Snack; Grill; Chicken; Festive; 40+15 min; serves 4; level 2; price 2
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
`;
