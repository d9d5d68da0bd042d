/*
 * Lists the website's pages with their titles in three languages, and builds the addresses that
 * lead to them. The key of a page is both the name that callers use and the last part of its
 * address, so renaming a key moves the page. Each address is put together in addressOf, whether
 * one language is wanted or all.
 */
import { inThreeLanguages } from '../data/configuration/inThreeLanguages';
import type { LanguageText } from '../data/records';

/** The pages of the operator's website that the app leads to, by the end of their address. */
export const pages = {
  tickets: inThreeLanguages('Billetter og priser', 'Billettar og prisar', 'Tickets and fares'),
  discounts: inThreeLanguages('Min pris', 'Min pris', 'My price'),
  terms: inThreeLanguages('Reisevilkår', 'Reisevilkår', 'Terms of travel'),
  inspection: inThreeLanguages('Billettkontroll', 'Billettkontroll', 'Ticket inspection'),
  refunds: inThreeLanguages('Refusjon', 'Refusjon', 'Refunds'),
  'on-demand': inThreeLanguages('Bestillingstransport', 'Bestillingstransport', 'On-demand transport'),
  'data-sharing': inThreeLanguages('Deling av reisevaner', 'Deling av reisevanar', 'Sharing travel habits'),
  accessibility: inThreeLanguages(
    'Tilgjengelighetserklæring',
    'Tilgjengelegheitserklæring',
    'Accessibility statement',
  ),
  app: inThreeLanguages('Hent appen', 'Hent appen', 'Get the app'),
  'realtime-map': inThreeLanguages('Sanntidskart', 'Sanntidskart', 'Real-time map'),
  'mobility-terms': inThreeLanguages(
    'Vilkår for sparkesykkel',
    'Vilkår for sparkesykkel',
    'Terms for scooters',
  ),
  'customer-service': inThreeLanguages('Kundeservice', 'Kundeservice', 'Customer service'),
  feedback: inThreeLanguages('Gi tilbakemelding', 'Gi tilbakemelding', 'Give feedback'),
  disruptions: inThreeLanguages('Driftsavvik', 'Driftsavvik', 'Service disruptions'),
  privacy: inThreeLanguages('Personvern', 'Personvern', 'Privacy'),
};

/**
 * Taken from the table, so a link to a page without titles does not compile.
 */
export type PageName = keyof typeof pages;

/**
 * Begins with the slash that separates it from the sandbox's URL, which should therefore not end
 * with one.
 */
const WEBSITE_PATH = '/website';

/**
 * The page 'terms' in 'nob' gets the path /website/nob/terms. The languages are the codes of
 * LanguageText, not the 'nb' and 'nn' that createTranslate takes.
 */
const addressOf = (sandboxUrl: string, page: PageName, language: LanguageText['lang']) =>
  `${sandboxUrl}${WEBSITE_PATH}/${language}/${page}`;

/** A page's addresses, as the app's configuration has them. */
export const linkTo = (sandboxUrl: string, page: PageName): LanguageText[] =>
  pages[page].map(({ lang }) => ({ lang, value: addressOf(sandboxUrl, page, lang) }));

/** For the few settings that have one address for all languages. */
export const norwegianLinkTo = (sandboxUrl: string, page: PageName) => addressOf(sandboxUrl, page, 'nob');
