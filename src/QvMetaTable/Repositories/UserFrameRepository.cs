using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The frames for profiles.</summary>
public sealed class UserFrameRepository : QvDictRepository<UserFrameData, int>
{
    public override string TableFileName => "user_frame_data";

    protected override int KeySelector(UserFrameData row) => row.Id;
}
