/*
 * Defines the catalogue entries for challenge widgets and the banner. Each entry joins a set of
 * inputs with a render function, which receives their current `values` and, where it has callbacks
 * to report, a `log`. Most challenge entries load a real challenge by ID and lay the input values
 * over it, so the widget gets a complete record while a few fields stay editable.
 */
import { BannerImage } from '@/components/banners/BannerImage';
import { UnhappyState } from '@/components/states/UnhappyState';
import { useChallenge } from '@/hooks/api/challenges';
import { useTranslation } from '@/i18n';
import { ChallengeRow, Details } from '@/screens/challenge/ChallengeRow';
import { Users } from '@/screens/challenge/Participants';
import { SubmissionStrip } from '@/screens/challenge/SubmissionStrip';
import { getChallengeDateChip } from '@/utils/challengeTimeLeft';

import { CenterView } from '../CenterView';
import { number, select, text } from '../inputs';
import { withInputs } from '../withInputs';
import { banner } from './samples';

/**
 * These three definitions are shared by several entries below; changing an initial value here
 * changes it in each of them.
 */
const id = number('ID', 41);
const hashtag = text('Hashtag', '#GrillNight');
const views = number('No. of Views', 123);

/**
 * Options of the select: the key is the label to choose from, the value is what the entry
 * receives.
 */
const names = {
  All: 'CHALLENGES_MENU_ALL',
  Vitanu: 'CHALLENGE_VITANU',
  Ingredient: 'CHALLENGES_MENU_INGREDIENT',
  Creative: 'CHALLENGES_MENU_CREATIVE',
  Upcoming: 'CHALLENGES_MENU_UPCOMING',
  Daily: 'CHALLENGES_MENU_DAILY',
  Baking: 'CHALLENGES_MENU_BAKING',
  Brisella: 'CHALLENGE_BRISELLA',
  'Indo Brisella': 'CHALLENGE_INDO_BRISELLA',
};

export const challenges = {
  'Submission List Component': withInputs(
    {
      id,
      hashtag,
      views,
      start_date: text('Start Date', '2022-07-12'),
      end_date: text('End Date', '2022-07-30'),
    },
    function SubmissionList({ values }) {
      // Nothing is rendered until the challenge has loaded. The inputs are spread last, so
      // hashtag, views and both dates win over the loaded ones.
      const { data } = useChallenge({ id: values.id });
      return data && <ChallengeRow challenge={{ ...data, ...values }} />;
    }
  ),
  Users: withInputs({ id: number('Challenge ID', 41) }, ({ values }) => (
    <CenterView>
      <Users challengeId={values.id} />
    </CenterView>
  )),
  Details: withInputs({ id, hashtag, views }, function ChallengeDetails({ values, log }) {
    // The date chip is worked out from the loaded dates, as this entry has no date inputs.
    const { data } = useChallenge({ id: values.id });
    return (
      data && (
        <Details
          challenge={{ ...data, ...values }}
          chip={getChallengeDateChip(data.start_date, data.end_date)}
          onPress={() => log('Navigate Challenge')(values.id)}
        />
      )
    );
  }),
  Submissions: withInputs({ id, hashtag }, function Submissions({ values, log }) {
    // `log` takes a label and returns the function that records a value. Calling both inside the
    // arrow records the challenge ID instead of whatever the strip passes.
    const { data } = useChallenge({ id: values.id });
    return (
      data && (
        <SubmissionStrip
          challenge={{ ...data, ...values }}
          dateType={getChallengeDateChip(data.start_date, data.end_date).type}
          onSeeMore={() => log('Navigate Submission')(values.id)}
        />
      )
    );
  }),
  'Empty Filter': withInputs(
    { name: select('Challenge Name', names, names.All) },
    function EmptyFilter({ values }) {
      // The translation hook is needed only for the heading; the message is the selected value as
      // it stands.
      const { t } = useTranslation();
      return <UnhappyState message={values.name} text={t('challenges:CHALLENGES_EMPTY')} />;
    }
  ),
};

/**
 * Needs no request: ID and image come straight from the inputs and are spread as props.
 */
export const banners = {
  Banner: withInputs(
    { id: number('ID', 1), image: text('Image URL', banner) },
    ({ values, log }) => <BannerImage {...values} onPress={log('On Press')} />
  ),
};
