using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The pictures for profiles.</summary>
public sealed class UserThumbnailRepository : QvDictRepository<UserThumbnailData, int>
{
    private List<UserThumbnailData> _list = [];

    public override string TableFileName => "user_thumbnail_data";

    protected override int KeySelector(UserThumbnailData row) => row.Id;

    /// <summary>All portraits, in the order of their ids.</summary>
    public IReadOnlyList<UserThumbnailData> GetDatas() => _list;

    protected override void Postprocess(IReadOnlyList<UserThumbnailData> loaded)
    {
        base.Postprocess(loaded);
        _list = [.. Rows.OrderBy(row => row.Id)];
    }
}
