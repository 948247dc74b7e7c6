/*
 * Lets the user pick one challenge for the recipe, kept as a whole record in the `challenge`
 * field. While one is chosen, a chip with its hashtag takes the place of the suggestions; tapping
 * the chip stores null and brings them back. As `Suggestions` gets no `chosen` here, its screen
 * closes on the first choice.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { challengeUrl } from '@/config/addresses';
import { useTagChallenge } from '@/hooks/api/tagging';
import { useTranslation } from '@/i18n';

import { StepHeading } from './StepHeading';
import { Suggestions } from './Suggestions';
import { chipRow, TagChip } from './TagChip';
import { useRecipeField } from './useRecipeField';

/** The one challenge that the recipe can join. */
export function SuggestedChallenges() {
  const { t } = useTranslation();
  // What counts is the hashtag: null and a record with an empty hashtag both lead to the
  // suggestions.
  const { value: challenge, change } = useRecipeField('challenge');
  const [query, setQuery] = useState('');
  // Stays on the empty query, whereas `found` changes with the text. Both are called before the
  // choice of what to draw, since hooks must not depend on it.
  const suggested = useTagChallenge('');
  const found = useTagChallenge(query);
  return (
    <View>
      <StepHeading
        hint={t('recipeUpload:RECIPE_OPTIONAL_PLACEHOLDER')}
        isOptional
        title={t('general:GENERAL_CHALLENGE')}
      />
      {challenge?.hashtag ? (
        <View style={chipRow}>
          <TagChip
            icon={{ set: 'material', name: 'emoji-events' }}
            label={challenge.hashtag}
            onPress={() => change(null)}
            state="chosen"
          />
        </View>
      ) : (
        <Suggestions
          found={found}
          onSearch={setQuery}
          onSelect={change}
          placeholder={t('recipeUpload:RECIPE_CHALLENGE_PLACEHOLDER')}
          query={query}
          suggested={suggested}
          title={t('recipeUpload:RECIPE_TAG_CHALLENGE')}
          toCard={({ hashtag, short_description, image }) => ({
            title: hashtag,
            text: short_description,
            picture: challengeUrl + image,
            fit: 'cover',
          })}
        />
      )}
    </View>
  );
}
