namespace QvApiModels.Chat.Enums;

/// <summary>Who can hear a chat channel.</summary>
public enum ChannelType
{
    ALL = 0,
    GROUP = 1,
    PERSONAL = 2,
}
