const STILL = `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="320" viewBox="0 0 320 320">
<defs><linearGradient id="dusk" x2="1" y2="1"><stop stop-color="#8E6BFF"/><stop offset="1" stop-color="#3F2C8C"/></linearGradient></defs>
<rect width="320" height="320" fill="url(#dusk)"/>
<circle cx="160" cy="160" r="52" fill="#fff" fill-opacity=".16" stroke="#F3E3B8" stroke-width="2"/>
<path d="M146 134v52l42-26z" fill="#fff"/></svg>`;

export async function videoStill(): Promise<Uint8Array<ArrayBuffer>> {
  const { default: sharp } = await import('sharp');
  return new Uint8Array(await sharp(Buffer.from(STILL)).png().toBuffer());
}
