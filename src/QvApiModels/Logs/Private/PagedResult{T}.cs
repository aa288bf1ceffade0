namespace QvApiModels.Logs.Private;

/// <summary>One page of the results of a query.</summary>
public sealed class PagedResult<T> : PagedResultBase
{
    public List<T>? Items { get; set; } = [];
}
