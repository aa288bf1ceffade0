namespace QvApiModels.Notice;

public enum NoticeType
{
    Event = 0,
    System = 1,
}
