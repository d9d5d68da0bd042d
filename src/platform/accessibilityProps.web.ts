import type { AccessibilityProps } from 'react-native';
import type { AccessibilityDescription } from './accessibilityProps';

/** Roles that browsers call something else, or don't have. */
const roles: Record<string, string | undefined> = {
  togglebutton: 'button',
  imagebutton: 'button',
  keyboardkey: undefined,
  summary: undefined,
  text: undefined,
  none: undefined,
};

/** Only these have a "selected" state; the others have an equal of their own. */
const selectables = ['tab', 'option', 'gridcell', 'row'];

export const accessibilityProps = ({
  role,
  label,
  hint,
  state = {},
  value = {},
  isHidden,
  live,
}: AccessibilityDescription) =>
  ({
    // A browser reads no label of an element without a role.
    accessibilityRole: getRole(role) ?? (label ? 'group' : undefined),
    'aria-label': label,
    'aria-describedby': hint && describe(hint),
    'aria-disabled': state.disabled,
    'aria-busy': state.busy,
    'aria-expanded': state.expanded,
    'aria-valuemin': value.min,
    'aria-valuemax': value.max,
    'aria-valuenow': value.now,
    'aria-valuetext': value.text,
    'aria-hidden': isHidden,
    'aria-live': live,
    ...(state.checked !== undefined && { 'aria-checked': state.checked }),
    ...(state.selected !== undefined && { [getSelectedState(role)]: state.selected }),
  }) as AccessibilityProps;

const getRole = (role = '') => (role in roles ? roles[role] : role) || undefined;

function getSelectedState(role = '') {
  if (selectables.includes(role)) return 'aria-selected';
  return role === 'radio' || role === 'checkbox' ? 'aria-checked' : 'aria-pressed';
}

const descriptions = new Map<string, string>();

/** A browser wants hints as elements of the page: each stands there once, unseen. */
function describe(hint: string) {
  let id = descriptions.get(hint);
  if (!id) {
    id = `hint-${descriptions.size}`;
    descriptions.set(hint, id);
    const element = document.createElement('span');
    Object.assign(element, { id, textContent: hint, hidden: true });
    document.body.append(element);
  }
  return id;
}
