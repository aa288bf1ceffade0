namespace QvApiModels.Notice;

/// <summary>A language's file of event and system notices on the content host.</summary>
public sealed class TypeNoticeResponse
{
    public List<TypeNotice>? Event { get; set; }
    public List<TypeNotice>? System { get; set; }
}
