namespace QvApiModels.Chat.Enums;

/// <summary>How a message's text is to be read; that of a system message is JSON.</summary>
public enum ChatMessageType
{
    TEXT = 0,
    EMOJI = 1,
    SYSTEM = 2,
}
