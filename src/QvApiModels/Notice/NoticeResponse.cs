namespace QvApiModels.Notice;

public sealed class NoticeResponse
{
    public List<Notice>? Notice { get; set; }
}
