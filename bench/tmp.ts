import { horde } from './horde';

console.log('1x', await horde(1));
console.log('4x', await horde(4));
