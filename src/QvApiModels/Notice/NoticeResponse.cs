namespace QvApiModels.Notice;

/// <summary>A language's file of plain notices on the content host.</summary>
public sealed class NoticeResponse
{
    public List<Notice>? Notice { get; set; }
}
