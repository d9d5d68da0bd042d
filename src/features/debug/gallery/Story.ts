import type { ComponentType } from 'react';
import type { ThemeName } from '@/ui/theme';

/** How somebody changes an argument while they look at the story. */
export type Control =
  | { type: 'boolean' | 'text' | 'number' }
  | { type: 'radio' | 'select'; options: string[] };

export type StoryArgument = string | number | boolean | undefined;

/** What every story takes. */
export interface ThemedStoryArgs {
  theme: ThemeName;
  /** The name of the colour behind the component. */
  storyColor?: string;
}

/** A component of the app that can be tried with other arguments. */
export interface Story<Args extends ThemedStoryArgs = any> {
  title: string;
  Layout: ComponentType<Args>;
  args: Args;
  controls: Partial<Record<keyof Args, Control>>;
  /** By name, with the arguments in which each differs. */
  variants: Record<string, Partial<Args>>;
}
