import { createReadStream } from 'node:fs';
import { request } from 'node:http';
import type { TestService } from '../../service/src/testing';
import { compare } from '../support/bench';
import { Alex, expect, test } from '../support/test';
import { aWavFile, openPicker } from '../support/transfers';

const Bytes = 200_000_000;

/** Only what it takes to get the bytes there. */
async function sendPlainly({ control }: TestService, file: string) {
  async function ask<Answer>(query: string) {
    const { data } = await control.actAs({ userId: Alex, query });
    return Object.values(data!)[0] as Answer;
  }
  const { uploadId } = await ask<{ uploadId: string }>(
    'mutation { createAssetMultipartUpload(input: { fileName: "Plain.wav" }) { uploadId } }',
  );
  const part = await ask<{ uploadUrl: string; headers: { authorization: string; amzDate: string } }>(
    `{ prepareUploadPart(input: { number: 1, uploadId: "${uploadId}" }) { uploadUrl headers { authorization amzDate } } }`,
  );
  const headers = {
    authorization: part.headers.authorization,
    'x-amz-date': part.headers.amzDate,
    'content-length': Bytes,
  };
  const status = await new Promise((resolve, reject) => {
    const put = request(part.uploadUrl, { method: 'PUT', headers }, (response) =>
      resolve(response.resume().statusCode),
    );
    createReadStream(file, { highWaterMark: 1 << 20 }).pipe(put.on('error', reject));
  });
  expect(status).toBe(200);
}

test('from choosing a file of 200 MB until the service has it', async ({ page, service, openSignedIn }) => {
  service.control.holdProcessing();
  const file = aWavFile(service, 'Concert.wav', Bytes);
  await openSignedIn();

  async function time(work: () => Promise<unknown>) {
    const start = performance.now();
    await work();
    return performance.now() - start;
  }
  async function sendFromPage() {
    const picker = await openPicker(page);
    const completed = page.waitForResponse(
      (response) =>
        response.url().includes('core-bff') &&
        !!response.request().postData()?.includes('completeMultipartUpload'),
      { timeout: 60_000 },
    );
    return time(() => Promise.all([picker.setFiles(file), completed]));
  }
  await compare('Upload of 200 MB', sendFromPage, () => time(() => sendPlainly(service, file)), 3);
});
