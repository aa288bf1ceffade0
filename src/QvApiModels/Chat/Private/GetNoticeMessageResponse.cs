namespace QvApiModels.Chat.Private;

/// <summary>The chat service's answer to another service.</summary>
public sealed class GetNoticeMessageResponse
{
    public string? Message { get; set; }
}
