// Kept, so that the app can close what it opened for a payment.
let page: Window | null = null;

export async function openAddress(url: string): Promise<unknown> {
  return window.open(url, '_blank', 'noopener');
}

export const isInAppBrowserAvailable = async (): Promise<boolean> => true;

export async function openInAppBrowser(url: string) {
  page = window.open(url, '_blank');
  return { wasClosed: false };
}

export async function closeInAppBrowser(): Promise<void> {
  page?.close();
  page = null;
}
