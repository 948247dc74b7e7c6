/** Events: 1 to 4 each stand for a case. Their times are those of a clock in Singapore. */
import type { Sample, StoredEvent } from '../stored';
import type { Frame } from './frame';

const HOUR = 60;

/** Name, start in days from now, length in hours, what happens there. */
const others = `
Knife Skills for Beginners; 4; 2; Onions, herbs and one whole chicken. Plasters are provided.
Kuih Afternoon with Auntie Siti; 6; 3; Three kinds of kuih, all of them sticky. Bring a box to carry yours home.
Fermentation Open House; 9; 5; Tempeh, tapai and kombucha: smell first, ask later.
Baking with One Bowl; 12; 2; Cakes for people who hate washing up.
Hawker Walk at Dawn; 16; 3; Six stalls before the queues. Come hungry and in good shoes.
Neighbourhood Potluck; -12; 4; Forty dishes, one very long table.
Cake Rescue Clinic; -30; 2; Sunken, split or stuck: bring it, we fixed worse.
`;

export function events(frame: Frame): Pick<Sample, 'event' | 'event-tab'> {
  const plain = others
    .trim()
    .split('\n')
    .map((line): Partial<StoredEvent> => {
      const [name = '', days, hours, description = ''] = line.split('; ');
      return {
        name,
        description,
        start_date: frame.local(Number(days)),
        end_date: frame.local(Number(days), Number(hours) * HOUR),
        categories: /bak|cake/i.test(name) ? ['Baking'] : [],
      };
    });
  const fixed: Partial<StoredEvent>[] = [
    {
      name: 'Rendang from Scratch',
      description:
        'We grind, we stir, we wait, and then we eat. Four hours in a real kitchen with Fitri from Padang, who has cooked rendang every week for thirty years.\n\nIngredients and aprons are there; bring an appetite and a container.',
      start_date: frame.local(2),
      end_date: frame.local(2, 4 * HOUR),
      website_link: 'https://example.com/events/rendang',
      button_text: 'Join the group',
      group_link: 'https://chat.example.com/rendang-class',
      views: 10,
    },
    {
      name: 'Live: The Big Cookie Swap',
      description: 'Bring a dozen, take a dozen. Open until the tins are empty.',
      start_date: frame.local(0, -HOUR),
      end_date: frame.local(0, 5 * HOUR),
      website_link: 'https://example.com/events/cookie-swap',
      categories: ['Baking'],
    },
    {
      name: 'Sambal Tasting Night',
      description: 'Eleven sambals, one glass of milk each.',
      start_date: frame.local(-5),
      end_date: frame.local(-5, 3 * HOUR),
      website_link: 'https://example.com/events/sambal',
    },
    {
      name: 'Cook for a Neighbour',
      description: 'Cook one portion more and ring a bell. That is the whole event.',
      start_date: frame.local(1),
      end_date: null,
      banner_image: null,
    },
  ];
  return {
    event: [...fixed, ...plain].map((fields, index) => ({
      id: index + 1,
      name: '',
      description: '',
      banner_image: `event-${index + 1}.jpg`,
      start_date: frame.local(0),
      end_date: null,
      website_link: null,
      button_text: null,
      group_link: null,
      views: index * 17,
      categories: [],
      ...fields,
    })),
    'event-tab': [
      { id: 1, name: 'Upcoming', type: 'status' },
      { id: 2, name: 'Baking', type: 'category' },
    ],
  };
}
