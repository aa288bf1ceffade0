using System.Text.Json.Serialization;
using QvApiModels.Chat;
using QvApiModels.Json;

namespace QvSdk.Custom;

/// <summary>The latest messages of one chat channel, newest first and without gaps.</summary>
public sealed class MessageListCache
{
    public int MaxMessageCount { get; set; }

    /// <summary>The channel has no older messages than these.</summary>
    public bool HasEnd { get; set; }

    public List<Responses.ChatMessage> Messages { get; set; } = [];

    /// <summary>The cache as it was last loaded or saved; null for a new one.</summary>
    [JsonIgnore]
    public string? StoredJson { get; set; }

    public static MessageListCache Create(int size) => new() { MaxMessageCount = size };

    /// <summary>Takes in the answer to "what came after this message". If a gap would remain, the answer replaces all.</summary>
    public void AddLatestMessages(Responses.ListLatestMessageResponse serverResponse, string? after)
    {
        bool inStep = Messages.Count == 0 || Messages[0].ChatMessageId == after;
        if (inStep && !serverResponse.Done && serverResponse.ConnectAfter)
        {
            Messages.InsertRange(0, serverResponse.Messages ?? []);
        }
        else
        {
            Logger.Debug("drop cache.");
            Messages = [.. serverResponse.Messages ?? []];
            HasEnd = serverResponse.Done;
        }

        Shrink();
    }

    /// <summary>Takes in the answer to "what came before this message", if that is the oldest one here.</summary>
    public void AppendMessages(Responses.ListMessageResponse serverResponse, string? before)
    {
        Responses.ChatMessage? oldest = Messages.LastOrDefault();
        if (oldest != null && oldest.ChatMessageId == before)
        {
            HasEnd = serverResponse.Done;
            Messages.AddRange(serverResponse.Messages ?? []);
        }
        else
        {
            Logger.Warn($"'before' mismatch: cache={oldest?.ChatMessageId}, before={before}");
        }

        Shrink();
    }

    public List<Responses.ChatMessage> ListBefore(string? before, int count) =>
        [.. Messages.SkipWhile(message => message.ChatMessageId != before).Skip(1).Take(count)];

    public string ToJson() => WireJson.ToText(this);

    public bool IsDirty() => ToJson() != StoredJson;

    public void ClearDirty() => StoredJson = ToJson();

    private void Shrink()
    {
        if (Messages.Count > MaxMessageCount)
        {
            Logger.Debug($"Messages.Count({Messages.Count}) > MaxMessageCount({MaxMessageCount})");
            Messages = [.. Messages.Take(MaxMessageCount)];
            HasEnd = false;
        }
    }
}
