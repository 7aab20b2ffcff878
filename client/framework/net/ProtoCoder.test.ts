/*
 * Runs `init` twice on one coder, first for the schema from a mocked resource, then for the
 * cipher, and checks the encoded request after each.
 */
import { createDecipheriv } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { ResourceMgr } from '#engine/ResourceMgr';
import { schemaDescriptor } from '#tools/wire/descriptors';
import { Schema } from '#tools/wire/Schema';
import { ProtoCoder } from './ProtoCoder';

test('the schema may come from the resources; enciphered requests are opened by whoever has the key', async () => {
    ProtoCoder.protojs = false;
    vi.spyOn(ResourceMgr, 'loadJson').mockResolvedValue(schemaDescriptor(new Schema()));
    const coder = new ProtoCoder();
    await coder.init();
    const plain = coder.encode('CmdRemindReadReqMsg', { cmdRemindType: 3 });
    // 8 is field 1 with wire type 0 (1 << 3 | 0), 3 its value.
    expect(plain).toEqual(new Uint8Array([8, 3]));

    globalThis._crypto_net_ = 1;
    coder.needEncrypt = true;
    coder.cryptoKey = '0123456789abcdef'.repeat(2);
    coder.cryptoIv = 'fedcba9876543210'.repeat(2);
    // Needed again, since `needEncrypt` was still false the first time; the schema is kept.
    await coder.init();
    const sent = Buffer.from(coder.encode('CmdRemindReadReqMsg', { cmdRemindType: 3 })).toString();
    const cipher = createDecipheriv(
        'aes-128-cbc',
        Buffer.from(coder.cryptoKey, 'hex'),
        Buffer.from(coder.cryptoIv, 'hex'),
    );
    // Hex on both sides: the bytes 8, 3 are enciphered as the text "0803".
    expect(cipher.update(sent, 'hex', 'utf8') + cipher.final('utf8')).toBe('0803');
});
