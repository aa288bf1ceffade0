namespace QvApiModels.Notice;

public sealed class TypeNoticeResponse
{
    public List<TypeNotice>? Event { get; set; }
    public List<TypeNotice>? System { get; set; }
}
