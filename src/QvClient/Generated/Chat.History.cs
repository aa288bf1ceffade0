using QvApiModels.Chat;
using QvApiModels.Endpoints;
using QvApiModels.Json;

namespace QvSdk.Generated;

public sealed partial class Chat
{
    /// <summary>The newest messages after a known one, newest first. The server is not told the count; its answer is cut here.</summary>
    public async Task<List<Responses.ChatMessage>> LatestMessageListAsync(string? channelId, string? after, int count) =>
        [.. MessagesOf(await client.CallAsync(ChatApi.ListLatestMessage, channelId, after)).Take(count)];

    /// <summary>The messages before a known one, newest first.</summary>
    public async Task<List<Responses.ChatMessage>> MessageListAsync(string? channelId, string? before, int count) =>
        MessagesOf(await client.CallAsync(ChatApi.ListMessage, channelId, before, count));

    private static List<Responses.ChatMessage> MessagesOf(Responses.ListMessageResponse? answer)
    {
        List<Responses.ChatMessage> messages = answer?.Messages ?? [];
        if (answer != null && Logger.IsLevelEnabled(LogLevel.DEBUG))
        {
            Logger.Debug("Server returned messages: " + WireJson.ToText(messages.ConvertAll(message => message.ChatMessageId)));
        }

        return messages;
    }
}
