/** The base of every resource class, and the maker of these classes. */
import { send, type Method, type Reply } from './http';
import { isRecord } from './normalize';
import {
  callsOf,
  fillOperation,
  get,
  post,
  type AnyOperation,
  type Calls,
  type Id,
  type Operations,
} from './operation';

type Fields = Record<string, unknown>;

/** What every class can do, unless its own table says it differently. */
function commonOperations<T>() {
  return {
    getOne: get<[id: Id], T>(':id'),
    getAll: get<[query?: object], T[]>(''),
    createOne: post<[record?: object], T>('create'),
    createMany: post<[records: object], T[]>('create-many'),
    updateOne: post<[id: Id, fields?: object], T>(':id'),
    deleteOne: post<[id: Id]>(':id/delete'),
    getFillableAttributes: get<[], string[]>('/attributes/fillable/{model}'),
    getAllAttributes: get<[], string[]>('/attributes/all/{model}'),
  };
}
type CommonOperations<T> = ReturnType<typeof commonOperations<T>>;
const common = commonOperations();

// Not fields of the class: the record and the prototype bring them.
export interface BaseModel {
  readonly modelName: string;
  readonly _exists: boolean;
  id?: Id;
}

/** One server record. `_exists` tells whether it came from the server. */
export class BaseModel {
  static modelName = '';

  constructor(record?: object, _exists = false) {
    // The mark comes last: a record restored from the device brings the one it was kept with.
    Object.assign(this, record, { _exists });
  }

  static setModelName(name: string) {
    this.modelName = name;
  }

  static availableMethods(): string[] {
    throw new Error('Available Methods are not defined!');
  }

  /** Sends a request and turns the records of the reply into instances of this class. */
  static async _callApi(path: string, method: Method = 'get', data: object = {}): Promise<Reply> {
    const reply = await send(path, method, data);
    reply.data = this.wrap(reply.data);
    return reply;
  }

  private static wrap(data: unknown): unknown {
    const make = (record: object) => new this(record, true);
    const makeAll = (list: unknown[]) => (isRecord(list[0]) ? (list as Fields[]).map(make) : list);
    if (Array.isArray(data)) return makeAll(data);
    if (!isRecord(data)) return data;
    if ('id' in data) return make(data);
    return Array.isArray(data['data']) ? { ...data, data: makeAll(data['data']) } : data;
  }

  static _carryOut(operation: AnyOperation, args: readonly unknown[]) {
    const { path, data } = fillOperation(operation, args);
    return this._callApi(fullPath(this.modelName, path), operation.method, data);
  }

  _callApi(path: string, method?: Method, data?: object) {
    return classOf(this)._callApi(path, method, data);
  }

  /** The plain record, as the server and the state store take it. */
  _getAttributes(): Fields {
    return plainRecord(this);
  }

  save() {
    return this._exists ? this.update() : this.insert();
  }
  insert() {
    return classOf(this)._carryOut(common.createOne, [this._getAttributes()]);
  }
  update() {
    return classOf(this)._carryOut(common.updateOne, [this.id, this._getAttributes()]);
  }
  delete() {
    return classOf(this)._carryOut(common.deleteOne, [this.id]);
  }
}

const classOf = (record: BaseModel) => record.constructor as typeof BaseModel;

/**
 * A record without its bookkeeping, and so the records inside it: restored ones are plain already but
 * still carry the mark.
 */
export function plainRecord<T extends object>(record: T): Fields {
  const fields = Object.entries(record).filter(([name]) => !name.startsWith('_'));
  return Object.fromEntries(fields.map(([name, value]) => [name, plain(value)]));
}

function plain(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(plain);
  return isRecord(value) && '_exists' in value ? plainRecord(value) : value;
}

/** "ShoppingItem" → "shopping-item" */
function resourcePath(name: string) {
  return name.replace(/([a-z])([A-Z])/g, '$1-$2').toLowerCase();
}

/** Paths are below the resource's own; one that begins with "/" stands for itself. */
function fullPath(model: string, path: string) {
  if (path.startsWith('/')) return path.slice(1).replace('{model}', model);
  return path ? `${model}/${path}` : model;
}

export type ModelClass<T, Ops> = Omit<typeof BaseModel, 'prototype'> &
  (new (record?: Partial<T>, exists?: boolean) => BaseModel & Partial<T> & Calls<Ops>) &
  Calls<Omit<CommonOperations<T>, keyof Ops>> &
  Calls<Ops>;

/** Makes a resource's class. Its calls need no receiver, so they can be handed on as they are. */
export function _makeClass<T, Ops extends Operations>(name: string, table: Ops) {
  class Resource extends BaseModel {
    static override availableMethods() {
      return Object.keys(table);
    }
  }
  Resource.setModelName(resourcePath(name));
  Object.defineProperty(Resource.prototype, 'modelName', { value: Resource.modelName });

  const calls = callsOf({ ...common, ...table }, (operation, args) =>
    Resource._carryOut(operation, args)
  );
  for (const [key, value] of Object.entries(calls)) {
    Object.defineProperty(Resource, key, { value });
    // Writable, since a record may have a member of the same name.
    if (key in table) Object.defineProperty(Resource.prototype, key, { value, writable: true });
  }
  return Resource as unknown as ModelClass<T, Ops>;
}
