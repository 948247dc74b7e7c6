/**
 * Cooking stories, recommendations and questions. One post is written as
 *
 *   author; kind or the recipe that it was cooked from; pictures (and what they show); title
 *   text
 */
import type { Post } from '../../app/models/records';
import type { StoredPost, StoredRecipe } from '../stored';
import { hashtags } from './challenges';
import type { Frame } from './frame';
import { ageOf } from './timeline';

const fixed: Record<number, string> = {
  7: `2; Soto Ayam; 2; Rain, soup, socks
First try at @Ana#1 's favourite: +Soto Ayam#5 with twice the lime. My father asked for the broth to go. #Soup`,
  12: `1; Banana Cake; 2; Four black bananas later
Baked it in a ring tin for the school fair and it was gone before the speeches. #Baking`,
  13: `1; Nasi Goreng; 2; Ten minutes, one wok
Filmed it this time, because my sister never believes me. The trick is cold rice and a hot pan.`,
  14: `2; question; 1 rendang; Why does my coconut milk split?
Every time I make +Rendang#55 , white flakes everywhere. Lower heat? Different brand? Please save my Sunday.`,
  15: `2; recommendation; 1 udang-balado; Get the heavy wok
Cast iron, second-hand, older than me. Nothing catches, and +Rendang#55 needs half the stirring.`,
  16: `1; question; 0; How long does fresh turmeric keep?
I bought half a kilo because it was so pretty. Freeze it, dry it, dye the curtains?`,
  17: `1; recommendation; 0; Go early to the wet market
Before seven the fish is shining, the aunties have time, and somebody always gives you spring onions for free.`,
  18: `20; story; 1 klepon; Hello from Melaka
New here! I cook kuih every Friday and burn something most Mondays. #WelcomeDish`,
  19: `3; Ayam Woku; 1; Hot, hotter, Manado
Thirty chillies. I regret nothing, my husband regrets a little.`,
};

const plain = `
23; Beef Rawon; 1; Black soup, happy people
Found keluak nuts at last. My grandmother would say more salt, and she would be right.

17; Char Kway Teow; 2; Finally, wok hei
Opened every window, put on the exhaust fan, and still smelled like a hawker stall all evening. Worth it.

18; question; 0; Rice cooker cake, anyone?
My oven has died and the birthday is on Saturday. Has anybody baked a sponge in a rice cooker?

29; Satay Ayam; 1; Balcony barbecue
Two metres of balcony, one tiny grill, eleven guests. #GrillNight

1; Laksa; 1; Laksa for the new neighbours
They asked what smelled so good in the lift. Now we are friends.

22; Burnt Cheesecake; 2; It is supposed to look like that
Told the family three times. Nobody believed me until the first slice. #Baking

31; recommendation; 1 dendeng-balado; Andaliman, if you can find it
Tastes like lemon and makes your lips tingle. Pound it into any sambal and watch faces.

25; question; 1 satay-ayam; Banana leaves in the freezer?
They crack when I thaw them. Do you wipe them warm first, or pass them over the flame?

27; Nasi Lemak; 1; Sunday, the proper way
Less sugar in the sambal, more crunch in the anchovies. Ate it on the floor with the children.

33; Sambal Pizza; 1; Sourdough meets sambal
Base fermented for 24 hours, eaten in four minutes. #Baking

35; Ikan Bakar; 2; Caught at five, grilled at six
That is the whole recipe.

38; question; 0; What do you cook on no-energy days?
Meetings until eight, fridge half empty, two hungry teenagers. Teach me your emergency dinner.

39; Lumpia Semarang; 1; Eighty rolls, one pair of hands
For the whole street, as promised. Number 81 was mine.

41; Honey Soy Wings; 1; Air fryer wins again
Crisper than my uncle's deep-fried ones. Don't tell my uncle.

43; Bakso; 1; They bounce!
Dropped one on the floor to test it. Ice in the dough makes all the difference.

44; Pandan Chiffon Cake; 2; Upside down and very proud
Third attempt. The first two are now trifle. #Baking

46; Nasi Tumpeng; 1; For my mother's seventieth
Started at four in the morning. She cut the top off and gave it to me.

47; recommendation; 1 kangkung-belacan; Curry leaves from your window
One pot, morning sun, ignore it a little. Mine has paid for itself since March.

48; Roti Canai; 1; My first roti that looks round
Fine, roundish. It shattered when I clapped it, so I'm counting it. #WelcomeDish

49; question; 0; One pan, student budget
What else can I cook with eggs, cabbage and kecap manis? Day nine.

50; Pempek; 1; Two kilos of fish later
The freezer is full, and so am I.

52; Soto Padang; 1; Breakfast of champions
The crunchy beef is the reason I get up. #Soup

2; recommendation; 1 chicken-soup; Freeze your broth flat
In bags, pressed thin like books. Thaws in minutes, and the shelf looks like a library.

54; Ayam Woku; 1; Warning: I meant it
Used every chilli in the house. My phone says it is raining; it is only me.

56; Chocolate Chip Cookies; 2; Brown the butter. Always.
Pastry school took a year to teach me what this recipe says in one line. #Baking

58; Rendang; 1; Four hours, no regrets
Phone off, radio on, wooden spoon. It takes the time it takes.

2; Chicken Soup; 1; Dad's turn to cook
No complaints so far. One request for less pepper. #Soup

60; Kangkung Belacan; 1; Three minutes
The neighbours know what we had for dinner. Again.

2; Ikan Bakar; 1; I cook, she washes up
Then I looked at the grill. We are renegotiating.

4; Kuih Bahulu; 1; Quiet morning, small cakes
Coffee, radio, one tray for now and one for later. #Baking

11; Rendang; 2; Rice, repeat
My own recipe, cooked by my daughter for the first time. Hers was better. I'm fine.

15; Laksa; 1; After the live show
You asked for the bowl, here is the bowl. Thank you for two hundred hearts!

13; Kaya Toast; 1; Breakfast at the café
We toast it twice and slice the butter with a cheese plane. #Daily

10; recommendation; 1 tempe-orek; Make your own tempeh
Soybeans, a starter, thirty hours and a warm shelf. It smells of mushrooms and nuts, and of victory.

26; Nasi Goreng; 1; Kitchen: two square metres
Dinner for two, one of us standing in the corridor. #Daily

1; question; 1 beef-stew; Which pot for a big rendang?
Three kilos of beef are coming on Saturday, and my wok holds one and a half.

32; Nasi Kerabu; 2; Blue rice Sunday
Yes, it is natural. No, it doesn't taste of flowers. Yes, you may have seconds.

37; Klepon; 1; Mind the palm sugar
One burst on my white shirt. I wear it as a medal.

30; Nasi Goreng; 1; Lunch between two calls
Camera off, wok on. Nobody noticed, apart from the smoke alarm.
`;

export function posts(frame: Frame, recipes: StoredRecipe[]): StoredPost[] {
  const others = plain.trim().split('\n\n');
  const written = Array.from({ length: 50 }, (_, index) => index + 1).flatMap((id) => {
    if (id === 20 || id === 21) return [];
    const text = fixed[id] ?? others.shift();
    return text ? [readPost(frame, recipes, id, text)] : [];
  });
  return [...written, ...specialPosts(written)].map((post) => {
    if (post.id === 13) {
      const video = frame.file('uploads/nasi-goreng-story.mp4');
      return { ...post, video, video_thumbnail: frame.file('uploads/nasi-goreng-story.jpg') };
    }
    const welcome = JSON.stringify([frame.file('uploads/welcome_image_1.png')]);
    return post.id === 18 ? { ...post, photos: welcome } : post;
  });
}

function readPost(frame: Frame, recipes: StoredRecipe[], id: number, text: string): StoredPost {
  const [head = '', comment = ''] = text.split('\n');
  const [author, about, pictures = '', title = ''] = head.split('; ');
  const [count, shown] = pictures.split(' ');
  const type: Post['type'] = about === 'question' ? 2 : about === 'recommendation' ? 1 : null;
  const recipe = recipes.find((one) => one.recipename === about) ?? null;
  if (!recipe && type === null && about !== 'story') throw new Error(`no recipe ${about}`);
  const picture = shown ?? /recipe\/(.*)\.jpg/.exec(recipe?.image_name ?? '')?.[1];
  const photos = Array.from({ length: Number(count) }, (_, index) =>
    frame.file(`uploads/${picture}-story-${id + index}.jpg`)
  );
  return {
    id,
    user_id: Number(author),
    created_at: frame.at(0, -ageOf('review', id)),
    type,
    title,
    comment,
    photos: JSON.stringify(photos),
    video: null,
    video_thumbnail: null,
    recipe_id: recipe?.id ?? (type && id < 16 ? 55 : null),
    challenges: type === null ? hashtags(comment) : [],
  };
}

/** One whose texts and lists are missing, against the rules, and one without a text. */
function specialPosts(written: StoredPost[]): StoredPost[] {
  const model = written.filter((post) => post.id === 7 || post.id === 12);
  return model.map((post): StoredPost => {
    if (post.id === 12) return { ...post, id: 21, title: '', comment: '', challenges: [] };
    const missing = { photos: null, comment: null, challenges: null } as object;
    return { ...post, id: 20, title: 'Sent too early', ...missing };
  });
}
