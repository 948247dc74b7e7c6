import type { CDPSession } from '@playwright/test';

/** Types of the page's own objects. Others are the browser's, such as compiled code. */
const ownTypes = ['object', 'array', 'closure', 'string', 'concatenated string', 'sliced string'];

interface HeapSnapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [type: string[], ...unknown[]] } };
  nodes: number[]; // the fields of all nodes, one node after the other
}

/** The bytes of a page's own objects after a garbage collection. */
export async function ownMemory(devtools: CDPSession) {
  let text = '';
  const gather = ({ chunk }: { chunk: string }) => (text += chunk);
  devtools.on('HeapProfiler.addHeapSnapshotChunk', gather);
  await devtools.send('HeapProfiler.takeHeapSnapshot');
  devtools.off('HeapProfiler.addHeapSnapshotChunk', gather);

  const { snapshot, nodes }: HeapSnapshot = JSON.parse(text);
  const { node_fields: fields, node_types } = snapshot.meta;
  const size = fields.indexOf('self_size');
  return nodes.reduce((sum, value, index) => {
    if (index % fields.length !== size) return sum;
    const type = node_types[0][nodes[index - size] ?? -1] ?? '';
    return ownTypes.includes(type) ? sum + value : sum;
  }, 0);
}
