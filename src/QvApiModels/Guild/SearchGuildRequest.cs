namespace QvApiModels.Guild;

/// <summary>The query of a search, as a record.</summary>
public sealed class SearchGuildRequest
{
    public string? Name { get; set; }
    [Required] public int MaxCount { get; set; }
}
