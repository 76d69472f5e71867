import { type ESTree, parseSync } from 'vite';
import type { Shape } from '../src/net/link/complete.ts';

type Fields = Record<string, Shape>;
type Type = ESTree.TSType;

const plain = (field: string) => field.replace(/\?$/, '');
const isRecord = (shape?: Shape): shape is Fields => typeof shape === 'object' && !Array.isArray(shape);
/** The same fields under other names, without those that get none. */
const renamed = (fields: Fields, rename: (field: string) => string | false): Fields =>
  Object.fromEntries(
    Object.entries(fields)
      .map(([field, shape]) => [rename(field), shape])
      .filter(([name]) => name),
  );

/** How TypeScript's utility types change the fields of a record. */
const ways: Record<string, (fields: Fields, names: readonly unknown[]) => Fields> = {
  Partial: (fields) => renamed(fields, (field) => (field === '*' ? field : `${plain(field)}?`)),
  Required: (fields) => renamed(fields, plain),
  Pick: (fields, names) => renamed(fields, (field) => names.includes(plain(field)) && field),
  Omit: (fields, names) => renamed(fields, (field) => !names.includes(plain(field)) && field),
};

const literalOf = (type: Type) => type.type === 'TSLiteralType' && 'value' in type.literal && type.literal.value;

/** The fields that messages always have, by module and message, from the types of the protocol. */
export function shapesOf(protocol: string): string {
  const types = new Map<string, Type>();
  let messages: Fields = {};

  /** Undefined for a type that allows anything. */
  function shapeOf(type: Type): Shape | undefined {
    switch (type.type) {
      case 'TSNumberKeyword':
        return 0;
      case 'TSStringKeyword':
        return '';
      case 'TSBooleanKeyword':
        return false;
      case 'TSLiteralType':
        return literalOf(type) === 0 ? 0 : undefined;
      case 'TSArrayType': {
        const each = shapeOf(type.elementType);
        return typeof each === 'object' ? [each] : [];
      }
      case 'TSParenthesizedType':
      case 'TSTypeOperator':
        return shapeOf(type.typeAnnotation);
      case 'TSTypeLiteral':
        return fieldsOf(type.members);
      case 'TSIntersectionType':
        return Object.assign({}, ...type.types.map(shapeOf));
      case 'TSUnionType':
        return type.types.map(shapeOf).find((shape) => shape !== undefined && typeof shape !== 'object');
      case 'TSTypeReference':
        return 'name' in type.typeName ? named(type.typeName.name, type.typeArguments?.params) : undefined;
      default:
        return undefined;
    }
  }

  function named(name: string, [first, second]: readonly Type[] = []): Shape | undefined {
    if (name === 'Record') return { '*': shapeOf(second) ?? 0 };
    const known = types.get(name);
    if (known) return shapeOf(known);
    const fields = first && shapeOf(first);
    if (!isRecord(fields)) return undefined;
    const literals = (second?.type === 'TSUnionType' ? second.types : [second]).map((one) => one && literalOf(one));
    return ways[name]?.(fields, literals);
  }

  function fieldsOf(members: readonly ESTree.TSSignature[]): Fields {
    const fields: Fields = {};
    for (const member of members) {
      if (member.type !== 'TSPropertySignature' || !('name' in member.key) || !member.typeAnnotation) continue;
      const shape = shapeOf(member.typeAnnotation.typeAnnotation);
      if (shape !== undefined) fields[`${member.key.name}${member.optional ? '?' : ''}`] = shape;
    }
    return fields;
  }

  for (const statement of parseSync('protocol.ts', protocol).program.body) {
    const type = statement.type === 'ExportNamedDeclaration' ? statement.declaration : undefined;
    if (type?.type === 'TSTypeAliasDeclaration') types.set(type.id.name, type.typeAnnotation);
    if (type?.type === 'TSInterfaceDeclaration' && type.id.name === 'Messages') messages = fieldsOf(type.body.body);
  }
  // A field that may be missing is only needed for the fields in it.
  const isNeeded = (field: string, shape: Shape) =>
    !/[?*]$/.test(field) || Array.isArray(shape) || (isRecord(shape) && Object.keys(shape).length > 0);
  const lines = Object.entries(messages).flatMap(([module, told]) =>
    Object.entries(told).flatMap(([message, record]) => {
      const text = JSON.stringify(record, (field, inner) => (isNeeded(field, inner) ? inner : undefined));
      return text === '{}' ? [] : `"${module}.${message}": ${text}`;
    }),
  );
  return `{\n${lines.join(',\n')}\n}\n`;
}
