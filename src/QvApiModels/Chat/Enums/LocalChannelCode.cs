namespace QvApiModels.Chat.Enums;

public enum LocalChannelCode
{
    KR = 0,
    EN = 1,
    JP = 2,
    TW = 3,
    CN = 4,
}
