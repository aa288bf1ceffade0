namespace QvApiModels.Notice;

/// <summary>The tab on which a notice stands.</summary>
public enum NoticeType
{
    Event = 0,
    System = 1,
}
