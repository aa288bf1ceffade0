using QvApiModels.Chat;

namespace QvSdk.Custom;

/// <summary>Questions to an answer of the chat's history.</summary>
public static class ChatExtensions
{
    public static bool IsEmpty(this Responses.ListMessageResponse response) => response.Messages is not { Count: > 0 };
}
