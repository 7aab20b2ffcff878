import type { Schema } from './Schema';

/** client/app/generated/netProto/CmdInterface.ts: the schema's enumerations, name to value and value to name. */
export function enumerations(schema: Schema): string {
    const texts = [...schema.enums].map(([name, values]) => {
        const members = values.map(([key, value]) => `    ${key} = ${value},\n`);
        return `\nexport enum ${name} {\n${members.join('')}}\n`;
    });
    return texts.join('');
}
