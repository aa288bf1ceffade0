namespace QvApiModels.Postbox;

/// <summary>The answer to POST /postbox/delete-many.</summary>
public sealed class DeleteManyResponse
{
    public List<long>? DeletedPostIds { get; set; }
}
