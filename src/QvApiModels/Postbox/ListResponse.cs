using QvApiModels.Postbox.Private;

namespace QvApiModels.Postbox;

/// <summary>The answer to GET /postbox/list.</summary>
public sealed class ListResponse
{
    public List<PostboxItem>? List { get; set; }
}
