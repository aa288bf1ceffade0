namespace QvApiModels.Helper;

/// <summary>The answer to GET /helper/{0}.</summary>
public sealed class HelperResponse
{
    public Helper? Helper { get; set; }
}
