using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The pictures for profiles.</summary>
public sealed class UserThumbnailRepository : QvDictRepository<UserThumbnailData, int>
{
    public override string TableFileName => "user_thumbnail_data";

    protected override int KeySelector(UserThumbnailData row) => row.Id;
}
