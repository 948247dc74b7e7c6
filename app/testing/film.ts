/** Makes a box, the unit of which MP4 and QuickTime files consist. */
export function box(type: string, ...content: (Buffer | string)[]) {
  const body = Buffer.concat(content.map((one) => Buffer.from(one as string)));
  const header = Buffer.alloc(8);
  header.writeUInt32BE(body.length + header.length);
  header.write(type, 4, 'latin1');
  return Buffer.concat([header, body]);
}
