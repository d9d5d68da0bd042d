/** A field can't hold a label, so the element around it does. */
const FIELDS = 'input[data-testid], textarea[data-testid]';

const styles = `
div[data-testid]:not([data-testid=""], [dir]) { outline: 0.5px solid red; }
[data-testid]:not([data-testid=""])::before, [data-field-testid]::after {
  content: attr(data-testid);
  position: absolute;
  top: -5px;
  left: 0;
  z-index: 1000;
  padding: 2px;
  background: red;
  color: black;
  font: 12px sans-serif;
  pointer-events: none;
}
[data-field-testid]::after { content: attr(data-field-testid); }
`;

let remove: (() => void) | undefined;

/** Writes its test id on each element that has one. */
export function setTestIdLabels(isOn: boolean) {
  if (isOn === !!remove) return;
  remove?.();
  remove = isOn ? addLabels() : undefined;
}

function addLabels() {
  const sheet = document.createElement('style');
  sheet.textContent = styles;
  document.head.append(sheet);
  labelFields();
  const observer = new MutationObserver(labelFields);
  observer.observe(document.body, { childList: true, subtree: true });
  return () => {
    observer.disconnect();
    sheet.remove();
  };
}

function labelFields() {
  for (const field of document.querySelectorAll<HTMLElement>(FIELDS)) {
    field.parentElement!.dataset.fieldTestid = field.dataset.testid;
  }
}
