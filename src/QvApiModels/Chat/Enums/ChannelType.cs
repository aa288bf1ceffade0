namespace QvApiModels.Chat.Enums;

public enum ChannelType
{
    ALL = 0,
    GROUP = 1,
    PERSONAL = 2,
}
