namespace QvApiModels.Logs.Private;

/// <summary>Where a page stands among the results of a query.</summary>
public abstract class PagedResultBase
{
    public int CurrentPage { get; set; }
    public int PageSize { get; set; }
    public int TotalPages { get; set; }
    public int TotalCount { get; set; }
}
