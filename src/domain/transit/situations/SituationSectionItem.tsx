import { MessageSectionItem } from '@/ui/components/MessageSectionItem';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import type { Situation } from '../callTypes';
import { useSituationMessage } from './useSituationMessage';

type SituationSectionItemProps = SectionItemProps & { situation: Situation };

export function SituationSectionItem({ situation, ...props }: SituationSectionItemProps) {
  const { type, message, ...messageProps } = useSituationMessage(situation);
  return message ? (
    <MessageSectionItem messageType={type} message={message} {...messageProps} {...props} />
  ) : null;
}
