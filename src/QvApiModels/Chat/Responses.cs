using System.Text.Json.Serialization;
using QvApiModels.Chat.Enums;

namespace QvApiModels.Chat;

/// <summary>Holds the chat service's answers. Lists of messages come newest first.</summary>
public static class Responses
{
    /// <summary>
    /// The answer to POST /chat/send and POST /chat/send-to-user. One message, as an answer, in the history and on the push channel. Its keys are
    /// short because there are so many.
    /// </summary>
    public sealed class ChatMessage
    {
        [JsonPropertyName("cid")]
        public string? ChannelId { get; set; }

        [JsonPropertyName("mid")]
        public string? ChatMessageId { get; set; }

        [JsonPropertyName("uid")]
        public long UserId { get; set; }

        [JsonPropertyName("mt")]
        public ChatMessageType MessageType { get; set; }

        [JsonPropertyName("m")]
        public string? Message { get; set; }

        [JsonPropertyName("dt")]
        public long CreatedAt { get; set; }
    }

    /// <summary>The answer to POST /chat/channel/local/join and POST /chat/channel/local/exit. One of the open channels of a language.</summary>
    public sealed class LocalChannel
    {
        public LocalChannelCode LocalChannelCode { get; set; }
        public int ChannelNumber { get; set; }
        public string? ChannelId { get; set; }
        public Congestion Congestion { get; set; }
    }

    /// <summary>The answer to GET /chat/channel/entered-group-list.</summary>
    public sealed class EnteredGroupChannelsResponse
    {
        public string? LocalChannel { get; set; }
        public List<string>? EnteredGroupChannels { get; set; }
    }

    /// <summary>The answer to GET /chat/list.</summary>
    public class ListMessageResponse
    {
        public List<ChatMessage>? Messages { get; set; }

        /// <summary>There are no older messages.</summary>
        public bool Done { get; set; }
    }

    /// <summary>The answer to GET /chat/latest-list.</summary>
    public sealed class ListLatestMessageResponse : ListMessageResponse
    {
        /// <summary>The messages follow the one that was named without a gap.</summary>
        public bool ConnectAfter { get; set; }
    }

    /// <summary>The answer to GET /chat/channel/tab.</summary>
    public sealed class ListTabResponse
    {
        public Dictionary<ChannelType, List<ListTabItem>>? Tab { get; set; }
    }

    /// <summary>A channel in the list of conversations.</summary>
    public sealed class ListTabItem
    {
        public string? ChannelId { get; set; }
        public ChannelType ChannelType { get; set; }
        public ListTabLastMessage? LastMessage { get; set; }
        public ListTabRecvUser? RecvUser { get; set; }
    }

    /// <summary>What a conversation shows of itself in the list.</summary>
    public sealed class ListTabLastMessage
    {
        public long UserId { get; set; }
        public string? MessageId { get; set; }
        public ChatMessageType MessageType { get; set; }
        public string? Message { get; set; }
        public long MessageTime { get; set; }
    }

    /// <summary>The other player of a personal channel.</summary>
    public sealed class ListTabRecvUser
    {
        public long UserId { get; set; }
    }

    /// <summary>The body of POST /chat/black-list. A player whom the user does not want to hear.</summary>
    public sealed class BlackListUser
    {
        public long UserId { get; set; }
        public int Level { get; set; }
    }

    /// <summary>The answer to GET /chat/black-list, POST /chat/black-list and DELETE /chat/black-list.</summary>
    public sealed class BlackListResponse
    {
        public List<BlackListUser>? BlackList { get; set; }
    }
}
