/** The registry of all resource classes: `Eloquent.Recipe.getOne(12)`. */
import { addResponseInterceptor, setApiRequestToken, unsetApiRequestToken } from './http';
import { _makeClass, BaseModel, type ModelClass } from './model';
import { resources } from './resources';

type Resources = typeof resources;
/**
 * Gives each resource name a class typed by its own record and operations; NonNullable strips null
 * and undefined from the record type.
 */
type Classes = {
  [Name in keyof Resources]: ModelClass<
    NonNullable<Resources[Name]['record']>,
    Resources[Name]['operations']
  >;
};

/**
 * `Object.fromEntries` forgets which name had which type, hence the cast.
 */
const classes = Object.fromEntries(
  Object.entries(resources).map(([name, { operations }]) => [name, _makeClass(name, operations)])
) as unknown as Classes;

/**
 * The classes are spread last, so a resource named like a member above would replace it.
 */
export const Eloquent = {
  Model: BaseModel,
  setApiRequestToken,
  unsetApiRequestToken,
  addResponseInterceptor,
  _makeClass,
  ...classes,
};
