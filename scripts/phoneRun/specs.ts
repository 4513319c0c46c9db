/*
 * Turns a spec file into the same `Members` that are otherwise read from native sources. The
 * parser of React Native's codegen yields a schema, and each parameter in it is reduced to a kind
 * and whether it is optional.
 */
import { createRequire } from 'node:module';

import type { Members, Value } from './declarations.ts';

interface Type {
  type: string;
  name?: string;
  typeAnnotation?: Type;
  params?: { optional: boolean; typeAnnotation: Type }[];
  returnTypeAnnotation?: Type;
}

interface Schema {
  modules: Record<
    string,
    { aliasMap: Record<string, Type>; spec: { methods: { name: string; typeAnnotation: Type }[] } }
  >;
}

const { combineSchemasInFileList: parse } = createRequire(import.meta.url)(
  '@react-native/codegen/lib/cli/combine/combine-js-to-schema',
) as { combineSchemasInFileList: (files: string[], platform: string) => Schema };

/** The functions of a module whose native half is generated from this spec, in TypeScript or Flow. */
export function membersOfSpec(file: string, platform: string): Members {
  const [module] = Object.values(parse([file], platform).modules);
  // Unwraps until a plain type is left: a nullable string becomes `string` with `optional` true,
  // and an alias is looked up in `aliasMap` while keeping the flag found so far. Types without a
  // match count as `any`.
  const value = ({ type, name = '', typeAnnotation }: Type, optional: boolean): Value => {
    if (type === 'NullableTypeAnnotation') return value(typeAnnotation!, true);
    if (type === 'TypeAliasTypeAnnotation') return value(module!.aliasMap[name]!, optional);
    if (/^(Double|Float|Int32)/.test(type)) return { kind: 'number', optional };
    const [, kind = 'any'] = /^(?:Generic)?(String|Number|Boolean|Function|Array|Object)/.exec(type) ?? [];
    return { kind: kind.toLowerCase() as Value['kind'], optional };
  };
  return new Map(
    module?.spec.methods.map(({ name, typeAnnotation }) => {
      // A method's function type may be wrapped in another annotation; without a wrapper it is
      // used as it stands.
      const { params = [], returnTypeAnnotation } = typeAnnotation.typeAnnotation ?? typeAnnotation;
      const takes = params.map((param) => value(param.typeAnnotation, param.optional));
      return [name, { takes, answersLater: returnTypeAnnotation?.type === 'PromiseTypeAnnotation' }];
    }),
  );
}
