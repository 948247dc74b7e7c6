/** Empty lists of challenges and submissions. */
const en = {
  CHALLENGES_NO_SUBMISSIONS: 'No submission yet.\n Be the first one to submit!',
  CHALLENGES_SUBMISSION_DISABLED:
    'You are only able to submit your dish when the challenge starts.',
  CHALLENGES_EMPTY: 'There are no challenges in',
};

/**
 * Must have the same keys as `en`, or it doesn't compile. CHALLENGES_EMPTY ends in a preposition
 * with no placeholder, so whatever follows it needs its own space.
 */
const id: Record<keyof typeof en, string> = {
  CHALLENGES_NO_SUBMISSIONS: 'Belum ada unggahan.\nJadilah yang pertama mengunggah!',
  CHALLENGES_SUBMISSION_DISABLED: 'Anda dapat mengunggah masakan Anda saat tantangan dimulai.',
  CHALLENGES_EMPTY: 'Tidak ada tantangan di',
};

export const challenges = { en, id };
