/*
 * Makes the whole component overview one story, with a theme and a language to choose.
 */
import { type Language, appLanguages } from '@/core/translations/commons';
import { AllComponents } from '../overview/AllComponents';
import type { Story, ThemedStoryArgs } from '../Story';
import { themedStoryControls, themedStoryDefaultArgs } from '../themedStory';

/**
 * Only the theme control is taken over from themedStoryControls, and the single, empty variant
 * starts from args unchanged.
 */
export const allComponentsStory: Story<ThemedStoryArgs & { language: Language }> = {
  title: 'All components',
  Layout: AllComponents,
  args: { ...themedStoryDefaultArgs, language: 'en' },
  controls: { theme: themedStoryControls.theme, language: { type: 'radio', options: appLanguages } },
  variants: { Overview: {} },
};
