namespace QvApiModels.Notice;

public sealed class ContentsData
{
    public ContentsType Type { get; set; }
    public string? Param { get; set; }
    public string? Data { get; set; }
}
