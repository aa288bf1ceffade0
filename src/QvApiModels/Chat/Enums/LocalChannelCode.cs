namespace QvApiModels.Chat.Enums;

/// <summary>The language of a local channel.</summary>
public enum LocalChannelCode
{
    KR = 0,
    EN = 1,
    JP = 2,
    TW = 3,
    CN = 4,
}
