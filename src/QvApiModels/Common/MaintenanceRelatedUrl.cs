namespace QvApiModels.Common;

/// <summary>The page about a maintenance in one language.</summary>
public sealed class MaintenanceRelatedUrl
{
    /// <summary>A name of <see cref="Region.Language"/>, in upper case.</summary>
    public string? Language { get; set; }

    public string? Url { get; set; }
}
