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
Divide noodles, sprouts and fish cake among the bowls, pour over the broth and finish with laksa leaves.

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
Singaporean; Dinner; Wok; Crab; Festive; 30+20 min; serves 4; level 3; price 3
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
`;
