// Phones let no tap through while one page gives way to another.
export {};
