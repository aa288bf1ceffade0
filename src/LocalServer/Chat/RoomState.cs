using QvApiModels.Chat;
using QvApiModels.Chat.Enums;

namespace LocalServer.Chat;

/// <summary>One chat channel.</summary>
internal sealed class RoomState
{
    /// <summary>The latest ones, the oldest first.</summary>
    public List<Responses.ChatMessage> Messages { get; set; } = [];

    public long LastNumber { get; set; }

    /// <summary>The made-up members of a group, who talk in it.</summary>
    public List<long> Voices { get; set; } = [];

    /// <summary>What the made-up players speak. A group takes it from the first real player who looks in.</summary>
    public LocalChannelCode? Language { get; set; }

    /// <summary>Up to when the talk of made-up players stands in the messages.</summary>
    public long TalkedUntil { get; set; }
}
