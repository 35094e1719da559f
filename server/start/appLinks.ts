/*
 * Serves the two well-known files by which Android and Apple devices check that links to this
 * address may open the app. Each is filled from its own setting and answers 404 while that is
 * unset, independently of the other.
 */
import { Hono } from 'hono';
import { LINKED_PAGES } from '@/start/linkedPages';
import editions from '../../editions.json';

/**
 * Editions may share a package name, and the Set lists it once.
 */
const APPS = [...new Set(Object.values(editions).map(({ androidPackage }) => androidPackage))];

/**
 * Splits at commas and whitespace; an unset variable gives an empty list.
 */
const listIn = (text = '') => text.split(/[\s,]+/).filter(Boolean);

/** Where phones look whether links to this address may open the app: by who has signed it. */
export function appLinks({ ANDROID_CERTIFICATE, APPLE_TEAM }: Partial<NodeJS.ProcessEnv> = process.env) {
  const certificates = listIn(ANDROID_CERTIFICATE);
  const routes = new Hono();
  routes.get('/.well-known/assetlinks.json', (c) =>
    certificates.length
      ? c.json(
          APPS.map((name) => ({
            relation: ['delegate_permission/common.handle_all_urls'],
            target: {
              namespace: 'android_app',
              package_name: name,
              sha256_cert_fingerprints: certificates,
            },
          })),
        )
      : c.notFound(),
  );
  // Each app is named by team and package, and a page such as "/share" becomes "/share*", which
  // covers what follows it too.
  routes.get('/.well-known/apple-app-site-association', (c) =>
    APPLE_TEAM
      ? c.json({
          applinks: {
            details: [
              {
                appIDs: APPS.map((name) => `${APPLE_TEAM}.${name}`),
                components: LINKED_PAGES.map((page) => ({ '/': `${page}*` })),
              },
            ],
          },
        })
      : c.notFound(),
  );
  return routes;
}
