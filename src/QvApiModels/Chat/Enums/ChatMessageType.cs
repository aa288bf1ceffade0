namespace QvApiModels.Chat.Enums;

public enum ChatMessageType
{
    TEXT = 0,
    EMOJI = 1,
    SYSTEM = 2,
}
