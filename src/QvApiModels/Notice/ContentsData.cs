namespace QvApiModels.Notice;

/// <summary>One block of a notice; its data is the text, the picture's address or the link.</summary>
public sealed class ContentsData
{
    public ContentsType Type { get; set; }
    public string? Param { get; set; }
    public string? Data { get; set; }
}
