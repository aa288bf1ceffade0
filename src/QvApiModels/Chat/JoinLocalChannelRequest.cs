using QvApiModels.Chat.Enums;

namespace QvApiModels.Chat;

/// <summary>The body of POST /chat/channel/local/join.</summary>
public sealed class JoinLocalChannelRequest
{
    [Required] public LocalChannelCode Code { get; set; }

    /// <summary>Null lets the server choose.</summary>
    public int? ChannelNumber { get; set; }

    [Required] public bool Manual { get; set; }
}
