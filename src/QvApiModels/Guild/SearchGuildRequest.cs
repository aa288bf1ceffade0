namespace QvApiModels.Guild;

public sealed class SearchGuildRequest
{
    public string? Name { get; set; }
    [Required] public int MaxCount { get; set; }
}
