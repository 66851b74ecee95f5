/*
 * Ties the assistant's paths, all in the group for signed-in people, to their handlers; a rating
 * is given and taken back on the same path, by POST and by DELETE.
 */
import type { Routes } from '../protocol';
import * as chats from './chats';
import { transcribe } from './voice';

export const assistantRoutes: Routes = {
  forSignedIn: {
    'POST /assistant/message': chats.sendMessage,
    'POST /assistant/messages/{id}/feedback': chats.rateAnswer,
    'DELETE /assistant/messages/{id}/feedback': chats.forgetRating,
    'POST /assistant/cart-proposals/{id}/confirm': chats.confirmProposal,
    'GET /assistant/sessions': chats.listChats,
    'GET /assistant/sessions/{id}': chats.readChat,
    'DELETE /assistant/sessions/{id}': chats.deleteChat,
    'POST /assistant/voice/transcribe': transcribe,
  },
};
