const page = document.documentElement.style;

// Until told otherwise, scroll bars, form fields and alerts follow the phone, as the theme does.
page.colorScheme = 'light dark';

export async function changeAppearance(scheme: 'light' | 'dark' | null) {
  page.colorScheme = scheme ?? 'light dark';
}
