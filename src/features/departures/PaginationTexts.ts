import { translation } from '@/core/translations/commons';

export const PaginationTexts = {
  previous: {
    label: translation('Forrige', 'Previous', 'Førre'),
    a11yHint: translation(
      'Aktivér for å vise forrige side',
      'Activate to show previous page',
      'Aktiver for å vise førre side',
    ),
  },
  next: {
    label: translation('Neste', 'Next', 'Neste'),
    a11yHint: translation(
      'Aktivér for å vise neste side',
      'Activate to show next page',
      'Aktiver for å vise neste side',
    ),
  },
  current: {
    label: (page: number, totalPages: number) =>
      translation(`${page} av ${totalPages}`, `${page} of ${totalPages}`, `${page} av ${totalPages}`),
    a11yLabel: (page: number, totalPages: number) =>
      translation(
        `Viser ${page} av totalt ${totalPages} sider`,
        `Showing ${page} of ${totalPages} pages`,
        `Viser ${page} av totalt ${totalPages} sider`,
      ),
  },
  date: {
    a11yLabel: (dateTime: string) => translation(`${dateTime}`, `${dateTime}`, `${dateTime}`),
  },
};
