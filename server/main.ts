import { startAsTold } from './start/startAsTold';

const { url } = await startAsTold();
console.log(`The service is ready: ${url}`);
