/** New users are called "User" and their id until they give a name. */
export const isProperName = (name: string, id: number) => name !== '' && name !== `User${id}`;
