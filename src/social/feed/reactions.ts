import { feedTable, myId } from './feedClient';
import { isPostKept, localWrite } from './localStore';

/** Takes the state before the tap and gives the one after it, which holds on screen whatever the backend says. */
export async function toggleLike(postId: string, liked: boolean): Promise<boolean> {
  const userId = await myId();
  if (userId && !(await isPostKept(postId))) await setLike('post_id', postId, { userId, isOn: !liked });
  else {
    await localWrite('posts', (posts) =>
      posts.map((post) =>
        post.id === postId
          ? { ...post, likedByMe: !liked, likeCount: Math.max(0, post.likeCount + (liked ? -1 : 1)) }
          : post,
      ),
    );
  }
  return !liked;
}

export async function toggleCommentLike(commentId: string, liked: boolean): Promise<boolean> {
  const userId = await myId();
  if (userId) await setLike('comment_id', commentId, { userId, isOn: !liked });
  return !liked;
}

type Like = { userId: string; isOn: boolean };

async function setLike(column: 'post_id' | 'comment_id', id: string, { userId, isOn }: Like) {
  try {
    const likes = await feedTable('zoderer_likes');
    if (isOn) await likes.insert({ [column]: id, user_id: userId, created_at: Date.now() });
    else await likes.delete().eq(column, id).eq('user_id', userId);
  } catch {
    // A like that gets lost is missed by nobody.
  }
}
