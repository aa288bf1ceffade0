namespace QvApiModels.Helper.Admin;

/// <summary>The helper service's answer to an administration tool.</summary>
public sealed class HelpersResponse
{
    public List<Helper>? Helpers { get; set; }
}
