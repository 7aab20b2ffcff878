/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

export class RequestChatGetContent extends request('ChatGetContent') {}
export class RequestChatSendContent extends request('ChatSendContent') {}
