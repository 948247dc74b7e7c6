/**
 * The posts, newest first. One is written as
 *
 *   author; the recipe that it was cooked from, or its kind; pictures (and what they show); title
 *   text
 *   > author of a comment; the comment
 *
 * with its id in front where that is fixed.
 */
export const stories = `
22 Wei Ling; Char Kway Teow; 2; Finally, wok hei
Opened every window, put on the exhaust fan, and the whole corridor still smelled like a hawker stall. Worth it.
> Jason; Which burner? Mine only manages warm noodles.
> Wei Ling; The small camping one, on the balcony. Don't tell my landlord.

23 Teguh; Lumpia Semarang; 2; Delapan puluh lumpia, dua tangan
Untuk satu gang, sesuai janji. Yang ke-81 buat saya sendiri.
> Putri; Yang ke-82 buat aku ya, Mas!

24 Aisyah; question; 1 cake; Rice cooker cake, anyone?
My oven has died and the birthday is on Saturday. Has anybody baked a sponge in a rice cooker?
> Michelle; Yes! Press "cook" three times, and put baking paper under it. Nobody will know.
> Daniel; Mine took 55 minutes. Test it with a skewer, not with hope.

7 Budi; Soto Ayam; 2; Rain, soup, socks
First try at Ana's favourite, with twice the lime. My father asked for the broth to go.
> Ana; Your father has taste! More lime, always more lime.
> Kirana; @Budi#2 next time try it with +Soto Ayam with Rice Cakes#28 for #OnePot
> ; I had this every morning as a student.
> Budi; Thank you all! Second pot is on the stove.

25 Intan; recommendation; 1 spices; Andaliman, if you can find it
Tastes like lemon and makes your lips tingle. Pound it into any sambal and watch faces.
> Shanti; Found some in the second aisle of the wet market. My lips are still singing.

13 Ana; Nasi Goreng Kampung; 2; Ten minutes, one wok
Filmed it this time, because my sister never believes me. The trick is cold rice and a hot pan. #Daily
> Budi; The sound alone made me hungry.

26 Tono; Bakso; 2; Memantul!
Satu jatuh ke lantai buat tes. Memantul! Es batu di adonan itu kuncinya. #WelcomeDish
> Wulan; Selamat datang, Mas Tono! Kuahnya pakai tulang apa?
> Tono; Sumsum sapi, tiga jam, api kecil.

27 Hana; Nasi Lemak; 2; Sunday, the proper way
Less sugar in the sambal, more crunch in the anchovies. Ate it on the floor with the children. #Breakfast

12 Ana; Banana Cake; 2; Four black bananas later
Baked it in a ring tin for the school fair, and it was gone before the speeches. #Baking

28 Nadia; question; 1 freezer; What do you cook on no-energy days?
Meetings until eight, fridge half empty, two hungry teenagers. Teach me your emergency dinner.
> Ben; Eggs, rice, soy sauce. Call it a bowl and nobody complains.
> Rizky; Indomie dan telur, Kak. Jujur saja.
> Hafiz; Frozen curry from Sunday. Sunday me is a good friend.

Yusuf; Ikan Bakar; 2; Tertangkap jam lima, dibakar jam enam
Itu saja resepnya. #GrillNight
> Melati; Sambalnya pakai tomat atau tidak, Bang?

Michelle; Pandan Chiffon Cake; 2; Upside down and very proud
Third attempt. The first two are now trifle. #Baking

Jason; Laksa; 1; Sarawak says hello
I know, I know, this isn't my laksa. But it is a very good laksa.
> Wei Ling; Jason, sit down. This is a safe place.

Rachel; Sambal Pizza; 2; Sourdough meets sambal
Base fermented for 24 hours, eaten in four minutes. #SambalFriday #Baking

14 Budi; question; 1 rendang; Why does my coconut milk split?
Every time I make rendang, white flakes everywhere. Lower heat? Different brand? Please save my Sunday.
> Fitri; Never let it boil before it is thick, and stir in one direction. My mother watches from the wall.
> Kirana; Api kecil, sabar. It comes together again after two hours.

Ben; Chicken Soup; 1; Dad's turn to cook
No complaints so far. One request for less pepper. #CookedByDad
> Ming Hui; Never less pepper.

Sari; Nasi Tumpeng; 2; Untuk Ibu, tujuh puluh tahun
Mulai jam empat pagi. Beliau memotong puncaknya dan memberikannya kepada saya.
> Ana; Selamat ulang tahun untuk Ibu! Indah sekali.
> Dian; Aku nangis baca ini.

Zul; Sambal Stingray; 1; Caught it, grilled it, ate it
In that order, on one beach, with one fork between three people. #GrillNight

15 Budi; recommendation; 1 pans; Get the heavy wok
Cast iron, second-hand, older than me. Nothing catches, and rendang needs half the stirring.
> Teguh; Punya kakek saya juga begitu. Warisan paling berharga.

Laila; Nasi Kerabu; 2; Blue rice by the sea
Yes, it is natural. No, it doesn't taste of flowers. Yes, you may have seconds.

Omar; Kaya Toast; 1; Same table since 1988
White coffee, soft eggs, and the butter has to be cold. #Breakfast

Dian; Nasi Goreng; 1; Dapur dua meter persegi
Makan malam untuk berdua, satu orang berdiri di lorong. #Leftovers
> Galih; Dapur kosku satu meter. Semangat, Kak!

Clara; Chocolate Chip Cookies; 2; Brown the butter. Always.
Pastry school took a year to teach me what this recipe says in one line. #Baking

Kevin; Honey Soy Wings; 1; Air fryer wins again
Crisper than my uncle's deep-fried ones. Don't tell my uncle. #PayDay

18 Siti; story; 1 klepon; Hello from Melaka
New here! I cook kuih every Friday and burn something most Mondays. #WelcomeDish
> Ana; Welcome, Siti! Mondays are for toast.
> Michelle; Friday kuih club, count me in.

Farid; Nasi Goreng; 1; Lunch between two calls
Camera off, wok on. Nobody noticed, apart from the smoke alarm. #Leftovers

Lina; Pempek; 2; Dua kilo ikan kemudian
Freezer penuh, saya juga.
> Yanti; Cukonya pedas level berapa, Kak?
> Lina; Level "tolong ambilkan air".

Ayu; question; 1 coconut; Banana leaves in the freezer?
They crack when I thaw them. Do you wipe them warm first, or pass them over the flame?
> Putri; Over the flame, two seconds a side. They turn shiny and soft.

Priya; Roti Canai; 1; My first roti that looks round
Fine, roundish. It shattered when I clapped it, so I'm counting it. #WelcomeDish

Nisa; Chicken Curry; 1; Curry for nine, pot for six
Aceh style, with curry leaves from the neighbour's tree. He got a plate. #OnePot

Rina; Ayam Woku; 1; Peringatan: saya serius
Semua cabai di rumah habis. Kata tetangga hujan, padahal saya yang menangis.
> Budi; Saya coba setengahnya. Tetap menangis.

Daniel; Burnt Cheesecake; 2; It is supposed to look like that
Told the family three times. Nobody believed me until the first slice. #Baking

16 Ana; question; 0; How long does fresh turmeric keep?
I bought half a kilo because it was so pretty. Freeze it, dry it, dye the curtains?
> Daniel; Freeze it whole and grate it frozen. Gloves on!

Mei; Char Kway Teow; 1; Penang style, no discussion
Duck egg, cockles, lard. I said what I said.

Bayu; Satay Ayam; 2; Dua ratus tusuk
Satu balkon, satu panggangan kecil, sebelas tamu. #GrillNight
> Adam; Eleven guests, two hundred sticks. That is a good ratio.

Jia Min; Tahu Telur; 1; Tofu fan club, weekly meeting
Today's agenda: crisp outside, soft inside, peanut sauce everywhere. #EggEveryDay

Hafiz; Claypot Chicken Rice; 1; The crust at the bottom
My grandfather grew the rice. I only burnt it, on purpose, a little. #OnePot

Arjun; Teh Tarik; 1; One metre of tea
Most of it landed in the cup. #Breakfast #CookedByDad

Ratna; recommendation; 1 market; Go on the last market hour
Half the price, and the aunties add a bunch of basil because they want to go home.

Galih; Tempe Orek; 1; Satu wajan, satu pisau, tiga hari makan
Anak kos wajib bisa ini. #TempehTime #PayDay
> Joko; Tempenya bikin sendiri lebih murah lagi, Mas. Saya ajari.

Grace; Fishball Noodle Soup; 1; They bounce!
Dropped one on the floor to test it. My son has asked for a rematch. #KidsCook #Noodle5

Wulan; Beef Rawon; 2; Hitam itu cantik
Akhirnya dapat kluwek yang bagus. Nenek pasti bilang kurang garam, dan beliau benar. #Daily

17 Ana; recommendation; 0; Go early to the wet market
Before seven the fish is shining, the aunties have time, and somebody always gives you spring onions for free.

Yanti; Kueh Pie Tee; 1; Little hats for a big party
Forty shells, thirty-eight survivors. #KuihKuih

Kirana; Weeknight Rendang; 2; Rice, repeat
My own takes four hours. My daughter cooked Ana's after school, and now she wants no other. I'm fine.
> Fitri; You are not fine. Well done to her!

Shanti; Fish Curry; 1; Twenty spices, one tin, one pot
Friday curry, and nobody is late on Fridays. #OnePot

Rizky; Telur Balado; 1; Telur hari ketiga
Tantangan sehari satu telur. Ayam tetangga mulai curiga. #EggEveryDay #SambalFriday

Gita; Kangkung Belacan; 1; Three minutes
The neighbours know what we had for dinner. Again. #Daily

Nara; Laksa; 2; After the live show
You asked for the bowl, here is the bowl. Thank you for two hundred hearts!

Adam; question; 1 pans; Which pot for a big rendang?
Three kilos of beef are coming on Saturday, and my wok holds one and a half.
> Fitri; Two woks, two spoons, one grandchild for each.

Putri; Sayur Lodeh; 1; Sambal di samping, santan di tengah
Sayur sisa kemarin, tapi rasanya hari libur. #Leftovers
> Ratna; Tambah melinjo, Teh. Percaya deh.

Laila; Kolak Pisang; 1; Something warm after the rain
Three bananas, one sweet potato, palm sugar until it smells like home.

Dewi; Nastar; 1; Quiet morning, small tarts
Coffee, radio, one tray for now and one for later. #Baking #KuihKuih

Indra; Chicken Rice; 1; After work, before the live
The ginger sauce does half of the talking. #CookedByDad

Joko; recommendation; 1 tempe-orek; Make your own tempeh
Soybeans, a starter, thirty hours and a warm shelf. It smells of mushrooms and nuts, and of victory.

Ming Hui; Sop Buntut; 1; Soup is my answer
I have forgotten the question. It was probably about the weather.

Melati; Gado-Gado; 1; Vegetables, but loud
Peanut sauce pounded by hand. My arm is the real hero of this post. #Daily

Farah; Little Chicken Meatballs; 2; Chef is four years old
She rolled, I fried, he photographed. Nobody counted how many were eaten on the way. #KidsCook

Eko; question; 1 grill; Charcoal or gas?
Buying my first grill, and my brothers have stopped talking to each other about it.
> Bayu; Charcoal. There is no second answer.
> Kevin; There is, and it is faster.

Café Lia-Rose; Kaya Toast; 1; Breakfast at the café
We toast it twice and slice the butter with a cheese plane. #Breakfast

Omar; Mie Goreng; 1; Four minutes and fifty seconds
My grandson held the stopwatch. He says that washing the wok counts. It doesn't. #Noodle5

Clara; Apple Crumble; 1; Pecah, tapi lezat
Piringnya pecah, crumble-nya selamat. Prioritas. #Baking

19 Citra; Ayam Woku; 1; Hot, hotter, Manado
Thirty chillies. I regret nothing, my husband regrets a little.

Ming Hui; Chicken Soup; 1; Grandma's cure, my kitchen
Two bowls and the cold packed its bags. #Soup

Fitri; Soto Padang; 2; Sarapan para juara
Daging renyahnya yang membuat saya bangun pagi. #Soup

Ratna; Bakso; 1; Sunday in Bogor
Rain from eleven, bakso from twelve, nap from one. #Soup

Jia Min; Nasi Goreng; 1; Tofu was invited, too
Yesterday's rice, one egg, and the last piece from the fan club's fridge. #Leftovers
`;
