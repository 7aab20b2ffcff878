import type { Schema } from './Schema';

/** client/app/generated/requestMsg/: a class for each request, in a module for each file of the schema. */
export function requestClasses(schema: Schema): [path: string, text: string][] {
    const modules = new Map<string, string>();
    for (const stem of schema.requests) {
        const { file } = schema.find(`Cmd${stem}ReqMsg`)!;
        const head = "import { request } from '#framework/net/RequestMsg';\n\n";
        modules.set(file, `${modules.get(file) ?? head}export class Request${stem} extends request('${stem}') {}\n`);
    }
    return [...modules].map(([file, text]) => {
        const domain = file.replace(/(?:^|_)(\w)/g, (_, letter: string) => letter.toUpperCase());
        return [`client/app/generated/requestMsg/Request${domain}Msg.ts`, text];
    });
}
