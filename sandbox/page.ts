import type { SandboxAnswer } from './http';

/** A page of somebody else's, on which the traveller pays. Its links are its buttons. */
export const paymentPage = (owner: string, title: string, content: string): SandboxAnswer => ({
  status: 200,
  raw: {
    type: 'text/html; charset=utf-8',
    content: `<!doctype html><html lang="es"><meta name="viewport" content="width=device-width">
<title>${owner}</title>
<style>a { display: block; margin: 16px auto; padding: 14px; max-width: 320px; border-radius: 8px; color: #fff;
background: #34495E; text-decoration: none }</style>
<body style="font: 18px/1.5 sans-serif; color: #34495E; margin: 12vh 24px; text-align: center">
<h1>${title}</h1>${content}</body></html>`,
  },
});
