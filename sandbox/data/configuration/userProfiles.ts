import { inThreeLanguages } from './inThreeLanguages';

type Texts = Parameters<typeof inThreeLanguages>;

const userProfile = (
  id: string,
  userType: number,
  userTypeString: string,
  emoji: string,
  names: Texts,
  descriptions: Texts,
) => ({
  id: `ORV:UserProfile:${id}`,
  version: '1',
  userType,
  userTypeString,
  emoji,
  name: { lang: 'nob', value: names[0] },
  alternativeNames: inThreeLanguages(...names),
  description: { lang: 'nob', value: descriptions[0] },
  alternativeDescriptions: inThreeLanguages(...descriptions),
});

/** Who can travel, as the sale of tickets tells them apart. */
export const userProfiles = {
  adult: {
    ...userProfile(
      '8ee842e3',
      1,
      'ADULT',
      '🧑',
      ['Voksen', 'Vaksen', 'Adult'],
      ['Fra 20 til 66 år', 'Frå 20 til 66 år', 'From 20 to 66 years'],
    ),
    minAge: 20,
    maxAge: 66,
  },
  child: {
    ...userProfile(
      '5c1d90ab',
      2,
      'CHILD',
      '🧒',
      ['Barn', 'Barn', 'Child'],
      [
        'Fra 6 til 17 år. Yngre barn reiser gratis.',
        'Frå 6 til 17 år. Yngre barn reiser gratis.',
        'From 6 to 17 years. Younger children travel for free.',
      ],
    ),
    minAge: 6,
    maxAge: 17,
  },
  youth: {
    ...userProfile(
      'e27b64f0',
      3,
      'YOUTH',
      '🧑‍🎤',
      ['Ungdom', 'Ungdom', 'Youth'],
      ['Fra 18 til 19 år', 'Frå 18 til 19 år', 'From 18 to 19 years'],
    ),
    minAge: 18,
    maxAge: 19,
  },
  student: userProfile(
    '1fa60c3d',
    4,
    'STUDENT',
    '🧑‍🎓',
    ['Student', 'Student', 'Student'],
    ['Med gyldig studentbevis', 'Med gyldig studentbevis', 'With a valid student card'],
  ),
  senior: {
    ...userProfile(
      '90d3be57',
      5,
      'SENIOR',
      '🧓',
      ['Honnør', 'Honnør', 'Senior'],
      ['Fra 67 år', 'Frå 67 år', 'From 67 years'],
    ),
    minAge: 67,
  },
  military: {
    ...userProfile(
      '7a44e8c2',
      6,
      'MILITARY',
      '🪖',
      ['Vernepliktig', 'Vernepliktig', 'Conscript'],
      ['Med gyldig tjenestebevis', 'Med gyldig tenestebevis', 'With a valid military ID'],
    ),
    hideFromDefaultTravellerSelection: true,
  },
};
