import type { FormRequest } from './sendForm';

export const sendForm = (url: string, request: FormRequest): Promise<Response> => fetch(url, request);
