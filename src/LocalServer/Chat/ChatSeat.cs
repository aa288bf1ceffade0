using QvApiModels.Chat;
using QvApiModels.Chat.Enums;

namespace LocalServer.Chat;

/// <summary>Where a player chats, and whom they do not want to hear.</summary>
internal sealed class ChatSeat
{
    public string? LocalChannel { get; set; }

    /// <summary>The one that the player went to of their own accord, where they are again the next day.</summary>
    public string? ChosenChannel { get; set; }

    /// <summary>The language that the game last came in by itself.</summary>
    public LocalChannelCode? Language { get; set; }

    public List<string> Groups { get; set; } = [];

    /// <summary>The other player of each channel for two.</summary>
    public Dictionary<string, long> Partners { get; set; } = [];

    public List<Responses.BlackListUser> BlackList { get; set; } = [];
}
