using QvApiModels.Chat;
using QvApiModels.Member;

namespace Game.Features.Chat;

/// <summary>A message as the player reads it.</summary>
/// <param name="UserId">Who said it, or whom the news is about.</param>
/// <param name="Person">Null when the server does not know them any more.</param>
/// <param name="Text">Of news, the sentence.</param>
/// <param name="IsNews">Whether nobody said it: it happened in the guild.</param>
/// <param name="HasFailed">The player said it, and it did not arrive.</param>
public sealed record ChatLine(Responses.ChatMessage Message, long UserId, ChatProfile? Person, string Text, bool IsNews, bool HasFailed);
