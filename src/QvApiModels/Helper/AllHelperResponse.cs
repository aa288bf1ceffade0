namespace QvApiModels.Helper;

/// <summary>The answer to GET /helper/helpers.</summary>
public sealed class AllHelperResponse
{
    public List<Helper>? Helpers { get; set; }
}
