/** The base of every resource class, and the maker of these classes. */
import { send, type Reply } from './http';
import {
  fillOperation,
  get,
  post,
  type AnyOperation,
  type Call,
  type Id,
  type Method,
} from './operation';

type Fields = Record<string, unknown>;
export type Operations = Record<string, AnyOperation>;
type Calls<Ops> = { [Name in keyof Ops]: Call<Ops[Name]> };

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

// Not fields of the class: the record and the prototype bring them.
export interface BaseModel {
  readonly modelName: string;
  id?: Id;
}

/** One server record. `_exists` tells whether it came from the server. */
export class BaseModel {
  static modelName = '';
  _exists: boolean;

  constructor(record?: object, exists = false) {
    this._exists = exists;
    Object.assign(this, record);
    // A record restored from the device brings the mark it was kept with.
    this._exists = exists;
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
    if (Array.isArray(data)) return isRecord(data[0]) ? data.map(make) : data;
    if (!isRecord(data)) return data;
    if ('id' in data) return make(data);
    return Array.isArray(data['data']) ? { ...data, data: data['data'].map(make) } : data;
  }

  _callApi(path: string, method?: Method, data?: object) {
    return (this.constructor as typeof BaseModel)._callApi(path, method, data);
  }

  /** The plain record, as the server and the state store take it. */
  _getAttributes(): Fields {
    return plainRecord(this);
  }

  save() {
    return this._exists ? this.update() : this.insert();
  }
  insert() {
    return this._callApi(`${this.modelName}/create`, 'post', this._getAttributes());
  }
  update() {
    const id = encodeURIComponent(String(this.id));
    return this._callApi(`${this.modelName}/${id}`, 'post', this._getAttributes());
  }
  delete() {
    const id = encodeURIComponent(String(this.id));
    return this._callApi(`${this.modelName}/${id}/delete`, 'post', {});
  }
}

function isRecord(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null;
}

/** A record without its bookkeeping: restored ones are plain already but still carry the mark. */
export function plainRecord<T extends object>(record: T): Fields {
  return Object.fromEntries(Object.entries(record).filter(([name]) => !name.startsWith('_')));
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

  for (const [key, operation] of Object.entries<AnyOperation>({
    ...commonOperations(),
    ...table,
  })) {
    const call = {
      value: (...args: unknown[]) => {
        const { path, data } = fillOperation(operation, args);
        return Resource._callApi(fullPath(Resource.modelName, path), operation.method, data);
      },
    };
    Object.defineProperty(Resource, key, call);
    if (key in table) Object.defineProperty(Resource.prototype, key, call);
  }
  return Resource as unknown as ModelClass<T, Ops>;
}
